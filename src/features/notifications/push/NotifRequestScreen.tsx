import { useApolloClient } from '@apollo/client/react';
import { ME_PUSH } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useClose } from '@/core/navigation/useClose';
import { useUiStore } from '@/core/stores/useUiStore';
import { track } from '@/core/telemetry/useAmplitude';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { SettingCard } from '@/features/settings/SettingCard';
import { Button } from '@/ui/controls/Button';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { fetchAndUpdatePushTokens } from './syncPushTokens';

declare module '@/core/navigation/routes' {
  interface Routes {
    NotifRequestScreen: undefined;
  }
}

function useEnableNotifications() {
  const client = useApolloClient();
  const me = useMe();
  const close = useClose();
  const [attempt] = useOneAtATime();

  const register = () =>
    fetchAndUpdatePushTokens(client).catch((error) => {
      appLogger.error('Could not enable push notifications', error);
      return false;
    });

  async function enable() {
    track('enable_notifications_pressed', {}, me?._id);
    if (!me || !(await register())) {
      return showToast('Failed to enable push notifications. Please try again later.', 'error');
    }
    showToast('Push notifications enabled!', 'success');
    await refetchLive(client, [ME_PUSH]);
    close();
  }
  return () => attempt(enable);
}

export function NotifRequestScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const enable = useEnableNotifications();
  const showPushWarning = useUiStore('showPushWarning');

  return (
    <ScrollScreen>
      <Col alignItems="center" rowGap={4}>
        <GradientIcon
          iconLib="Ion"
          iconName="notifications-circle"
          size={100}
          gradients={colors.gradientPrimary}
        />
        <StyledText role="heading" size={24} weight={700} align="center">
          {t('Turn on notifications')}
        </StyledText>
      </Col>
      <Paper padding={15}>
        <StyledText align="center">
          {t(
            'With notifications enabled, you will receive updates about new messages, likes, matches and free offers.',
          )}
        </StyledText>
      </Paper>
      <Col alignItems="stretch">
        <Button
          title={t('Enable notifications')}
          gradients={colors.gradientPrimary}
          textColor={colors.white}
          onPress={enable}
        />
      </Col>
      <SettingCard
        heading={t('Missing notifications alert')}
        headingColor={colors.pink}
        explanation={t('Show alert if notifications has not been turned on.')}
      >
        <SwitchRow
          label={t('Notifications alert')}
          value={showPushWarning}
          onChange={(on) => useUiStore.getState().setShowPushWarning(on)}
        />
      </SettingCard>
      <Col alignItems="center">
        <StyledText size={14} color={colors.gray} align="center">
          {t('You can always enable notifications in the app settings later.')}
        </StyledText>
      </Col>
    </ScrollScreen>
  );
}
