import type { FileInfo } from './files';

// A browser's files are blobs, named by their object addresses. It has no directories.

export const readBlob = async (uri: string) => (await fetch(uri)).blob();

export const getFileInfo = (uri: string): Promise<FileInfo> =>
  readBlob(uri).then(
    ({ size }) => ({ exists: true, size }),
    () => ({ exists: false }),
  );

export const cacheUri = (name: string) => name;

export async function ensureCacheDirectory(_name: string) {}

const downloads = new Map<string, string>();

export async function downloadFile(url: string, name: string) {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The download was answered with ${answer.status}.`);
  const uri = URL.createObjectURL(await answer.blob());
  const replaced = downloads.get(name);
  if (replaced) URL.revokeObjectURL(replaced);
  downloads.set(name, uri);
  return uri;
}
