/*
 * Builds the documents for signing in, signing up and managing devices, all bound to the
 * `api-auth` service. Each signature gives the operation its name, variables and types, and the
 * second argument lists the fields wanted back. Those wrapped in `once` carry a mark that `isOnce`
 * reads.
 */
import { auth } from './define';
import { once } from './services';

// It spends the captcha's answer.
export const LOGIN = once(auth.mutation('login($args: LoginArgs!)', 'authenticated token'));
/**
 * Unlike the login above, this also asks for `userExists`, as does the Apple one.
 */
export const GOOGLE_LOGIN = auth.mutation(
  'googleLogin($args: GoogleLoginArgs!)',
  'authenticated userExists token',
);
export const APPLE_LOGIN = auth.mutation(
  'appleLogin($args: AppleLoginArgs!)',
  'authenticated userExists token',
);
export const RESET_PASSWORD = once(auth.mutation('resetPassword($email: String!, $lang: String)'));
export const LOGOUT = auth.mutation('logout($args: LogoutArgs!)');

/**
 * The type parameter keeps the signature as a literal type, from which `Operation` reads the name.
 * With a plain `string` no name would match, and the answer would be typed `unknown`.
 */
const startSignup = <Signature extends string>(signature: Signature) =>
  once(auth.mutation(signature, 'userId token'));

export const INIT_JOIN_SIGNUP = startSignup('initJoinSignup($args: InitJoinSignupArgs!)');
export const INIT_GOOGLE_SIGNUP = startSignup('initGoogleSignup($args: InitGoogleSignupArgs!)');
export const INIT_APPLE_SIGNUP = startSignup('initAppleSignup($args: InitAppleSignupArgs!)');
export const START_SIGNUP_PROCESS = startSignup(
  'startSignupProcess($email: String!, $lang: String!, $newPassword: String!)',
);

// It sends the verification mail.
export const SET_EMAIL_AUTH = once(
  auth.mutation('setEmailAuth($userId: String!, $email: String!, $newPassword: String!)'),
);
export const SET_GOOGLE_AUTH = auth.mutation('setGoogleAuth($userId: String!, $token: String!)');
export const VALIDATE_SIGNUP_PHOTOS = auth.query('validateSignupPhotos($userId: String!)');
export const SIGNUP_SET_BIRTH_DATE = auth.mutation('signupSetBirthDate($args: SignupBirthDateArgs!)');
export const SIGNUP_SET_INVITED_BY = auth.mutation(
  'signupSetInvitedBy($userId: String!, $inviteCode: String!)',
);
export const FINISH_SIGNUP = auth.mutation('finishSignup($args: FinishSignupArgs!)', 'token');
export const SET_SIGNUP_STEP = auth.mutation('setSignupStep($step: String!)');
export const SET_ONBOARDING_STATUS = auth.mutation('setOnboardingStatus($status: String!)');

/**
 * These are the fields of a stored session less `token` and `memberId`, which this query doesn't
 * ask for.
 */
export const DEVICES = auth.query(
  'devices',
  'loginType appPlatform ip userAgent expoPushToken deviceToken updatedDate',
);
export const REMOVE_AUTH_FOR_DEVICE_TOKEN = auth.mutation('removeAuthForDeviceToken($deviceToken: String!)');
