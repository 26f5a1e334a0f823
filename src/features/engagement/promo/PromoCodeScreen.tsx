import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useScannerReady } from '@/device/media/CodeScanner';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { PromoCodeHints } from './PromoCodeHints';
import { PromoCodeScanner } from './PromoCodeScanner';
import { usePromoCodeForm } from './usePromoCodeForm';

type Props = { code?: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    PromoCodeScreen: Props | undefined;
  }
}

export function PromoCodeScreen({ code: linkedCode = '' }: Props) {
  const cameraReady = useScannerReady();
  const { t } = useLocale();
  const { paperBg } = useTheme();
  const { code, setCode, busy, submitPromoCode, fillInScanned } = usePromoCodeForm(linkedCode);
  const [scanning, setScanning] = useState(false);

  function handleBarCodeScanned(text: string) {
    setScanning(false);
    if (text) fillInScanned(text);
  }

  useHeader({ right: <HeaderIcon type={HeaderIconType.Camera} onPress={() => setScanning(!scanning)} /> });

  return (
    <ScrollScreen>
      {scanning ? (
        <PromoCodeScanner cameraReady={cameraReady} onCode={handleBarCodeScanned} />
      ) : (
        <PromoCodeHints />
      )}
      <Paper padding={0} borderRadius={12}>
        <StyledTextInput
          label={t('Type promotion code here')}
          aria-label={t('Type promotion code here')}
          backgroundColor={paperBg}
          autoCorrect={false}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={submitPromoCode}
        />
      </Paper>
      <Col alignItems="center">
        <Button
          kind="blue"
          title={t('Submit promo code')}
          disabled={!code}
          loading={busy}
          onPress={submitPromoCode}
        />
      </Col>
    </ScrollScreen>
  );
}
