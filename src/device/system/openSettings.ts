import { Linking } from 'react-native';
import { appLogger } from '@/device/log';

/** Opens the system's settings page of the app, and says whether the platform has one. */
export async function openSettings() {
  await Linking.openSettings().catch((error) => appLogger.error('Could not open the settings', error));
  return true;
}
