import { useLocale } from '@/core/language/useLocale';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

/** Takes the place of an upload dialog's buttons. It translates its status, which may be empty. */
export function UploadProgress({ status }: { status: string }) {
  const { t } = useLocale();
  return (
    <Col padding={0} rowGap={0} alignItems="center">
      <Spinner />
      <StyledText role="status">{status && t(status)}</StyledText>
    </Col>
  );
}
