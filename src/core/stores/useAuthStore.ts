import { createDeviceStore } from './createDeviceStore';

export type SignupProcessType = 'email' | 'join' | 'social';

type AuthData = {
  /** A key of `themeChoices`; anything else paints the light theme. */
  theme: string;
  lang: string | null;
  expoPushToken: string | null;
  deviceToken: string | null;
  chatBadge: number;
  notifBadge: number;
  /** The server's pushes don't go to this device, as far as was known last. */
  missesPushes: boolean;
  allowTracking: boolean;
  authenticated: boolean;
  personalizedAdsConsent: boolean;
  signupProcessType: SignupProcessType;
  /** Whether the pages of linked services may remember who signed in there: not whom they knew before. */
  pagesKnowMember: boolean;
};

const defaults: AuthData = {
  theme: 'dark',
  lang: null,
  expoPushToken: null,
  deviceToken: null,
  chatBadge: 0,
  notifBadge: 0,
  missesPushes: false,
  allowTracking: false,
  authenticated: false,
  personalizedAdsConsent: false,
  signupProcessType: 'email',
  pagesKnowMember: false,
};

export const AUTH_STORE_KEY = 'auth-storage';

export const useAuthStore = createDeviceStore(AUTH_STORE_KEY, defaults, (update, current) => ({
  addChatBadge: () => update({ chatBadge: current().chatBadge + 1 }),
  addNotifBadge: () => update({ notifBadge: current().notifBadge + 1 }),
}));
