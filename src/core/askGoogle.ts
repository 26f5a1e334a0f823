import { STAND_IN_ORIGIN } from '@/core/addresses';
import { translate } from '@/core/language/translations';
import { messageOf, showError, showToast } from '@/core/toasts';
import { promptGoogle } from '@/device/signIn/googleSignIn';
import type { GoogleAnswer } from '@/device/signIn/googleSignIn.types';
import { translateIfKnown, type TextKey } from '@/model/translate';

/** How long the failure of a sign-in with an outside account stays on the screen. */
export const SIGN_IN_ERROR_TIME = 5000;

export const showSignInError = (error: unknown) => showError(error, undefined, SIGN_IN_ERROR_TIME);

function complaint(answer: GoogleAnswer, whenAborted: string) {
  const failed = translate('Google login failed');
  if (answer.type === 'dismiss') return whenAborted;
  if (answer.type === 'success') return `${failed}: Missing access token.`;
  return answer.description ? `${failed}:${translateIfKnown(translate, answer.description)}` : failed;
}

/** Opens Google's prompt. Gives the access token, or nothing once the member has been told why there is none. */
export async function askGoogle(whenAborted: TextKey = 'Google login aborted') {
  const answer = await promptGoogle(STAND_IN_ORIGIN).catch((error): GoogleAnswer => ({
    type: 'error',
    description: messageOf(error),
  }));
  if (answer.type === 'success' && answer.accessToken) return answer.accessToken;
  showToast(complaint(answer, whenAborted), 'error', undefined, SIGN_IN_ERROR_TIME);
  return undefined;
}
