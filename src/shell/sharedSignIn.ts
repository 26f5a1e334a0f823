import { TOKEN_ITEM } from '@/core/client/session';
import { cutOffRequests } from '@/core/client/sessionLink';
import { fieldsOf } from '@/core/stores/storedDocuments';
import { AUTH_STORE_KEY, useAuthStore } from '@/core/stores/useAuthStore';
import { onStoredElsewhere, restartApp, type StorageChange } from '@/device/system/otherTabs';

function changesSignIn({ key, value }: StorageChange) {
  if (key !== AUTH_STORE_KEY) return key === TOKEN_ITEM || key === null;
  // A sign-up has its token long before it is signed in.
  return Boolean(fieldsOf(value).authenticated) !== useAuthStore.getState().authenticated;
}

/** A browser's tabs share one token: without a fresh start, this one would show one member and write as another. */
export function followSharedSignIn() {
  const stop = onStoredElsewhere((change) => {
    if (!changesSignIn(change)) return;
    // A sign-out changes two items, and Chromium's page can crash when it's reloaded while it reloads.
    stop();
    cutOffRequests();
    restartApp();
  });
  return stop;
}
