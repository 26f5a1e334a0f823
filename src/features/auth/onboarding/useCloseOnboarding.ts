import { useApolloClient } from '@apollo/client/react';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { trackOnboarding } from '@/core/telemetry/trackOnboarding';

/** Gives `closeOnboarding`, which asks before it leaves the guide. */
export function useCloseOnboarding(leave: () => unknown) {
  const { t } = useLocale();
  const client = useApolloClient();

  return function closeOnboarding() {
    openModal('ConfirmModal', {
      title: t('Exit onboarding guide?'),
      message: t('Are you sure you want to exit the onboarding guide?'),
      onConfirm() {
        trackOnboarding(client, 'onboarding_closed', 'skipped');
        useOnboardingStore.getState().setOnboardingSkipped(true);
        leave();
      },
      onCancel: () => trackOnboarding(client, 'onboarding_close_cancelled'),
    });
  };
}
