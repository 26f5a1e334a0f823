import { decode, isBlurhashValid } from 'blurhash';

// The browser's own smoothing does the rest.
const SIDE = 12;
const HEADER_LENGTH = 54;
const known = new Map<string, string | undefined>();

/** An uncompressed bitmap, which needs no canvas: the header, then rows of blue, green and red, top row first. */
function bitmapOf(pixels: Uint8ClampedArray) {
  const bytes = new Uint8Array(HEADER_LENGTH + SIDE * SIDE * 3);
  const header = new DataView(bytes.buffer);
  header.setUint16(0, 0x424d); // "BM"
  header.setUint32(2, bytes.length, true);
  header.setUint32(10, HEADER_LENGTH, true);
  header.setUint32(14, 40, true); // the header's kind
  header.setInt32(18, SIDE, true);
  header.setInt32(22, -SIDE, true);
  header.setUint16(26, 1, true); // planes
  header.setUint16(28, 24, true); // bits a pixel
  for (let pixel = 0; pixel < SIDE * SIDE; pixel++) {
    bytes.set(pixels.slice(pixel * 4, pixel * 4 + 3).reverse(), HEADER_LENGTH + pixel * 3);
  }
  return `data:image/bmp;base64,${btoa(String.fromCharCode(...bytes))}`;
}

/** A blurhash as an address that a browser can show at once; none for a broken one. */
export function blurhashAddress(blurhash: string) {
  if (!known.has(blurhash)) {
    known.set(
      blurhash,
      isBlurhashValid(blurhash).result ? bitmapOf(decode(blurhash, SIDE, SIDE)) : undefined,
    );
  }
  return known.get(blurhash);
}
