import { useEffect, useImperativeHandle, useRef } from 'react';
import { readBlob } from '@/device/data/files.web';
import { appLogger } from '@/device/log';
import { applyColorMatrix } from './applyColorMatrix';
import type { ColorMatrix, FilteredPictureProps } from './FilteredPicture.types';
import { previewOf } from './redraw.web';

/** A strip of filters shows one picture many times: it is decoded once. */
let last: { uri: string; bitmap: Promise<ImageBitmap> } | undefined;

function decode(uri: string) {
  if (last?.uri !== uri) {
    last = {
      uri,
      bitmap: readBlob(uri)
        .then(previewOf)
        .then(({ blob }) => createImageBitmap(blob)),
    };
  }
  return last.bitmap;
}

function draw(canvas: HTMLCanvasElement, bitmap: ImageBitmap, matrix: ColorMatrix, size: number) {
  const edge = Math.round(size * devicePixelRatio);
  const context = Object.assign(canvas, { width: edge, height: edge }).getContext('2d', {
    willReadFrequently: true,
  });
  if (!context) throw new Error('The canvas cannot be drawn on.');

  const side = Math.min(bitmap.width, bitmap.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(
    bitmap,
    (bitmap.width - side) / 2,
    (bitmap.height - side) / 2,
    side,
    side,
    0,
    0,
    edge,
    edge,
  );
  const image = context.getImageData(0, 0, edge, edge);
  applyColorMatrix(image.data, matrix);
  context.putImageData(image, 0, 0);
  return canvas;
}

export function FilteredPicture({ uri, matrix, size, ref }: FilteredPictureProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const drawing = useRef<Promise<HTMLCanvasElement | null | void>>(null);

  useEffect(() => {
    let wanted = true;
    drawing.current = decode(uri)
      .then((bitmap) => (wanted && canvas.current ? draw(canvas.current, bitmap, matrix, size) : null))
      .catch((error) => appLogger.error('Could not draw a picture', error));
    return () => void (wanted = false);
  }, [uri, matrix, size]);

  useImperativeHandle(ref, () => ({
    async take() {
      const drawn = await drawing.current;
      const png = drawn && (await new Promise<Blob | null>((resolve) => drawn.toBlob(resolve, 'image/png')));
      return png ? URL.createObjectURL(png) : undefined;
    },
  }));

  return <canvas ref={canvas} style={{ width: size, height: size }} />;
}
