// @ts-check
// JavaScript, because on Node 20 Expo cannot read a TypeScript configuration with TypeScript 7.

import { isLocalDomain } from './src/model/isLocalDomain';

// prettier-ignore
const adUnitTypes = [
  'HomeBanner', 'ChatListBanner', 'DiscoverBanner', 'MeetBanner', 'ReelBanner', 'MatchBanner', 'NearbyBanner',
  'Interstitial', 'CreditsRewarded', 'RewardedInterstitial',
];

/** @param {string} stem An id without its last digit. */
const madeUpUnits = (stem) => adUnitTypes.map((type, place) => `${type}=${stem}${place}`).join(' ');

/** What the app needs on every platform. */
const defaults = {
  /** Where the six services are. Empty: the stand-in server, but none at all in a phone's release build. */
  API_DOMAIN: '',
  /** Where the translations are. Empty: beside the services. */
  TRANSLATION_DOMAIN: '',
  MAIN_DOMAIN: 'talvoren.example',
  SECOND_DOMAIN: 'app.talvoren.example',
  ANDROID_PACKAGE_NAME: 'com.talvoren.app',
  STORE_PAGE_URL: 'https://play.google.com/store/apps/details?id=',
  /** The short link to the app's download, for invitations by e-mail. */
  INSTALL_LINK: 'https://get.talvoren.example',
  SUPPORT_EMAIL: 'support@talvoren.example',
  /** Whom "Support Chat" writes to. This one is the stand-in server's. */
  SUPPORT_MEMBER_ID: 'f00000000000000000000001',
  MAKER_NAME: 'Talvoren',

  // An outside service without its key is left alone, or played by the stand-in server.
  ADMOB_PUBLISHER_ID: 'ca-app-pub-0000000000000000',
  /** The ad units, as in "MatchBanner=123 Interstitial=456". A kind that is left out shows no ad. */
  APPLOVIN_ANDROID_UNITS: madeUpUnits('a00000000000000'),
  APPLOVIN_IOS_UNITS: madeUpUnits('b00000000000000'),
  ADMOB_ANDROID_UNITS: madeUpUnits('100000000'),
  ADMOB_IOS_UNITS: madeUpUnits('200000000'),
  /** Tiles for the map that the app draws, an address with {z}, {x} and {y}. Empty: outlines and town names. */
  MAP_TILE_URL: '',
  /** The line that the tiles' provider wants to see on the map. */
  MAP_TILE_CREDIT: '',
  /** The OAuth client for browsers. It redirects to /oauthredirect.html. */
  GOOGLE_WEB_CLIENT_ID: '',
  /** For linking accounts. They redirect to /deep-link/oauth/redirect on MAIN_DOMAIN, TikTok with a "/" after it. */
  SPOTIFY_CLIENT_ID: '',
  TIKTOK_CLIENT_KEY: '',
  INSTAGRAM_CLIENT_ID: '',
  /** Where moderators look a photo up: a host that answers /uploadbyurl. */
  IMAGE_SEARCH_DOMAIN: '',
  /** reCAPTCHA version 2: the visible check and the invisible one. */
  RECAPTCHA_SITE_KEY: '',
  RECAPTCHA_INVISIBLE_SITE_KEY: '',
};

/** What only a phone needs. None of it reaches a browser. */
const phoneDefaults = {
  SENTRY_DSN: '',
  AMPLITUDE_API_KEY: '',
  SINGULAR_API_KEY: '',
  SINGULAR_SECRET: '',
  /** The video service, for live streams and calls on a phone. Without it they fail to connect. */
  STREAM_API_KEY: '',
  APPLOVIN_SDK_KEY: '',
  /** Also for the consent form. */
  ADMOB_APP_ID: '',
  /** For Android's own map. Without it, and in browsers, the app draws the map itself. */
  GOOGLE_MAPS_API_KEY: '',
  /** The OAuth clients for phones. Android's must allow its custom scheme. */
  GOOGLE_ANDROID_CLIENT_ID: '',
  GOOGLE_IOS_CLIENT_ID: '',
  /** The project under which the push relay issues a phone's token. */
  PUSH_PROJECT_ID: '00000000-0000-4000-8000-000000000000',
};

/** What only the build itself needs. */
const buildDefaults = {
  /** A whole number, higher with each build that the store gets. */
  VERSION_CODE: '1',
  /** The path of google-services.json, for pushes, app analytics and the crash log. */
  GOOGLE_SERVICES_FILE: '',
};

