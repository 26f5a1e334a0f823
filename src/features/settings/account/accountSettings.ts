import type { NewMessageSetting } from '@/api/enums';
import type { AccountSettings, NotificationSettingsInput, SettingsInput } from '@/api/types';
import type { Maybe } from '@/model/maybe';

/** One leaf of the account settings: how it is read, also where the record lacks it, and how it is sent. */
export type AccountSetting<Value> = {
  read: (settings: Maybe<AccountSettings>) => Value;
  input: (value: Value) => SettingsInput;
};

const whenMissing = {
  showOnlineStatus: true,
  allowGroupInvites: true,
  allowFriendRequests: true,
  allowBlindDateInvites: true,
  incognito: false,
  filterReels: false,
  hideLocation: false,
};

export const accountSwitch = (name: keyof typeof whenMissing): AccountSetting<boolean> => ({
  read: (settings) => settings?.[name] ?? whenMissing[name],
  input: (on) => ({ [name]: on }),
});

export const notificationSwitch = (
  kind: keyof NotificationSettingsInput,
  channel: 'push' | 'email',
): AccountSetting<boolean> => ({
  read: (settings) => settings?.notifications?.[kind]?.[channel] ?? false,
  input: (on) => ({ notifications: { [kind]: { [channel]: on } } }),
});

export const allowNewFrom: AccountSetting<NewMessageSetting[]> = {
  read: (settings) => settings?.messages?.allowNewFrom ?? [],
  input: (senders) => ({ messages: { allowNewFrom: senders } }),
};

export const accountLanguage: AccountSetting<string> = {
  read: (settings) => settings?.language ?? 'en',
  input: (language) => ({ language }),
};

const isGroup = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record with an input laid over it. A group that it lacks stays missing: half a one can't be cached. */
export function withChange(settings: AccountSettings, input: SettingsInput): AccountSettings;
export function withChange(settings: object, input: object) {
  return laidOver(settings, input);
}

function laidOver(kept: unknown, change: unknown): unknown {
  if (!isGroup(change)) return change;
  if (!isGroup(kept)) return kept;
  const changed = Object.entries(change).map(([name, value]) => [name, laidOver(kept[name], value)]);
  return { ...kept, ...Object.fromEntries(changed) };
}
