import { openModal } from '@/core/navigation/dialogs';
import { audioPopup } from '@/core/sounds';

export function askForTerms(accept: () => void) {
  audioPopup();
  openModal('AcceptTermsModal', { accept });
}
