import type { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Col } from '@/ui/layout/Col';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { AiModeRow } from './AiModeRow';

type Props = {
  title: TextKey;
  titleColor?: string;
  explanation: TextKey;
  switchLabel: TextKey;
  switchColor?: string;
  on: boolean;
  onSwitch: (on: boolean) => void;
  mode: Ai_Mode;
  onMode: (mode: Ai_Mode) => void;
};

/** An AI coach's dialog: on or off, and its tone. */
export function CoachSettings(props: Props) {
  const { title, titleColor, explanation, switchLabel, switchColor, on, onSwitch, mode, onMode } = props;
  const { t } = useLocale();
  return (
    <PaperModal>
      <Col rowGap={16}>
        <DialogTitle color={titleColor}>{t(title)}</DialogTitle>
        <StyledText>{t(explanation)}</StyledText>
        <SwitchRow label={t(switchLabel)} weight={600} color={switchColor} value={on} onChange={onSwitch} />
        <AiModeRow mode={mode} onMode={onMode} />
      </Col>
    </PaperModal>
  );
}
