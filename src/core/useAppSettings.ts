import { openSettings as openSystemSettings } from '@/device/system/openSettings';
import { showToast } from './toasts';

/** Opens the app's page in the system's settings, where tracking is allowed. A browser has none, and is told so. */
async function openSettings() {
  if (!(await openSystemSettings())) showToast("You can allow tracking in your browser's privacy settings.");
}

export const useAppSettings = () => ({ openSettings });
