import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import {
  type FieldGroup,
  fieldGroups,
  type FieldKey,
  type FieldValue,
  isDisclosed,
  type MeasureKey,
  measures,
  profileFields,
} from '@/model/member/profileFields';
import type { TextKey } from '@/model/translate';
import { AppearChip } from '@/ui/controls/AppearChip';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { chooseValue } from './chooseValue';
import { type Editing, Group } from './Group';

type RowKey = (typeof fieldGroups)[FieldGroup][number];

const isMeasure = (key: FieldKey): key is MeasureKey => key in measures;

/** A card of rows with one answer each: a number, or a choice. */
export function FieldsGroup({
  title,
  group,
  profile,
  performUpdate,
}: Editing & { title: TextKey; group: FieldGroup }) {
  const { t } = useLocale();

  function edit(key: RowKey) {
    const onSelect = (value: FieldValue<RowKey>) => performUpdate({ [key]: value });
    if (!isMeasure(key)) return chooseValue(key, onSelect);
    openModal('PickerNumberModal', {
      ...measures[key],
      title: t(profileFields[key].title),
      value: profile[key] || measures[key].min,
      onSelect,
    });
  }

  return (
    <Group title={title}>
      {fieldGroups[group].map((key) => (
        <SelectableField
          key={key}
          profileKey={key}
          value={profile[key] ?? (isMeasure(key) ? 0 : 'UNDISCLOSED')}
          onEdit={() => edit(key)}
        />
      ))}
    </Group>
  );
}

type FieldProps<Key extends RowKey> = { profileKey: Key; value: Maybe<FieldValue<Key>>; onEdit: () => void };

function SelectableField<Key extends RowKey>({ profileKey, value, onEdit }: FieldProps<Key>) {
  const { t } = useLocale();
  const { chipBgGray } = useTheme();
  const { title, label } = profileFields[profileKey];
  return (
    <Row role="group" aria-label={t(title)} wrap="nowrap" colGap={12}>
      <StyledText>{t(title)}</StyledText>
      <Row flex={1} justifyContent="flex-end">
        <AppearChip chipColor={isDisclosed(value) ? undefined : chipBgGray} onEdit={onEdit}>
          {label(value, t)}
        </AppearChip>
      </Row>
    </Row>
  );
}
