import { CONNECT_SPOTIFY, CONNECT_TIKTOK } from '@/api/main/me';
import { STAND_IN_ORIGIN, WEB_ORIGIN } from '@/core/addresses';
import { settings } from '@/device/settings';
import type { TextKey } from '@/model/translate';
import { InstaIcon, SpotifyIcon, TiktokIcon } from '@/ui/icons/serviceIcons';

export type Provider = {
  title: TextKey;
  Icon: typeof SpotifyIcon;
  origin: string;
  /** Its folder on the stand-in server, which plays it for a build without the client id. */
  standInPath: string;
  path: string;
  clientParameter: string;
  clientId: string;
  redirectUri: string;
  scopes: string[];
  fixedState?: string;
  /** Without it the dialog acts on no redirect. */
  link?: { mutation: typeof CONNECT_SPOTIFY | typeof CONNECT_TIKTOK; success: TextKey; failure: TextKey };
  /** Around the provider's page. */
  card: { padding: number; height: (windowHeight: number) => number };
};

const REDIRECT_URI = `${WEB_ORIGIN}/deep-link/oauth/redirect`;

export const spotify: Provider = {
  title: 'Connect Spotify',
  Icon: SpotifyIcon,
  origin: 'https://accounts.spotify.com',
  standInPath: '/spotify',
  path: '/authorize',
  clientParameter: 'client_id',
  clientId: settings.SPOTIFY_CLIENT_ID,
  redirectUri: REDIRECT_URI,
  scopes: [
    'user-read-currently-playing',
    'playlist-read-private',
    'user-read-recently-played',
    'user-top-read',
    'user-read-email',
  ],
  link: {
    mutation: CONNECT_SPOTIFY,
    success: 'Spotify connected!',
    failure: 'Something went wrong with Spotify authorization.',
  },
  card: { padding: 15, height: (windowHeight) => windowHeight - 200 },
};

export const tiktok: Provider = {
  title: 'Connect TikTok',
  Icon: TiktokIcon,
  origin: 'https://www.tiktok.com',
  standInPath: '/tiktok',
  path: '/v2/auth/authorize/',
  clientParameter: 'client_key',
  clientId: settings.TIKTOK_CLIENT_KEY,
  redirectUri: `${REDIRECT_URI}/`,
  scopes: ['user.info.basic', 'user.info.stats', 'video.list', 'video.publish', 'video.upload'],
  link: {
    mutation: CONNECT_TIKTOK,
    success: 'Tiktok connected!',
    failure: 'Something went wrong with Tiktok authorization.',
  },
  card: { padding: 0, height: () => 500 },
};

export const instagram: Provider = {
  title: 'Connect Instagram',
  Icon: InstaIcon,
  origin: 'https://api.instagram.com',
  standInPath: '/instagram',
  path: '/oauth/authorize',
  clientParameter: 'client_id',
  clientId: settings.INSTAGRAM_CLIENT_ID,
  redirectUri: REDIRECT_URI,
  scopes: ['user_profile', 'user_media'],
  fixedState: '1',
  card: { padding: 15, height: (windowHeight) => Math.min(windowHeight - 160, 600) },
};

export function authorizeAddress(provider: Provider, state: string) {
  const { origin, standInPath, path, clientParameter, clientId, redirectUri, scopes } = provider;
  const question = [
    `${clientParameter}=${clientId || 'stand-in'}`,
    `redirect_uri=${redirectUri}`,
    `scope=${scopes.join(',')}`,
    'response_type=code',
    `state=${state}`,
  ];
  return `${clientId ? origin : STAND_IN_ORIGIN + standInPath}${path}?${question.join('&')}`;
}
