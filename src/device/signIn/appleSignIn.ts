import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { Platform } from 'react-native';

export const hasAppleSignIn = () => Platform.OS === 'ios';

/** Gives the identity token. It fails when the member cancels. */
export async function promptApple() {
  const { identityToken } = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] });
  return identityToken;
}
