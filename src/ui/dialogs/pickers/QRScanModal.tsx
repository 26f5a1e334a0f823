import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { CodeScanner, useScannerReady } from '@/device/media/CodeScanner';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';

type Props = { onBarcodeScanned: (text: string) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    QRScanModal: Props;
  }
}

export function QRScanModal({ onBarcodeScanned }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const ready = useScannerReady();

  function take(text: string) {
    // The camera goes on reporting while the dialog closes.
    if (close()) onBarcodeScanned(text);
  }

  return (
    <PaperModal>
      {ready ? (
        <CodeScanner size={250} onCode={take} />
      ) : (
        <StyledText size={18} align="center">
          {t('Missing camera permissions')}
        </StyledText>
      )}
    </PaperModal>
  );
}
