import type { Settings } from '@settings';
import Constants from 'expo-constants';

/** The build's settings, as app.config.js gives them. */
export const settings: Settings = Constants.expoConfig?.extra?.settings;

export const APP_VERSION = Constants.expoConfig?.version ?? '';

/** The scheme of the app's own links: the first that it answers to. */
export const [APP_SCHEME] = [Constants.expoConfig?.scheme].flat();
