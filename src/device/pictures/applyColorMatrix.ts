import type { ColorMatrix } from './FilteredPicture.types';

/** Changes pixels of four bytes (red, green, blue, alpha) in place. */
export function applyColorMatrix(pixels: Uint8ClampedArray, matrix: ColorMatrix) {
  const before = pixels.slice();
  for (let output = 0; output < 4; output++) {
    const [red = 0, green = 0, blue = 0, alpha = 0, added = 0] = matrix.slice(output * 5);
    for (let at = 0; at < pixels.length; at += 4) {
      pixels[at + output] =
        red * (before[at] ?? 0) +
        green * (before[at + 1] ?? 0) +
        blue * (before[at + 2] ?? 0) +
        alpha * (before[at + 3] ?? 0) +
        added * 255;
    }
  }
}
