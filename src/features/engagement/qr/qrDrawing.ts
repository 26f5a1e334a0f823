import { toQR } from 'toqr';

/** The blank that a scanner needs around the code, in modules. */
const QUIET_MARGIN = 4;

/** A text's QR code as one path, on a square of `side` modules with its margin. */
export function qrDrawing(text: string) {
  const modules = toQR(text);
  const across = Math.sqrt(modules.length);
  const square = (place: number) =>
    `M${(place % across) + QUIET_MARGIN} ${Math.floor(place / across) + QUIET_MARGIN}h1v1h-1z`;
  const path = Array.from(modules, (dark, place) => (dark ? square(place) : '')).join('');
  return { path, side: across + 2 * QUIET_MARGIN };
}
