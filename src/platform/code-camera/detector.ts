import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

/**
 * For browsers without a built-in QR reader. The library would load its WebAssembly file from a public CDN; this one
 * ships with the app.
 */
export function prepareDetector() {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an asset, which only `require` gives
  const { uri } = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { locateFile: () => uri } });
}
