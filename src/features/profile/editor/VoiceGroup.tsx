import { useQuery } from '@apollo/client/react';
import MicrophoneIcon from 'react-native-heroicons/outline/MicrophoneIcon';
import MinusCircleIcon from 'react-native-heroicons/outline/MinusCircleIcon';
import { DELETE_VOICE_PROMPT, ME_VOICE_PROMPTS } from '@/api/main/uploads';
import type { VoicePrompt } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { AudioPlayer } from '@/features/media/audio/AudioPlayer';
import { forgetFileOf } from '@/features/media/upload/unsentFiles';
import { translateIfKnown } from '@/model/translate';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { GlyphButton, Group, Hint } from './Group';

const ENOUGH = 3;
const LIMIT = 5;

export function VoiceGroup() {
  const { textColor } = useTheme();
  // An upload may have ended after the editor was left.
  const { data, error, refetch } = useQuery(ME_VOICE_PROMPTS, { fetchPolicy: 'cache-and-network' });
  const prompts = data?.meVoicePrompts ?? [];
  const addVoicePrompt = () => openModal('VoicePromptModal');
  return (
    <Group
      title="Voice recordings"
      titleIcon={<MicrophoneIcon size={20} color={textColor} />}
      edit={
        prompts.length < LIMIT
          ? { icon: 'plus', completed: prompts.length >= ENOUGH, onPress: addVoicePrompt }
          : undefined
      }
    >
      <Hint text="Choose a question and record your answer" />
      {!data && error && <ErrorAlert error={error} onRetry={() => refetch()} />}
      {prompts.map((prompt) => (
        <Recording key={prompt.uploadId} prompt={prompt} />
      ))}
    </Group>
  );
}

function Recording({ prompt: { uploadId, text, url } }: { prompt: VoicePrompt }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [deleteVoicePrompt] = useAction(DELETE_VOICE_PROMPT, {
    onSuccess: () => forgetFileOf(uploadId),
    refetch: [ME_VOICE_PROMPTS],
    logAs: 'deleteVoicePrompt onError',
  });

  function handleDeleteVoicePrompt() {
    openModal('ConfirmModal', {
      title: t('Delete voice recording'),
      message: t('Are you sure you want to delete this voice recording?'),
      onConfirm: () => deleteVoicePrompt({ uploadId }),
    });
  }

  return (
    <Row wrap="nowrap" colGap={12}>
      <Col flex={1} padding={0} rowGap={6}>
        <StyledText fontStyle="italic">{translateIfKnown(t, text)}</StyledText>
        <AudioPlayer url={url} />
      </Col>
      <GlyphButton
        Icon={MinusCircleIcon}
        label={t('Delete voice recording')}
        color={colors.red}
        onPress={handleDeleteVoicePrompt}
      />
    </Row>
  );
}
