import { showToast } from '@/core/toasts';
import type { Maybe } from '@/model/maybe';
import { type FieldValue, type ListKey, profileFields } from '@/model/member/profileFields';
import type { TextKey } from '@/model/translate';

type Entries<Key extends ListKey> = readonly FieldValue<Key>[];
type Lists = { [Key in ListKey]: Maybe<Entries<Key>> };

export const limitTexts: Partial<Record<ListKey, TextKey>> = {
  personality: 'Max 5 personality traits allowed.',
  interests: 'Max 10 interests allowed.',
};

export const entriesOf = <Key extends ListKey>(profile: Lists, list: Key): Entries<Key> =>
  profile[list] ?? [];

/** Tells the member when there is none. */
export function checkRoom(list: ListKey, entries: readonly unknown[]) {
  const limitText = limitTexts[list];
  const isFull = entries.length >= (profileFields[list].limit ?? Infinity);
  if (isFull && limitText) showToast(limitText, 'error');
  return !isFull;
}

/** The change for `updateProfile` that adds an entry to a list, unless that holds it or is full. */
export function addingTo<Key extends ListKey>(list: Key, value: FieldValue<Key>) {
  return (latest: Lists) => {
    const stored = entriesOf(latest, list);
    return !stored.includes(value) && checkRoom(list, stored) ? { [list]: [...stored, value] } : undefined;
  };
}
