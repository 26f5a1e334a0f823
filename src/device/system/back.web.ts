import { onBackButton, standOnOwnEntry } from '@/device/links/browserHistory';

let newestFirst: (() => boolean)[] = [];

onBackButton(() => newestFirst.some((handle) => handle()));

export function onBack(handle: () => boolean) {
  newestFirst = [handle, ...newestFirst];
  standOnOwnEntry();
  return () => {
    newestFirst = newestFirst.filter((other) => other !== handle);
  };
}
