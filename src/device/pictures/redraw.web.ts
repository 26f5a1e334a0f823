import type { Area } from '@/device/media/mediaPicker.types';

type Order = { type: string; quality?: number; area?: Area; longestEdge?: number };
type Drawing = { blob: Blob; width: number; height: number };

const PREVIEW_EDGE = 1600;

// Carried as text: a file of its own could not be fetched offline.
const WORKER = `
const whole = { x: 0, y: 0, width: 1, height: 1 };

async function redraw({ picture, area = whole, longestEdge = Infinity, type, quality }) {
  const bitmap = await createImageBitmap(picture);
  const [left, top] = [area.x * bitmap.width, area.y * bitmap.height];
  const [across, down] = [area.width * bitmap.width, area.height * bitmap.height];
  const scale = Math.min(1, longestEdge / Math.max(across, down));
  const [width, height] = [across, down].map((edge) => Math.max(1, Math.round(edge * scale)));

  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(bitmap, left, top, across, down, 0, 0, width, height);
  return { blob: await canvas.convertToBlob({ type, quality }), width, height };
}

self.onmessage = async ({ data }) =>
  self.postMessage(await redraw(data).catch(({ message }) => ({ failure: message })));
`;
let workerAddress: string | undefined;

/** Cuts, shrinks and encodes a picture in a worker: the page goes on, whatever the picture's size. */
export function redraw(picture: Blob | ImageBitmap, order: Order) {
  workerAddress ??= URL.createObjectURL(new Blob([WORKER], { type: 'text/javascript' }));
  const worker = new Worker(workerAddress);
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
