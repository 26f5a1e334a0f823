import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import type { Reply } from './route';

const mediaTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.m4a': 'audio/mp4',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
};

/** Bytes, whole or the range that was asked for: players seek by ranges. */
export function bytes(request: IncomingMessage, body: Buffer, type: string, caching = 'no-cache'): Reply {
  const headers = { 'content-type': type, 'cache-control': caching, 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (!from) return { status: 200, headers, body };

  const first = Number(from);
  const last = Math.min(to ? Number(to) : Infinity, body.length - 1);
  if (first > last) return { status: 416, headers: { 'content-range': `bytes */${body.length}` } };
  return {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${last}/${body.length}` },
    body: body.subarray(first, last + 1),
  };
}

/** The file at `path` inside `folder`, if there is one. No path leads out of the folder. */
export async function fileIn(folder: string, path: string, request: IncomingMessage, caching?: string) {
  const root = resolve(folder) + sep;
  const file = join(root, path);
  if (!file.startsWith(root)) return undefined;

  const entry = await stat(file).catch(() => undefined);
  if (!entry?.isFile()) return undefined;
  const type = mediaTypes[extname(file)] ?? 'application/octet-stream';
  return bytes(request, await readFile(file), type, caching);
}
