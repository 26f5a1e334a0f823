import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

/** Takes the place of an upload dialog's buttons. */
export function UploadProgress({ status }: { status?: TextKey }) {
  const { t } = useLocale();
  return (
    <Col padding={0} rowGap={0} alignItems="center">
      <Spinner />
      <StyledText role="status">{status && t(status)}</StyledText>
    </Col>
  );
}
