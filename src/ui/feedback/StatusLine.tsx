import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Spinner } from './Spinner';

/** A spinner and what is going on. Nothing without a status. */
export function StatusLine({ status, color }: { status?: TextKey; color?: string }) {
  const { t } = useLocale();
  if (!status) return null;
  return (
    <Row role="status" justifyContent="center" colGap={10}>
      <Spinner size="small" />
      <StyledText color={color}>{t(status)}</StyledText>
    </Row>
  );
}