/**
 * Each setting can be replaced by the environment variable of its name.
 * @template {Record<string, string>} Names
 * @param {Names} group
 * @returns {Names}
 */
const fromEnvironment = (group) => ({
  ...group,
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => name in group)),
});

/** @typedef {typeof defaults} Settings */
const settings = fromEnvironment(defaults);
const { VERSION_CODE, GOOGLE_SERVICES_FILE } = fromEnvironment(buildDefaults);

/** @typedef {typeof phoneSettings} PhoneSettings */
const phoneSettings = { ...fromEnvironment(phoneDefaults), hasGoogleServices: GOOGLE_SERVICES_FILE !== '' };

// These plugins fail the build when they find no google-services.json.
const firebasePlugins = phoneSettings.hasGoogleServices
  ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
  : [];

// Without any app id, AdMob's native part ends the app at its launch. This is Google's sample.
const admobAppId = phoneSettings.ADMOB_APP_ID || 'ca-app-pub-3940256099942544~3347511713';

// Android allows a release build plain HTTP only for a local server. A debug build has it anyway.
const usesCleartextTraffic = [settings.API_DOMAIN, settings.TRANSLATION_DOMAIN].some(isLocalDomain);

const { RECAPTCHA_SITE_KEY, RECAPTCHA_INVISIBLE_SITE_KEY, GOOGLE_WEB_CLIENT_ID } = settings;
const { GOOGLE_ANDROID_CLIENT_ID } = phoneSettings;
const signInKeys = {
  RECAPTCHA_SITE_KEY,
  RECAPTCHA_INVISIBLE_SITE_KEY,
  GOOGLE_ANDROID_CLIENT_ID,
  GOOGLE_WEB_CLIENT_ID,
};
const missingKeys = Object.entries(signInKeys).flatMap(([name, key]) => (key ? [] : [name]));

// Only the stand-in server plays the captcha and Google.
if (settings.API_DOMAIN && !isLocalDomain(settings.API_DOMAIN) && missingKeys.length > 0) {
  console.warn(
    `Not set: ${missingKeys.join(', ')}. The ways in that need them will fail on ${settings.API_DOMAIN}.`,
  );
}

// The paths of the web domains that open the app; their other pages stay with the browser.
// prettier-ignore
const linkPaths = [
  '/chat/', '/promo/', '/user/', '/wheelspin', '/reels', '/my-reels', '/snapflirt', '/gifts', '/promote-reel/',
];

/** @type {import('expo/config').ExpoConfig & { android: { settings: PhoneSettings } }} */
const config = {
  name: 'Talvoren',
  slug: 'talvoren',
  // Google's sign-in returns to the app by its package name.
  scheme: ['talvoren', settings.ANDROID_PACKAGE_NAME],
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  android: {
    package: settings.ANDROID_PACKAGE_NAME,
    versionCode: Number(VERSION_CODE),
    googleServicesFile: GOOGLE_SERVICES_FILE || undefined,
    // Expo compiles the rest of this file into the web's code, but not what stands under a phone's platform.
    settings: phoneSettings,
    // Each library brings the permissions it needs. These the template and the contacts add unasked.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.WRITE_CONTACTS'],
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#25103f' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [settings.MAIN_DOMAIN, settings.SECOND_DOMAIN].flatMap((host) =>
          linkPaths.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix })),
        ),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-secure-store',
    'expo-asset',
    'expo-font',
    ['expo-audio', { enableBackgroundPlayback: false }],
    ['expo-build-properties', { android: { usesCleartextTraffic } }],
    'expo-location',
    'expo-contacts',
    ['react-native-maps', { androidGoogleMapsApiKey: phoneSettings.GOOGLE_MAPS_API_KEY }],
    [
      'expo-notifications',
      // The channel that the app creates, for a push that names none.
      { icon: './assets/notification-icon.png', color: '#fd016e', defaultChannel: 'default' },
    ],
    [
      'expo-splash-screen',
      { image: './assets/splash-icon.png', imageWidth: 180, backgroundColor: '#000000' },
    ],
    'expo-tracking-transparency',
    'singular-react-native',
    ['@stream-io/video-react-native-sdk', { androidKeepCallAlive: true }],
    [
      'react-native-google-mobile-ads',
      // The empty id is for iOS, which isn't built: the plugin warns where it finds none.
      { androidAppId: admobAppId, iosAppId: '', delayAppMeasurementInit: true },
    ],
    ...firebasePlugins,
  ],
  extra: { settings },
};

export default config;
