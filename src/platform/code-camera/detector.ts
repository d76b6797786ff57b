import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

/** Browsers without a reader of codes get one with the app; by itself it would come from a public host. */
export function prepareDetector() {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an asset, which only `require` gives
  const { uri } = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { locateFile: () => uri } });
}
