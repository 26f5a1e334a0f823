import { closeModal, isModalOpen } from '@/core/dialogs';
import { useLocale } from '@/core/useLocale';
import { CodeScanner, useScannerReady } from '@/device/CodeScanner';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';

type Props = { onBarcodeScanned: (text: string) => void };

declare module '@/core/dialogs' {
  interface Dialogs {
    QRScanModal: Props;
  }
}

export function QRScanModal({ onBarcodeScanned }: Props) {
  const { t } = useLocale();
  const ready = useScannerReady();

  function take(text: string) {
    // The camera goes on reporting while the dialog closes.
    if (!isModalOpen('QRScanModal')) return;
    closeModal('QRScanModal');
    onBarcodeScanned(text);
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
