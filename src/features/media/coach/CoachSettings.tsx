import { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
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

type Props = {
  title: string;
  titleColor?: string;
  explanation: string;
  switchLabel: string;
  switchColor?: string;
  on: boolean;
  onSwitch: (on: boolean) => void;
  mode: Ai_Mode;
  onMode: (mode: Ai_Mode) => void;
};

/** An AI coach's dialog: on or off, and its tone. It translates its texts. */
export function CoachSettings(props: Props) {
  const { title, titleColor, explanation, switchLabel, switchColor, on, onSwitch, mode, onMode } = props;
  const { t } = useLocale();
  const label = (value: Ai_Mode) => aiModeString(value, t);
  return (
    <PaperModal>
      <Col rowGap={16}>
        <DialogTitle color={titleColor}>{t(title)}</DialogTitle>
        <StyledText>{t(explanation)}</StyledText>
        <SwitchRow label={t(switchLabel)} weight={600} color={switchColor} value={on} onChange={onSwitch} />
        <Row width="100%" justifyContent="space-between">
          <Label weight={600}>{t('AI mode')}</Label>
          <AppearChip onEdit={() => chooseFrom(t('Options'), Object.values(Ai_Mode), label, onMode)}>
            {label(mode)}
          </AppearChip>
        </Row>
      </Col>
    </PaperModal>
  );
}
