/*
 * Sends the member's profile, screen views and events to app analytics. Only the profile waits for
 * a fresh tracking answer here.
 */
import { appLogger } from '@/device/log';
import { appAnalytics } from '@/device/telemetry/appAnalytics';
import { calculateAge } from '@/model/dates';
import { appFacts, confirmTracking, type TrackedMember, type TrackedProfile } from './tracking';

/**
 * A failure to identify is not caught here but reaches `initApp`, which logs it. A missing age is
 * sent as 'undisclosed', a known one as text, such as '30'.
 */
export async function initAnalytics(me: TrackedMember, profile: TrackedProfile) {
  if (!(await confirmTracking())) return;
  appLogger.debug('Allow tracking is true, initializing analytics');
  await appAnalytics.identify(me._id, {
    id: me._id,
    username: me.username ?? '',
    gender: profile.gender ?? 'undisclosed',
    age: String(calculateAge(profile.birthDate) ?? 'undisclosed'),
    ...appFacts,
  });
}

/**
 * The returned promise resolves even when sending fails, so callers may leave it unawaited.
 */
const logOutcome = (label: string, sending: Promise<void>) =>
  sending.then(
    () => appLogger.debug(`${label} success`),
    (error) => appLogger.error(`${label} error: `, error),
  );

export const logScreenView = (name: string) =>
  logOutcome(`${name} analytics.logScreenView`, appAnalytics.logScreenView(name));

export const logEvent = (name: string, params?: Record<string, string>) =>
  logOutcome(`${name} analytics.logEvent`, appAnalytics.logEvent(name, params));

/** No view uses it. */
export const useAnalytics = () => ({ initAnalytics, logScreenView, logEvent });
