import { followLink } from './followLink.web';
import type { ShareSheet } from './shareSheet';

function unlessDismissed(error: unknown) {
  if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
}

/** Where the browser can't share a file, a download stands for the sheet. */
export const shareSheet: ShareSheet = {
  isAvailable: async () => true,
  async sharePng(fileName, base64) {
    const bytes = Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0));
    const files = [new File([bytes], fileName, { type: 'image/png' })];
    if (navigator.canShare?.({ files })) await navigator.share({ files }).catch(unlessDismissed);
    else followLink(`data:image/png;base64,${base64}`, fileName);
  },
};
