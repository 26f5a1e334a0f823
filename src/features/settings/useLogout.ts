import { useApolloClient } from '@apollo/client/react';
import { sendLogout } from '@/core/client/missedLogout';
import { clearAuth, readToken } from '@/core/client/session';
import { APP_PLATFORM } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { showWaiting } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';

/** Gives `performLogout`, which asks first, and then signs this device out whatever the server answers. */
export function useLogout() {
  const { t } = useLocale();
  const client = useApolloClient();
  const track = useTrack();
  const [attempt] = useOneAtATime();

  async function handleLogout() {
    const endWaiting = showWaiting('Processing...');
    track('logout');
    const { deviceToken, expoPushToken } = useAuthStore.getState();
    // Where it can't be read, this device is signed out all the same.
    const token = await readToken().catch(() => null);
    if (token) await sendLogout({ token, args: { appPlatform: APP_PLATFORM, deviceToken, expoPushToken } });
    await clearAuth(client);
    endWaiting();

    // Whoever signs in next is offered the guide.
    const { setOnboardingStarted, setFinishedOnboarding } = useOnboardingStore.getState();
    setOnboardingStarted(false);
    setFinishedOnboarding(false);
  }

  return function performLogout() {
    openModal('ConfirmModal', {
      title: t('Log Out'),
      message: t('Do you really want to log out? You can always log back in.'),
      onConfirm: () => attempt(handleLogout),
    });
  };
}
