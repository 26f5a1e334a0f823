import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const SIDE = 480;
const DOT = 8;

/** Writes a film of a QR code, and gives the flag that shows it to Chromium's camera. */
export async function codeFilmFlag(text: string) {
  const wasm = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  const { data, width } = (await writeBarcode(text, { format: 'QRCode' })).symbol;

  const margin = (SIDE - width * DOT) / 2;
  const dotAt = (pixel: number) => Math.floor((pixel - margin) / DOT);
  const light = Uint8Array.from({ length: SIDE * SIDE }, (_, pixel) => {
    const [x, y] = [dotAt(pixel % SIDE), dotAt(Math.floor(pixel / SIDE))];
    return x < 0 || x >= width ? 255 : (data[y * width + x] ?? 255);
  });
  const head = Buffer.from(`YUV4MPEG2 W${SIDE} H${SIDE} F15:1 Ip A1:1 C420jpeg\nFRAME\n`);
  const colourless = Buffer.alloc((SIDE * SIDE) / 2, 128);

  const folder = join(__dirname, '../../dist/films');
  const film = join(folder, `${encodeURIComponent(text)}.y4m`);
  mkdirSync(folder, { recursive: true });
  writeFileSync(film, Buffer.concat([head, light, colourless]));
  return `--use-file-for-fake-video-capture=${film}`;
}
