import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

export const shareSheet = {
  isAvailable: () => isAvailableAsync(),
  /** Writes the picture into the cache, over any earlier one of that name, and hands it on. */
  async sharePng(fileName: string, base64: string) {
    const file = new File(Paths.cache, fileName);
    file.create({ overwrite: true });
    file.write(base64, { encoding: 'base64' });
    await shareAsync(file.uri, { mimeType: 'image/png' });
  },
};

export type ShareSheet = typeof shareSheet;
