import { useState } from 'react';
import SparklesIcon from 'react-native-heroicons/outline/SparklesIcon';
import type { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { AiModeRow } from '@/features/media/coach/AiModeRow';
import { AiSmallPrint } from '@/features/media/coach/AiSmallPrint';
import { colonsToEmoji } from '@/model/text/emoji';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { StatusLine } from '@/ui/feedback/StatusLine';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { useGeneratedDescription, useSaveDescription } from './aiDescription';

declare module '@/core/navigation/routes' {
  interface Routes {
    GenerateAIDescription: undefined;
  }
}

export function GenerateAIDescription() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [mode, setMode] = useState<Ai_Mode>('FUN');
  const { description, generating, generateError, handleGenerate } = useGeneratedDescription();
  const { saving, saveError, setAsProfileDescription } = useSaveDescription();
  const failures = generating || saving ? [] : [generateError, saveError].filter(Boolean);

  return (
    <ScrollScreen>
      <Col alignItems="stretch" rowGap={16}>
        <Introduction />
        <AiModeRow title="AI Mode" mode={mode} onMode={setMode} />
        {generating ? (
          <StatusLine status="AI working please wait..." color={colors.pink} />
        ) : (
          <Button
            kind="accent"
            title={t('Generate Description')}
            icon={<SparklesIcon size={20} color={colors.white} />}
            onPress={() => handleGenerate(mode)}
          />
        )}
        {saving && <StatusLine status="Updating profile..." color={colors.pink} />}
        {failures.map((error, place) => (
          <ErrorAlert key={place} error={error} />
        ))}
        {!generating && !generateError && description !== '' && (
          <Proposal description={description} onAccept={() => setAsProfileDescription(description)} />
        )}
        <AiSmallPrint />
      </Col>
    </ScrollScreen>
  );
}

function Introduction() {
  const { t } = useLocale();
  const { darkPurple, darkPurpleText } = useTheme().colors;
  return (
    <>
      <StyledText>
        {t('The AI coach can help you improve your profile by generating a description for you.')}
      </StyledText>
      <StyledText>
        {t(
          'The generated description will be based on your profile information and some preference options you can set here.',
        )}
      </StyledText>
      <Paper backgroundColor={darkPurple} padding={14}>
        <StyledText color={darkPurpleText}>
          {t(
            'Keep in mind that this is an AI generated description, and it may not be perfect and may lack personality. We strongly suggest that you edit the generated description to make it more personal and unique.',
          )}
        </StyledText>
      </Paper>
    </>
  );
}

function Proposal({ description, onAccept }: { description: string; onAccept: () => void }) {
  const { t } = useLocale();
  return (
    <>
      <Paper alignItems="stretch" padding={14}>
        <StyledText>{colonsToEmoji(description)}</StyledText>
      </Paper>
      <Button kind="solid" title={t('Set as Profile Description')} onPress={onAccept} />
    </>
  );
}
