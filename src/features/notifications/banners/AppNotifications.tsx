import { onDemand } from '@/core/navigation/onDemand';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useAppNotifStore } from './useAppNotifStore';

const FrontBanner = onDemand(async () => (await import('./FrontBanner')).FrontBanner, { whenIdle: false });

/** The queue's first entry, above every screen. */
export function AppNotifications() {
  const [notif] = useAppNotifStore('notifications');
  const authenticated = useAuthStore('authenticated');
  return notif && authenticated ? <FrontBanner notif={notif} /> : null;
}
