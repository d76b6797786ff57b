/*
 * Checks which messages from a web page become requests to the app, depending on their action,
 * payload and the address of the page that sent them.
 */
import { getURL } from '@/environment/environment';

import { readPageMessage } from './page-bridge';

const OWN_PAGE = `${getURL()}/wallets`;
const OTHER_PAGE = 'https://gallery.example/wallets';

const read = (action: string, payload: unknown, page = OWN_PAGE) =>
  readPageMessage(JSON.stringify({ action, payload }), page);

test('a page can have web addresses opened, and nothing else', () => {
  const url = 'https://gallery.example/';
  expect(read('openInBrowser', url, OTHER_PAGE)).toEqual({ action: 'openInBrowser', url });
  for (const payload of ['tel:123', 'javascript:alert(1)', 'orvoart://x', { url }, null]) {
    expect(read('openInBrowser', payload)).toBeUndefined();
  }
});

test("only the service's own page starts an import", () => {
  expect(read('openImportNFT', '0xabc')).toEqual({ action: 'openImportNFT', cryptoAddress: '0xabc' });
  expect(read('openImportNFT', '')).toEqual({ action: 'openImportNFT' });
  expect(read('openImportNFT', '0xabc', OTHER_PAGE)).toBeUndefined();
  // An address that merely begins with the service's own must not pass for it, hence the
  // comparison of whole origins.
  expect(read('openImportNFT', '0xabc', `${getURL()}.evil.example/`)).toBeUndefined();
});

test('anything else is ignored', () => {
  expect(read('connectWallet', undefined)).toBeUndefined();
  // "null" and "[]" are valid JSON, so they get past the parser and must be turned down by the
  // checks after it.
  expect(['', 'null', '[]', '{'].map((text) => readPageMessage(text, OWN_PAGE))).toEqual(
    Array(4).fill(undefined),
  );
});
