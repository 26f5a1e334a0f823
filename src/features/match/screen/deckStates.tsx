import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useDrawer } from '@/core/navigation/useDrawer';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { LogoLeftTitle } from '@/ui/headers/LogoLeftTitle';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

export function DeckLoading() {
  const { t } = useLocale();
  return (
    <Animated.View entering={ZoomIn} exiting={FadeOut} style={styles.searching}>
      <LottieAnimation animationName="heartLoading" width={180} height={180} autoPlay loop />
      <StyledText role="status" size={18} weight={600}>
        {t('Searching...')}
      </StyledText>
    </Animated.View>
  );
}

export function DeckFailure({ error, onRetry }: { error: unknown; onRetry: () => unknown }) {
  return (
    <View style={styles.failure}>
      <ErrorAlert error={error} onRetry={onRetry} />
    </View>
  );
}

/** For a state that has no header. A browser can't pull the drawer open, so its button stays. */
export function BareScreen({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { isDrawerNav } = useDrawer();
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      {isDrawerNav && (
        <Row height={56} paddingLeft={12} style={styles.drawerButton}>
          <LogoLeftTitle />
        </Row>
      )}
      {children}
    </View>
  );
}

export function DeckNeedsLocation() {
  const { t } = useLocale();
  return (
    <BareScreen>
      <Col flex={1} alignItems="center" justifyContent="center" padding={30} paddingBottom={86} rowGap={20}>
        <StyledText size={18} weight={600} align="center">
          {t('You must set your location to match with other people.')}
        </StyledText>
        <Button kind="primary" title={t('Set location')} onPress={() => openModal('LocationModal')} />
      </Col>
    </BareScreen>
  );
}

const styles = StyleSheet.create({
  searching: { position: 'absolute', top: 300, left: 0, right: 0, alignItems: 'center' },
  failure: { position: 'absolute', top: 200, left: 20, right: 20, gap: 10 },
  drawerButton: { alignContent: 'center' },
});
