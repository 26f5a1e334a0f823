import { Directory, File, Paths } from 'expo-file-system';

export type FileInfo = { exists: boolean; size?: number };

export async function getFileInfo(uri: string): Promise<FileInfo> {
  const { exists, size } = new File(uri).info();
  return { exists, size };
}

export const cacheUri = (name: string) => Paths.join(Paths.cache, name);

export async function ensureCacheDirectory(name: string) {
  new Directory(Paths.cache, name).create({ intermediates: true, idempotent: true });
}

/** Writes what an address holds into the cache, over any file of that name, and gives the file's address. */
export async function downloadFile(url: string, name: string) {
  const { uri } = await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true });
  return uri;
}
