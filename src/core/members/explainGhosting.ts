import { productPage } from '@/core/addresses';
import { openModal } from '@/core/navigation/dialogs';

export const explainGhosting = (themeName: string) =>
  openModal('WebViewModal', { url: `${productPage('Ghosting', themeName)}&date=${Date.now()}` });
