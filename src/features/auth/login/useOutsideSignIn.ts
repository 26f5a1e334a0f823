import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { APPLE_LOGIN, GOOGLE_LOGIN, INIT_APPLE_SIGNUP, INIT_GOOGLE_SIGNUP } from '@/api/auth';
import { askGoogle, showSignInError, SIGN_IN_ERROR_TIME } from '@/core/askGoogle';
import { runAction } from '@/core/client/useAction';
import { isModalOpen } from '@/core/navigation/dialogs';
import { showError, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { promptApple } from '@/device/signIn/appleSignIn';
import { beginSignup, finishSignIn, newAccount, thisDevice, thisDeviceWithoutNulls } from './entering';

async function askApple() {
  try {
    const token = await promptApple();
    if (token) return token;
    showToast('Could not get authorization token for apple sign in.', 'error', undefined, SIGN_IN_ERROR_TIME);
  } catch (error) {
    appLogger.error('apple signin error: ', error);
  }
  return undefined;
}

const signupFailure = { logAs: 'Failed to start signup process' };

/** Each step gives nothing when it has failed and the member has been told. */
const providers = {
  google: {
    ask: askGoogle,
    async signIn(client: ApolloClient, token: string) {
      const args = { token, ...thisDevice() };
      const failure = { logAs: 'googleLogin onError', onError: showSignInError };
      return (await runAction(client, GOOGLE_LOGIN, { args }, failure))?.googleLogin;
    },
    async signUp(client: ApolloClient, googleToken: string) {
      const args = { googleToken, ...newAccount() };
      return (await runAction(client, INIT_GOOGLE_SIGNUP, { args }, signupFailure))?.initGoogleSignup;
    },
  },
  apple: {
    ask: askApple,
    async signIn(client: ApolloClient, token: string) {
      const args = { token, ...thisDeviceWithoutNulls(), appPlatform: 'ios' };
      const failure = { logAs: 'login onError', onError: showSignInError };
      return (await runAction(client, APPLE_LOGIN, { args }, failure))?.appleLogin;
    },
    async signUp(client: ApolloClient, appleToken: string) {
      const args = { appleToken, ...newAccount() };
      return (await runAction(client, INIT_APPLE_SIGNUP, { args }, signupFailure))?.initAppleSignup;
    },
  },
};

type Provider = keyof typeof providers;

async function signInOrUp(client: ApolloClient, provider: Provider, outsideToken: string) {
  const { signIn, signUp } = providers[provider];
  // Meanwhile the member may have gone to sign in by e-mail instead.
  const isOvertaken = () => isModalOpen('LoginModal');
  const answer = await signIn(client, outsideToken);
  if (!answer || isOvertaken()) return;
  if (answer.authenticated && answer.token) return finishSignIn(client, answer.token, provider);

  const account = await signUp(client, outsideToken);
  if (account && !isOvertaken()) await beginSignup(client, account, provider);
}

/** Signs in with a Google or Apple account, and starts a sign-up for one that the server doesn't know. */
export function useOutsideSignIn() {
  const client = useApolloClient();
  const [attempt] = useOneAtATime();
  const [sending, setSending] = useState(false);

  const continueWith = (provider: Provider) =>
    attempt(async () => {
      const outsideToken = await providers[provider].ask();
      if (!outsideToken) return;
      setSending(true);
      await signInOrUp(client, provider, outsideToken).catch(showError);
      setSending(false);
    });
  return { continueWith, sending };
}
