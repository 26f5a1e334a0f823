import { Asset } from 'expo-asset';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

const overrides = { locateFile: () => Asset.fromModule(wasm).uri };

/** The decoder's WebAssembly comes from our own site instead of a CDN. */
export async function prepareDecoder() {
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides });
}
