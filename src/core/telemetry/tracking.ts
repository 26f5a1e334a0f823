import { APP_PLATFORM } from '@/core/constants';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { APP_VERSION } from '@/device/settings';
import { trackingPermission } from '@/device/telemetry/trackingPermission';

export type TrackedMember = { _id: string; username?: string | null; email?: string | null };
export type TrackedProfile = { gender?: string | null; birthDate?: string | null };

export const appFacts = { appVersion: APP_VERSION, appPlatform: APP_PLATFORM };

/** Asks the platform afresh, before anything about the member goes out. A yes is remembered. */
export async function confirmTracking() {
  const granted = await trackingPermission.ask();
  if (granted) useAuthStore.getState().setAllowTracking(true);
  return granted;
}
