import { useApolloClient } from '@apollo/client/react';
import { FINISH_SIGNUP } from '@/api/auth';
import { storeToken } from '@/core/client/session';
import { runAction } from '@/core/client/useAction';
import { useMeLazy } from '@/core/members/useMe';
import { goBackTo } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { showError, showToast, type ToastPosition } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { thisDevice } from '@/features/auth/login/entering';
import { useSignupStep } from './frame/useSignupStep';

const REMINDER_DELAY = 500;
/** Beneath the login screen's logo, clear of its buttons. */
const REMINDER_PLACE: ToastPosition = { edge: 'top', offset: 100 };

function returnToLogin() {
  goBackTo('Login');
  // A plain timer: the step is gone by then.
  setTimeout(
    () =>
      showToast(
        'Please check your email to verify your account before you try to login.',
        'info',
        REMINDER_PLACE,
      ),
    REMINDER_DELAY,
  );
}

/** Ends the sign-up: a social one in the app, any other on the login screen, until its address is verified. */
export function useFinishSignup(userId: string) {
  const client = useApolloClient();
  const { record, setSignupStep } = useSignupStep(userId);
  const { fetchMe } = useMeLazy();
  const [attempt, finishing] = useOneAtATime();

  async function finish() {
    await setSignupStep('completed');

    const args = { userId, ...thisDevice() };
    const answer = await runAction(client, FINISH_SIGNUP, { args }, { logAs: 'finishSignupProcess error' });
    if (!answer) return;
    await storeToken(answer.finishSignup.token);
    record('signup_success');

    const { signupProcessType, setAuthenticated } = useAuthStore.getState();
    if (signupProcessType !== 'social') return returnToLogin();
    await fetchMe();
    setAuthenticated(true);
  }

  return [() => attempt(finish).catch(showError), finishing] as const;
}
