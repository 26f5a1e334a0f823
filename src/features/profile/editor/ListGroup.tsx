import type { ReactNode } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { addingTo, checkRoom, entriesOf, limitTexts } from '@/features/profile/profileLists';
import { type FieldValue, type ListKey, profileFields } from '@/model/member/profileFields';
import type { TextKey } from '@/model/translate';
import { PersonalChip } from '@/ui/controls/AppearChip';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { chooseValue } from './chooseValue';
import { type Editing, Group, Hint } from './Group';

/** `enough` entries complete a list. */
const lists: Record<ListKey, { enough: number; emptyText?: TextKey }> = {
  lookingFor: { enough: 1 },
  personality: {
    enough: 3,
    emptyText: 'Add at least 3 personality traits.',
  },
  interests: {
    enough: 3,
    emptyText: 'Add at least 3 interests so people know what you like to do.',
  },
  languages: { enough: 1, emptyText: 'Add at least one language so people know what you can speak.' },
};

type Props<Key> = Editing & { list: Key; children?: ReactNode };

/** A list of the profile as chips: the plus adds one, and a tap removes one. */
export function ListGroup<Key extends ListKey>({ list, profile, performUpdate, children }: Props<Key>) {
  const { t } = useLocale();
  const { title, label } = profileFields[list];
  const { enough, emptyText } = lists[list];
  const limitText = limitTexts[list];
  const shown = entriesOf(profile, list);

  const add = (value: FieldValue<Key>) => performUpdate(addingTo(list, value));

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
