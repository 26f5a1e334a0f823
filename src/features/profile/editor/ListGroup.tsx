import type { ReactNode } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { showToast } from '@/core/toasts';
import type { Maybe } from '@/model/maybe';
import { type FieldValue, type ListKey, profileFields } from '@/model/profileFields';
import { PersonalChip } from '@/ui/controls/AppearChip';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { chooseValue } from './chooseValue';
import { type Editing, Group, Hint } from './Group';

/** `enough` entries complete a list. */
const lists: Record<ListKey, { enough: number; emptyText?: string; limitText?: string }> = {
  lookingFor: { enough: 1 },
  personality: {
    enough: 3,
    emptyText: 'Add at least 3 personality traits.',
    limitText: 'Max 5 personality traits allowed.',
  },
  interests: {
    enough: 3,
    emptyText: 'Add at least 3 interests so people know what you like to do.',
    limitText: 'Max 10 interests allowed.',
  },
  languages: { enough: 1, emptyText: 'Add at least one language so people know what you can speak.' },
};

type Entries<Key extends ListKey> = readonly FieldValue<Key>[];
type Lists = { [Key in ListKey]: Maybe<Entries<Key>> };

const entriesOf = <Key extends ListKey>(profile: Lists, list: Key): Entries<Key> => profile[list] ?? [];

/** Tells the member when there is none. */
function checkRoom(list: ListKey, entries: readonly unknown[]) {
  const { limitText } = lists[list];
  const isFull = entries.length >= (profileFields[list].limit ?? Infinity);
  if (isFull && limitText) showToast(limitText, 'error');
  return !isFull;
}

type Props<Key> = Editing & { list: Key; children?: ReactNode };

/** A list of the profile as chips: the plus adds one, and a tap removes one. */
export function ListGroup<Key extends ListKey>({ list, profile, performUpdate, children }: Props<Key>) {
  const { t } = useLocale();
  const { title, label } = profileFields[list];
  const { enough, emptyText, limitText } = lists[list];
  const shown = profile ? entriesOf(profile, list) : [];

  const add = (value: FieldValue<Key>) =>
    performUpdate((latest) => {
      const stored = entriesOf(latest, list);
      return !stored.includes(value) && checkRoom(list, stored) ? { [list]: [...stored, value] } : undefined;
    });

  const remove = (value: FieldValue<Key>) =>
    performUpdate((latest) => {
      const stored = entriesOf(latest, list);
      return stored.includes(value) ? { [list]: stored.filter((other) => other !== value) } : undefined;
    });

  function offer() {
    if (checkRoom(list, shown)) chooseValue(list, add, shown);
  }

  return (
    <Group title={title} edit={{ icon: 'plus', completed: shown.length >= enough, onPress: offer }}>
      {shown.length > 0 ? (
        <Row rowGap={6} colGap={6}>
          {shown.map((value) => (
            <PersonalChip key={value} onClose={() => remove(value)}>
              {label(value, t)}
            </PersonalChip>
          ))}
        </Row>
      ) : (
        emptyText && <StyledText>{t(emptyText)}</StyledText>
      )}
      {limitText && <Hint text={limitText} size={12} />}
      {children}
    </Group>
  );
}
