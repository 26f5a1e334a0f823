import { appLogger } from '@/device/log';
import { showInBrowser } from './browser.web';
import type { LocalNotification, Schedule } from './schedule.types';

const KEY = 'scheduled-notifications';
// A timer stands still while the computer sleeps, and overflows after 24 days.
const LONGEST_WAIT = 3_600_000;

/** Times are in milliseconds. */
type Entry = { notification: LocalNotification; due: number; every?: number };

let timer: ReturnType<typeof setTimeout> | undefined;

// Read afresh each time: the site's other tabs share it.
function stored(): Entry[] {
  try {
    const entries: Entry[] = JSON.parse(localStorage.getItem(KEY) ?? '[]');
    return entries.filter(({ notification, due }) => notification.identifier && Number.isFinite(due));
  } catch (error) {
    appLogger.error('Could not read the scheduled notifications', error);
    return [];
  }
}

function keep(entries: Entry[]) {
  localStorage.setItem(KEY, JSON.stringify(entries));
  awaitNext(entries);
}

function awaitNext(entries: Entry[]) {
  clearTimeout(timer);
  const waits = entries.map(({ due }) => due - Date.now());
  if (waits.length > 0) timer = setTimeout(showDue, Math.min(LONGEST_WAIT, ...waits));
}

/** What stays of an entry at that time. Rounds that passed while the page was closed are not made up for. */
function remainsOf(entry: Entry, now: number): Entry[] {
  const { due, every } = entry;
  if (due > now) return [entry];
  return every ? [{ ...entry, due: now + every - ((now - due) % every) }] : [];
}

function showDue() {
  const now = Date.now();
  const entries = stored();
  keep(entries.flatMap((entry) => remainsOf(entry, now)));
  for (const { notification, due } of entries) {
    if (due <= now)
      showInBrowser(notification.title, notification.subtitle, `${notification.identifier} ${due}`);
  }
}

const without = (identifier: string) =>
  stored().filter(({ notification }) => notification.identifier !== identifier);

export const schedule: Schedule = {
  async add(notification, trigger) {
    const timing =
      trigger instanceof Date
        ? { due: trigger.getTime() }
        : { due: Date.now() + trigger.everySeconds * 1000, every: trigger.everySeconds * 1000 };
    keep([...without(notification.identifier), { notification, ...timing }]);
  },
  cancel: async (identifier) => keep(without(identifier)),
  list: async () => stored().map(({ notification }) => notification),
};

// What an earlier visit has scheduled.
awaitNext(stored());
