import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { AudioRecorder } from '@/features/media/audio/AudioRecorder';
import { failedFile } from '@/features/media/upload/unsentFiles';
import type { TextKey } from '@/model/translate';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { useUploadVoicePrompt } from './useUploadVoicePrompt';
import { DEFAULT_VOICE_PROMPT, voicePrompts } from './voicePrompts';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VoicePromptModal: undefined;
  }
}

export function VoicePromptModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const { upload, loading } = useUploadVoicePrompt();
  const [unsent] = useState(() => failedFile('voicePrompt'));
  const [question, setQuestion] = useState<TextKey>(
    () => voicePrompts.find((one) => one === unsent?.details.promptText) ?? DEFAULT_VOICE_PROMPT,
  );
  const handleSelectText = () => chooseFrom(t('Options'), voicePrompts, (one) => t(one), setQuestion);

  return (
    <PaperModal>
      <ScrollView style={styles.body} contentContainerStyle={styles.rows}>
        <DialogTitle align="center">{t('Add Voice Recording')}</DialogTitle>
        <PaperTouch alignItems="flex-start" rowGap={6} disabled={loading} onPress={handleSelectText}>
          <Row rowGap={0}>
            <StyledText size={18} weight={600}>{`${t('Question')}:`}</StyledText>
            <StyledText color={colors.gray}>{`(${t('press to change')})`}</StyledText>
          </Row>
          <StyledText size={18} fontStyle="italic" color={colors.blue}>
            {t(question)}
          </StyledText>
        </PaperTouch>
        <AudioRecorder
          submitButtonTitle="Save"
          unsent={unsent?.media.uri}
          loading={loading}
          callback={(uri) => upload(uri, question, close)}
        />
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ body: { width: '100%', flexGrow: 0 }, rows: { gap: 16 } });
