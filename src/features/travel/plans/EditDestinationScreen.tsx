import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { ADD_DESTINATION, EDIT_DESTINATION, MY_DESTINATIONS } from '@/api/main/travel';
import type { Destination } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { FormCard } from '@/features/travel/FormCard';
import { formatFullDay, onDay } from '@/model/dates';
import { AppearChip } from '@/ui/controls/AppearChip';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { HeaderTextButton } from '@/ui/headers/HeaderTextButton';
import { useHeader } from '@/ui/headers/useHeader';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { audienceText, AUDIENCES } from './destination';
import { DestinationMapPreview, tellInvalidLocation } from './DestinationMapPreview';
import { type Draft, draftOf, inputOf } from './draft';
import { OptionButton } from './OptionButton';

/** Without a destination it adds one. */
type Props = { destination?: Destination };

declare module '@/core/navigation/routes' {
  interface Routes {
    EditDestinationScreen: Props;
  }
}

type CardProps = { draft: Draft; change: (changes: Partial<Draft>) => void };

const dayTitles = { fromDate: 'At destination from date', toDate: 'At destination until date' } as const;
const alertLabels = {
  push: 'Receive push notification when members add destination nearby',
  email: 'Receive email when members add destination nearby',
} as const;

export function EditDestinationScreen({ destination }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [draft, setDraft] = useState(() => draftOf(destination));
  const change = (changes: Partial<Draft>) => setDraft((held) => ({ ...held, ...changes }));
  const card = { draft, change };
  useSaveInHeader(draft, destination);

  return (
    <ScrollScreen>
      <PlaceCard {...card} />
      <DayCard {...card} field="fromDate" />
      <DayCard {...card} field="toDate" />
      <NotesCard {...card} />
      <AlertCard {...card} field="push" />
      <AlertCard {...card} field="email" />
      <AudienceCard {...card} />
      <StyledText size={15} color={colors.gray} align="center" style={styles.hint}>
        {t(
          'Based on the visibility settings other members may be able to see your travel plans and notes about the destination.',
        )}
      </StyledText>
    </ScrollScreen>
  );
}

function useSaveInHeader(draft: Draft, destination: Destination | undefined) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const afterwards = { refetch: [MY_DESTINATIONS], onSuccess: () => close() };
  const [add, adding] = useAction(ADD_DESTINATION, afterwards);
  const [edit, editing] = useAction(EDIT_DESTINATION, afterwards);

  function save() {
    Keyboard.dismiss();
    const input = inputOf(draft);
    if (!input) return tellInvalidLocation();
    return destination ? edit({ destinationId: destination._id, input }) : add({ input });
  }

  useHeader({
    right: (
      <HeaderTextButton
        title={t(destination ? 'Save' : 'Create')}
        color={colors.purple}
        disabled={!draft.place}
        loading={adding || editing}
        onPress={save}
      />
    ),
  });
}

function PlaceCard({ draft, change }: CardProps) {
  const { t } = useLocale();
  const { chipBgGray } = useTheme();
  const pick = () =>
    openModal('PickLocationModal', {
      placeHolderText: `${t('Select destination')} (${t('In English only')})`,
      onSave: (place) => change({ place }),
    });
  return (
    <FormCard title={t('Location')}>
      {draft.place ? (
        <DestinationMapPreview place={draft.place} />
      ) : (
        <AppearChip chipColor={chipBgGray} onEdit={pick}>
          {t('Select location')}
        </AppearChip>
      )}
    </FormCard>
  );
}

function DayCard({ draft, change, field }: CardProps & { field: keyof typeof dayTitles }) {
  const { t } = useLocale();
  const title = t(dayTitles[field]);
  const date = draft[field];
  const pick = () =>
    openModal('PickerDateModal', { title, date, onSelect: (day) => change({ [field]: onDay(date, day) }) });
  return (
    <FormCard title={title}>
      <AppearChip onEdit={pick}>{formatFullDay(date)}</AppearChip>
    </FormCard>
  );
}

function NotesCard({ draft, change }: CardProps) {
  const { t } = useLocale();
  const { paperBg, textColor } = useTheme();
  const label = t('Notes about this travel plan?');
  return (
    <Paper padding={0}>
      <StyledTextInput
        mode="flat"
        multiline
        numberOfLines={3}
        disableFullscreenUI
        label={label}
        aria-label={label}
        value={draft.notes}
        onChangeText={(notes) => change({ notes })}
        backgroundColor={paperBg}
        placeholderTextColor={textColor}
        cursorColor={textColor}
        activeUnderlineColor={textColor}
        underlineStyle={styles.noLine}
      />
    </Paper>
  );
}

function AlertCard({ draft, change, field }: CardProps & { field: keyof typeof alertLabels }) {
  const { t } = useLocale();
  return (
    <Paper>
      <SwitchRow
        label={t(alertLabels[field])}
        weight={400}
        value={draft[field]}
        onChange={(on) => change({ [field]: on })}
      />
    </Paper>
  );
}

function AudienceCard({ draft, change }: CardProps) {
  const { t } = useLocale();
  const label = (audience: Draft['audience']) => audienceText(audience, t);
  const choose = () =>
    chooseFrom(t('Audience options'), AUDIENCES, label, (audience) => change({ audience }));
  return (
    <FormCard title={t('Visibility')}>
      <OptionButton title={label(draft.audience)} onPress={choose} />
    </FormCard>
  );
}

const styles = StyleSheet.create({
  hint: { width: '90%', alignSelf: 'center' },
  noLine: { display: 'none' },
});
