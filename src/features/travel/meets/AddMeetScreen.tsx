import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MeetType, MeetWhen } from '@/api/enums';
import { ADD_MEET, GET_MEETS } from '@/api/main/travel';
import type { Location } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { FormCard } from '@/features/travel/FormCard';
import type { Maybe } from '@/model/maybe';
import { positionOf } from '@/model/member/distances';
import { meetTypeString, meetWhenString } from '@/model/member/labels';
import { namesOf, type PickedLocation, pickedLocationOf } from '@/model/member/place';
import { emojisToColons } from '@/model/text/emoji';
import { cutText } from '@/model/text/shorten';
import { AppearChip } from '@/ui/controls/AppearChip';
import { Button } from '@/ui/controls/Button';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

declare module '@/core/navigation/routes' {
  interface Routes {
    AddMeetScreen: undefined;
  }
}

const MIN_LENGTH = 10;
const MAX_LENGTH = 100;

// prettier-ignore
const TYPES: MeetType[] = ['Date', 'Coffee', 'Dinner', 'Hangout', 'Sport', 'Hookup', 'Party', 'OneNightStand'];
const TIMES: MeetWhen[] = ['Today', 'Tomorrow', 'ThisWeek', 'ThisWeekend', 'NextWeek', 'Within30Days'];

type Choices = { type: MeetType; when: MeetWhen; place?: PickedLocation };

function homeOf(location: Maybe<Location>) {
  const point = positionOf(location?.geo?.coordinates);
  return point && pickedLocationOf({ ...namesOf(location), point });
}

export function AddMeetScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const { profile } = useProfile();
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState<Choices>({ type: 'Date', when: 'Today' });
  const { type, when, place = homeOf(profile?.location) } = chosen;
  const [addMeet, publishing] = useAction(ADD_MEET, {
    refetch: [GET_MEETS],
    onSuccess() {
      showToast('Meet idea added!');
      close();
    },
  });

  function publish() {
    if (text.length < MIN_LENGTH) return showToast('Too short text for meet idea.', 'error');
    if (!place) return showToast('Please select location.', 'error');
    return addMeet({ input: { text: emojisToColons(text), location: place, when, type } });
  }

  return (
    <ScrollScreen>
      <StyledText>
        {t('Want to meet with someone? Add your idea for a meet here, it will be visible to all members.')}
      </StyledText>
      <IdeaField text={text} onChange={setText} />
      <Questions
        choices={{ type, when, place }}
        onChoice={(choice) => setChosen((held) => ({ ...held, ...choice }))}
      />
      <StyledText size={14} color={colors.gray} align="center">
        {t('You meet idea will be visible to all members.')}
      </StyledText>
      <Button
        title={t('Publish your meet idea')}
        gradients={colors.gradientSecondary}
        textColor={colors.white}
        loading={publishing}
        onPress={publish}
      />
    </ScrollScreen>
  );
}

function IdeaField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  return (
    <>
      <Paper alignItems="flex-end" rowGap={5}>
        <StyledRNTextInput
          placeholder={t('Write your meet idea here...')}
          backgroundColor={paperBg}
          value={text}
          onChangeText={(typed) => onChange(cutText(typed, MAX_LENGTH))}
          style={styles.field}
        />
        <StyledText size={14} color={colors.gray}>{`${text.length}/${MAX_LENGTH}`}</StyledText>
      </Paper>
      <StyledText size={14} color={colors.gray}>
        {t(
          "Describe your meet idea in a few words. For example: 'Let's go for a walk in the park' or 'Let's have a coffee at a café'.",
        )}
      </StyledText>
    </>
  );
}

function Questions({
  choices,
  onChoice,
}: {
  choices: Choices;
  onChoice: (choice: Partial<Choices>) => void;
}) {
  const { t } = useLocale();
  const { chipBgGray } = useTheme();
  const { place } = choices;
  const typeLabel = (type: MeetType) => meetTypeString(type, t);
  const whenLabel = (when: MeetWhen) => meetWhenString(when, t);

  const questions = [
    {
      title: t('How do you want to meet?'),
      answer: typeLabel(choices.type),
      choose: () => chooseFrom(t('What type of meet?'), TYPES, typeLabel, (type) => onChoice({ type })),
    },
    {
      title: t('When do you want to meet?'),
      answer: whenLabel(choices.when),
      choose: () =>
        chooseFrom(t('When do you want to meet?'), TIMES, whenLabel, (when) => onChoice({ when })),
    },
    {
      title: t('Where do you want to meet?'),
      answer: place ? [place.city, place.country, place.county].join(', ') : t('Select location'),
      choose: () => openModal('PickLocationModal', { onSave: (picked) => onChoice({ place: picked }) }),
    },
  ];
  return questions.map(({ title, answer, choose }) => (
    <FormCard key={title} title={title}>
      <AppearChip chipColor={place ? undefined : chipBgGray} onEdit={choose}>
        {answer}
      </AppearChip>
    </FormCard>
  ));
}

const styles = StyleSheet.create({ field: { fontSize: 16, paddingHorizontal: 5 } });
