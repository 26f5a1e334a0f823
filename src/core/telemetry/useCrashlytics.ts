import { appLogger } from '@/device/log';
import { crashJournal } from '@/device/telemetry/crashJournal';
import { appFacts, confirmTracking, type TrackedMember } from './tracking';

export async function initCrashlytics(me: TrackedMember) {
  if (!(await confirmTracking())) return;
  appLogger.debug('Initializing crashlytics for user', me.username);
  await crashJournal.identify(me._id, { username: me.username ?? '', email: me.email ?? '', ...appFacts });
}

/** Adds a line to what a crash report will carry. */
export const crashLog = (text: string) => crashJournal.write(text);

/** Reports a throw that the app has survived. */
export function reportCrash(thrown: unknown, where?: string | null) {
  appLogger.error('A view threw while drawing', thrown);
  if (where) crashLog(where);
  crashJournal.report(thrown instanceof Error ? thrown : new Error(String(thrown)));
}

/** No view uses it. */
export const useCrashlytics = () => ({ initCrashlytics, crashLog });
