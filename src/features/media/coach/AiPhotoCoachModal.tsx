import { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useUiStore } from '@/core/stores/useUiStore';
import { aiModeString } from '@/model/labels';
import { AppearChip } from '@/ui/controls/AppearChip';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { Label } from '@/ui/text/Label';
import { StyledText } from '@/ui/text/StyledText';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AiPhotoCoachModal: undefined;
  }
}

export function AiPhotoCoachModal() {
  const { t } = useLocale();
  const on = useUiStore('aiPhotoCoach');
  const mode = useUiStore('aiPhotoCoachMode');

  function handleSelectAiMode() {
    const { setAiPhotoCoachMode } = useUiStore.getState();
    chooseFrom(t('Options'), Object.values(Ai_Mode), (value) => aiModeString(value, t), setAiPhotoCoachMode);
  }

  return (
    <PaperModal>
      <Col rowGap={16}>
        <DialogTitle>{t('AI photo coach')}</DialogTitle>
        <StyledText>
          {t(
            'The AI coach is an assistant that will analyze your current profile image and give you feedback. It may help you improve your profile image to get more engagement.',
          )}
        </StyledText>
        <SwitchRow
          label={t('AI foto coach')}
          weight={600}
          value={on}
          onChange={(value) => useUiStore.getState().setAiPhotoCoach(value)}
        />
        <Row width="100%" justifyContent="space-between">
          <Label weight={600}>{t('AI mode')}</Label>
          <AppearChip onEdit={handleSelectAiMode}>{aiModeString(mode, t)}</AppearChip>
        </Row>
      </Col>
    </PaperModal>
  );
}
