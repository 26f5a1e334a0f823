import { setStringAsync } from 'expo-clipboard';
import { appLogger } from '@/device/log';

/** Says whether the text has reached the clipboard. It never fails. */
export const copyText = (text: string) =>
  setStringAsync(text).catch((error) => {
    appLogger.error('Could not copy a text', error);
    return false;
  });
