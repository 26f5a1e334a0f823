import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { BORDER_RADIUS, REEL_CARD_HEIGHT, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { AppBanner } from '@/features/ads/house/AppBanner';
import { Reels } from '@/features/discover/reels/Reels';
import { AlertPush } from '@/features/notifications/push/AlertPush';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

export function AboveCards() {
  const { me, error, refetchMe } = useMeQuery();
  const width = useWidth();
  return (
    <View style={styles.head}>
      <View style={styles.strip}>
        {me ? (
          <Animated.View entering={FadeIn}>
            <Reels feedType="PROMOTED" />
          </Animated.View>
        ) : (
          error && <ErrorAlert error={error} onRetry={refetchMe} />
        )}
      </View>
      <Animated.View entering={ZoomIn.delay(300)}>
        <AppBanner width={width} />
      </Animated.View>
      <AlertPush />
      {me && !me.profilePhotoUploadId && <PhotoPrompt />}
    </View>
  );
}

function PhotoPrompt() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.prompt}>
      <PaperTouch borderRadius={BORDER_RADIUS} onPress={() => openModal('PhotoModal', { type: 'profile' })}>
        <Row width="100%" wrap="nowrap" colGap={10}>
          <GradientIcon
            iconLib="MaterialIcons"
            iconName="add-a-photo"
            size={36}
            gradients={colors.gradientSecondary}
          />
          <View style={styles.texts}>
            <StyledText weight={600}>{t('You need to upload a profile photo')}</StyledText>
            <StyledText size={14} color={colors.blue}>
              {t('Press here to upload')}
            </StyledText>
          </View>
        </Row>
      </PaperTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  strip: { minHeight: REEL_CARD_HEIGHT + 5, justifyContent: 'center' },
  prompt: { paddingHorizontal: SPACING },
  texts: { flex: 1 },
});
