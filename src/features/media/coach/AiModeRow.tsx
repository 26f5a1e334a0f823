import { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { aiModeString } from '@/model/member/labels';
import type { TextKey } from '@/model/translate';
import { AppearChip } from '@/ui/controls/AppearChip';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { Row } from '@/ui/layout/Row';
import { Label } from '@/ui/text/Label';

type Props = { title?: TextKey; mode: Ai_Mode; onMode: (mode: Ai_Mode) => void };

/** The tone in which the AI writes, and the way to another. */
export function AiModeRow({ title = 'AI mode', mode, onMode }: Props) {
  const { t } = useLocale();
  const label = (value: Ai_Mode) => aiModeString(value, t);
  return (
    <Row width="100%" justifyContent="space-between">
      <Label weight={600}>{t(title)}</Label>
      <AppearChip onEdit={() => chooseFrom(t('Options'), Object.values(Ai_Mode), label, onMode)}>
        {label(mode)}
      </AppearChip>
    </Row>
  );
}
