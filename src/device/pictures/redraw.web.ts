import type { Area } from '@/device/media/mediaPicker.types';

type Order = { type: string; quality?: number; area?: Area; longestEdge?: number };
type Drawing = { blob: Blob; width: number; height: number };

const PREVIEW_EDGE = 1600;

/** Cuts, shrinks and encodes a picture in a worker: the page goes on, whatever the picture's size. */
export function redraw(picture: Blob | ImageBitmap, order: Order) {
  const worker = new Worker('/redraw.js');
  return new Promise<Drawing>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<Drawing | { failure: string }>) =>
      'failure' in data ? reject(new Error(data.failure)) : resolve(data);
    worker.onerror = ({ message }) => reject(new Error(message));
    worker.postMessage({ picture, ...order });
  }).finally(() => worker.terminate());
}

/** A copy that is large enough for any screen of a phone, and cheap to draw. */
export const previewOf = (picture: Blob) =>
  redraw(picture, { type: picture.type, longestEdge: PREVIEW_EDGE });
