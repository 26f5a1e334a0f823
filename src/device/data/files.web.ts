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
