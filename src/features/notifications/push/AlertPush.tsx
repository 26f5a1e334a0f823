import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import ExclamationTriangleIcon from 'react-native-heroicons/outline/ExclamationTriangleIcon';
import { ME_PUSH } from '@/api/main/me';
import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import { meanColor } from '@/model/colors';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { reachesDevice } from './pushTokens';

const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Whether the server's pushes don't go to this device. Until it has answered its last answer holds, so that nothing below moves. */
function useMissesPushes() {
  const { data, error } = useQuery(ME_PUSH, { fetchPolicy: 'network-only' });
  const stored = { expoPushToken: useAuthStore('expoPushToken'), deviceToken: useAuthStore('deviceToken') };
  const before = useAuthStore('missesPushes');
  const now = data && !error ? !reachesDevice(data.mePush, stored) : before;
  useEffect(() => useAuthStore.getState().setMissesPushes(now), [now]);
  return now;
}

/** Warns, at the head of a list, when the server's pushes don't go to this device. */
export function AlertPush({ marginBottom = 0 }: { marginBottom?: number }) {
  const { colors } = useTheme();
  const maxWidth = useWidth() - 2 * SPACING;
  const missesPushes = useMissesPushes();
  const showPushWarning = useUiStore('showPushWarning');

  if (!showPushWarning || !missesPushes) return null;
  return (
    <Touchable
      onPress={() => navigate('NotifRequestScreen')}
      style={[styles.place, { maxWidth, marginBottom }]}
    >
      <LinearGradient colors={colors.gradientPrimary} {...across} style={styles.card}>
        <Ground color={meanColor(colors.gradientPrimary)}>
          <Warning />
        </Ground>
      </LinearGradient>
    </Touchable>
  );
}

function Warning() {
  const { t } = useLocale();
  const { white } = useTheme().colors;
  return (
    <>
      <Row wrap="nowrap" colGap={SPACING}>
        <ReadableIcon Icon={ExclamationTriangleIcon} size={22} color={white} />
        <StyledText weight={700} color={white} style={styles.title}>
          {t('Enable push notifications')}
        </StyledText>
      </Row>
      <StyledText size={14} color={white}>
        {t('We highly recommend to enable notifications so that you will not miss any important updates.')}
      </StyledText>
    </>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', alignSelf: 'center', borderRadius: BORDER_RADIUS },
  card: { padding: 12, gap: 4, borderRadius: BORDER_RADIUS },
  title: { flex: 1 },
});
