import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { useEnableNotifications } from '@/features/notifications/push/useEnableNotifications';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';

const updates = ['New matches', 'When someone likes you', 'New messages received'] as const;

export function OnboardingNotifications() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { moveTo } = useGuide();
  const enable = useEnableNotifications('onboarding_enable_notifications_pressed', () =>
    moveTo('OnboardingVideos'),
  );

  return (
    <GuideFrame
      step="OnboardingNotifications"
      title={t('Oops! It seems you have not enabled notifications yet.')}
      bar={{
        continueText: t('Enable notifications'),
        onPress: enable,
        skip: () => moveTo('OnboardingVideos', 'onboarding_enable_notifications_skipped'),
      }}
    >
      <Line>{t('We highly recommend enabling notifications to make the most of your app experience.')}</Line>
      <Line>{t('With notifications enabled you will get updates such as')}</Line>
      {updates.map((text) => (
        <Row key={text} wrap="nowrap" colGap={10}>
          <GradientIcon
            iconLib="MaterialCommunityIcons"
            iconName="bell-check"
            size={24}
            gradients={colors.gradientPrimary}
          />
          <Line weight={600} style={styles.update}>
            {t(text)}
          </Line>
        </Row>
      ))}
      <Line align="center">{t("Don't miss out!")}</Line>
    </GuideFrame>
  );
}

const styles = StyleSheet.create({ update: { flex: 1 } });
