import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { LOGIN } from '@/api/auth';
import { useAction } from '@/core/client/useAction';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useLater } from '@/core/timers';
import { messageOf, showError, showToast, ToastPosition } from '@/core/toasts';
import { appLogger } from '@/device/log';
import type { TextKey } from '@/model/translate';
import { isAccountName } from './accountName';
import type { CaptchaEvent, CaptchaVersion } from './captchaPage';
import { finishSignIn, thisDeviceWithoutNulls } from './entering';

const NOT_VERIFIED = 'Could not automatically verify you are a human...';
const VISIBLE_CHECK_DELAY = 300;
const MIN_PASSWORD_LENGTH = 6;

const complain = (text: TextKey) => showToast(text, 'error', ToastPosition.TOP);

/** A sign-in behind a captcha: an invisible one, and a visible one once the server has had its doubts. */
export function usePasswordLogin(username: string, password: string) {
  const client = useApolloClient();
  const later = useLater();
  const [captchaVersion, setCaptchaVersion] = useState<CaptchaVersion>('v2-invisible');
  const [checking, setChecking] = useState(false);

  const [login, sending] = useAction(LOGIN, {
    async onSuccess({ login: { authenticated, token } }) {
      closeAllModals();
      if (authenticated && token) await finishSignIn(client, token, 'email');
    },
    onError(error) {
      if (messageOf(error) !== NOT_VERIFIED) return showError(error, ToastPosition.TOP);
      setCaptchaVersion('v2');
      later(() => setChecking(true), VISIBLE_CHECK_DELAY);
    },
  });

  function submit() {
    if (sending) return;
    if (!isAccountName(username)) return complain('Please enter your email address or username.');
    if (password.length < MIN_PASSWORD_LENGTH) return complain('Please enter your password.');
    setChecking(true);
  }

  function endCheck(event: CaptchaEvent) {
    setChecking(false);
    if (event.type === 'error') {
      appLogger.error('recaptcha error', event.error);
      complain('The security check could not be made. Please try again.');
    }
    if (event.type !== 'verified') return;
    void login({
      args: { username, password, captcha: event.token, captchaVersion, ...thisDeviceWithoutNulls() },
    });
  }

  return { submit, sending, checking, captchaVersion, endCheck };
}
