import { useApolloClient } from '@apollo/client/react';
import { LOGOUT } from '@/api/auth';
import type { LogoutArgs } from '@/api/types';
import { clearAuth } from '@/core/client/session';
import { runAction } from '@/core/client/useAction';
import { APP_PLATFORM } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useReport } from '@/core/members/useReport';
import { openModal } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { wait } from '@/core/timers';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';

/** The longest that a silent server keeps the member waiting. */
const PATIENCE = 3000;

/** Gives `performLogout`, which asks first, and then signs this device out whatever the server answers. */
export function useLogout() {
  const { t } = useLocale();
  const client = useApolloClient();
  const report = useReport();
  const [attempt] = useOneAtATime();

  async function handleLogout() {
    report('logout');
    const { deviceToken, expoPushToken } = useAuthStore.getState();
    const args: LogoutArgs = { appPlatform: APP_PLATFORM, deviceToken, expoPushToken };
    const answer = runAction(
      client,
      LOGOUT,
      { args },
      { onError: (error) => appLogger.warn('logout', error) },
    );
    await Promise.race([answer, wait(PATIENCE)]);
    await clearAuth(client);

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
