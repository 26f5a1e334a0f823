import { AuthRequest, exchangeCodeAsync, Prompt } from 'expo-auth-session';
import { Platform } from 'react-native';
import { phoneSettings } from '@/device/phoneSettings';
import { settings } from '@/device/settings';
import { googleProvider } from './googleProvider';
import type { GoogleAnswer } from './googleSignIn.types';

const ownId =
  Platform.OS === 'ios' ? phoneSettings.GOOGLE_IOS_CLIENT_ID : phoneSettings.GOOGLE_ANDROID_CLIENT_ID;
const redirectUri = `${settings.ANDROID_PACKAGE_NAME}:/oauthredirect`;

/** Asks in the system browser. The request checks the answer's state, and proves that the code is its own. */
export async function promptGoogle(standInOrigin: string): Promise<GoogleAnswer> {
  const { clientId, scopes, ...endpoints } = googleProvider(ownId, standInOrigin);
  const request = new AuthRequest({ clientId, scopes, redirectUri, prompt: Prompt.SelectAccount });
  const result = await request.promptAsync(endpoints);
  if (result.type === 'error') return { type: 'error', description: result.error?.description };
  if (result.type !== 'success') return { type: 'dismiss' };

  const code = result.params.code ?? '';
  const extraParams = { code_verifier: request.codeVerifier ?? '' };
  const { accessToken } = await exchangeCodeAsync({ clientId, redirectUri, code, extraParams }, endpoints);
  return { type: 'success', accessToken };
}
