import { setStringAsync } from 'expo-clipboard';
import { appLogger } from '@/device/log';

export const copyText = (text: string): void =>
  void setStringAsync(text).catch((error) => appLogger.warn('Could not copy a text', error));
