import { showAddress } from '@/device/links/browserHistory';
import type { StorageChange } from './otherTabs';

/** Tells what the site's other tabs change in the storage that they all share. */
export function onStoredElsewhere(listener: (change: StorageChange) => void) {
  const tell = ({ key, newValue }: StorageEvent) => listener({ key, value: newValue });
  window.addEventListener('storage', tell);
  return () => window.removeEventListener('storage', tell);
}

export function restartApp() {
  // On a slow network the old page stays for seconds, and could be pressed.
  document.body.style.display = 'none';
  showAddress('/');
  location.reload();
}
