import SparklesIcon from 'react-native-heroicons/outline/SparklesIcon';
import { ME } from '@/api/main/me';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { hereToString } from '@/model/member/labels';
import { profileFields } from '@/model/member/profileFields';
import { colonsToEmoji } from '@/model/text/emoji';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { chooseValue } from './chooseValue';
import { type Editing, GlyphButton, Group, Hint } from './Group';
import {
  DESCRIPTION_PATTERN,
  descriptionCompleted,
  locationCompleted,
  nameCompleted,
  objectionToAi,
} from './rules';

export function NameGroup({ profile, name }: Pick<Editing, 'profile'> & { name: string }) {
  return (
    <Group title="Name" edit={{ completed: nameCompleted(profile), onPress: () => openModal('NameModal') }}>
      <StyledText>{name}</StyledText>
    </Group>
  );
}

export function HereToGroup({ profile, performUpdate }: Editing) {
  const { t } = useLocale();
  const handleSelectHereTo = () => chooseValue('hereTo', (hereTo) => performUpdate({ hereTo }));
  return (
    <Group
      title={profileFields.hereTo.title}
      edit={{ completed: !!profile.hereTo, onPress: handleSelectHereTo }}
    >
      <StyledText>{hereToString(profile.hereTo ?? 'CHAT', t)}</StyledText>
    </Group>
  );
}

export function DescriptionGroup({ profile, performUpdate }: Editing) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const description = profile.describeYourself ?? '';

  function edit() {
    navigate('TextEditScreen', {
      title: t('Describe yourself'),
      value: description,
      regex: DESCRIPTION_PATTERN,
      onSave: (describeYourself) => performUpdate({ describeYourself }, { refetch: [ME] }),
    });
  }

  function handleGenerateAiDescription() {
    const objection = objectionToAi(profile);
    if (objection) showToast(objection, 'error');
    else navigate('GenerateAIDescription');
  }

  return (
    <Group
      title="Describe yourself"
      control={
        <GlyphButton
          Icon={SparklesIcon}
          label={t('AI Coach')}
          color={colors.pink}
          onPress={handleGenerateAiDescription}
        />
      }
      edit={{ completed: descriptionCompleted(description), onPress: edit }}
    >
      <Hint text="If you want AI help with this, press the sparkles above!" />
      <StyledText>
        {description ? colonsToEmoji(description) : t('Describe yourself in a few words.')}
      </StyledText>
    </Group>
  );
}

export function LocationGroup({ profile }: Pick<Editing, 'profile'>) {
  const location = profile.location;
  const lines = [location?.country, location?.county, location?.city].filter(Boolean);
  return (
    <Group
      title="Location"
      edit={{ completed: locationCompleted(location), onPress: () => openModal('LocationModal') }}
    >
      {lines.length > 0 && (
        <Col padding={0} rowGap={4}>
          {lines.map((line, place) => (
            <StyledText key={place}>{line}</StyledText>
          ))}
        </Col>
      )}
    </Group>
  );
}
