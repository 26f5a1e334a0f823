import type { ApolloClient } from '@apollo/client';
import { translate } from '@/core/language/translations';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { trackOnboarding } from '@/core/telemetry/trackOnboarding';
import { track } from '@/core/telemetry/useAmplitude';
import type { StyledTheme } from '@/core/theme/themes';
import type { AppNotifType } from './appNotif';

/** Asks whether a kind of banner should stay away for good. */
export function openNotifCloseConfirmModal(
  type: AppNotifType,
  memberId: string,
  onTurnOff: () => void,
  { colors }: StyledTheme,
) {
  openModal('ConfirmModal', {
    title: translate('Notification settings'),
    message: translate(
      'Do you want to turn off these notifications? If you turn them off, you will not see them again.',
    ),
    confirmButtonText: translate('Turn off'),
    confirmButtonColor: colors.gray,
    cancelButtonText: translate('Keep on'),
    cancelButtonGradients: colors.gradientPrimary,
    onConfirm() {
      track('notification_close_modal_turn_off', { type }, memberId);
      onTurnOff();
    },
    onCancel: () => track('notification_close_modal_cancel', {}, memberId),
  });
}

export function askAboutOnboarding(client: ApolloClient) {
  openModal('ConfirmModal', {
    title: translate('Onboarding guide'),
    message: translate(
      'Do you want to continue the onboarding guide or do you want to skip it? If you skip it, we will not ask you again.',
    ),
    confirmButtonText: translate('Continue'),
    cancelButtonText: translate('Skip'),
    onConfirm() {
      trackOnboarding(client, 'onboarding_notification_continue', 'started');
      navigate('OnboardingStackScreen', { screen: 'OnboardingWelcome' });
    },
    onCancel() {
      trackOnboarding(client, 'onboarding_notification_skipped', 'skipped');
      useOnboardingStore.getState().setFinishedOnboarding(true);
    },
  });
}
