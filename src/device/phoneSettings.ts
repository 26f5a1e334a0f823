import type { PhoneSettings } from '@settings';
import Constants from 'expo-constants';

/** The build's settings that no browser gets: for the files of a phone alone. */
export const phoneSettings: PhoneSettings = Reflect.get(Constants.expoConfig?.android ?? {}, 'settings');
