import { useIsFocused } from '@react-navigation/native';
import { useLocale } from '@/core/language/useLocale';
import { CodeScanner } from '@/device/media/CodeScanner';
import { Col } from '@/ui/layout/Col';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

type Props = { cameraReady: boolean; onCode: (text: string) => void };

export function PromoCodeScanner({ cameraReady, onCode }: Props) {
  const { t } = useLocale();
  // On a wide screen the field must stay in sight.
  const size = Math.min(useWidth() - 100, 400);
  const inFront = useIsFocused();
  return (
    <Col alignItems="center">
      {cameraReady ? (
        <CodeScanner size={size} resting={!inFront} onCode={onCode} />
      ) : (
        <StyledText align="center">{t('Permission to access camera not granted.')}</StyledText>
      )}
      <StyledText align="center">{t('Scan a QR code to fill in the promotion code.')}</StyledText>
    </Col>
  );
}
