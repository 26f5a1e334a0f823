import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { Paper } from '@/ui/surfaces/Paper';
import { SettingCard } from '@/ui/surfaces/SettingCard';
import { StyledText } from '@/ui/text/StyledText';
import { useEnableNotifications } from './useEnableNotifications';

declare module '@/core/navigation/routes' {
  interface Routes {
    NotifRequestScreen: undefined;
  }
}

export function NotifRequestScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const enable = useEnableNotifications('enable_notifications_pressed', useClose());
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
        <Button kind="primary" title={t('Enable notifications')} onPress={enable} />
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
