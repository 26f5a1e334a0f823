import { useApolloClient } from '@apollo/client/react';
import { START_SIGNUP_PROCESS } from '@/api/auth';
import { startSession } from '@/core/client/session';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { goBackTo, navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { track } from '@/core/telemetry/useAmplitude';
import { CredentialFields } from './account/CredentialFields';
import { useCredentials } from './account/useCredentials';
import { StepFrame } from './frame/StepFrame';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupEmailScreen: undefined;
  }
}

/** Starts a sign-up from an address and a password. */
export function SignupEmailScreen() {
  const { t, lang } = useLocale();
  const client = useApolloClient();
  const credentials = useCredentials();
  const { email, newPassword, valid } = credentials;

  const [start, starting] = useAction(START_SIGNUP_PROCESS, {
    async onSuccess({ startSignupProcess: { userId, token } }) {
      await startSession(client, token);
      // An earlier sign-up may have left "social", which would let this one in unverified.
      useAuthStore.getState().setSignupProcessType('email');
      track('signup_email_completed', {}, userId);
      navigate('SignupBasicScreen', { userId });
    },
    logAs: 'Failed to start signup process',
  });

  function pressContinue() {
    if (valid) void start({ email, lang, newPassword });
  }

  return (
    <StepFrame
      heading={t('Hello there! Lets start with your email.')}
      compact
      bar={{
        enabled: valid,
        loading: starting,
        onPress: pressContinue,
        skip: () => goBackTo('Login'),
        skipText: t('Cancel'),
      }}
    >
      <CredentialFields credentials={credentials} onSubmit={pressContinue} />
    </StepFrame>
  );
}
