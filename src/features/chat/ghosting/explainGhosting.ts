import { WEB_ORIGIN } from '@/core/addresses';
import { openModal } from '@/core/navigation/dialogs';

export const explainGhosting = (themeName: string) =>
  openModal('WebViewModal', { url: `${WEB_ORIGIN}/app/ghosting?theme=${themeName}&date=${Date.now()}` });
