/** Lets a web page call the app: functions on its window, each of which sends a message. */
import { getURL } from '@/environment/environment';
import { getOrigin, isWebAddress } from '@/platform/web-view';

export const BRIDGE_SCRIPT = `
  for (const action of ['openInBrowser', 'openImportNFT', 'connectWallet', 'connectWalletSuccessfully']) {
    window[action] = (payload) =>
      window.ReactNativeWebView.postMessage(JSON.stringify({ action, payload }));
  }
`;

export type PageRequest =
  { action: 'openInBrowser'; url: string } | { action: 'openImportNFT'; cryptoAddress?: string };

/** What the page at `pageUrl` asks of the app; undefined for all other messages, such as wallet events. */
export function readPageMessage(text: string, pageUrl: string): PageRequest | undefined {
  let message: { action?: unknown; payload?: unknown } | null;
  try {
    message = JSON.parse(text);
  } catch {
    return undefined;
  }
  const payload = typeof message?.payload === 'string' ? message.payload : '';
  if (message?.action === 'openInBrowser' && isWebAddress(payload)) {
    return { action: 'openInBrowser', url: payload };
  }
  // Only the service's own pages may start an import with a given wallet.
  if (message?.action === 'openImportNFT' && getOrigin(pageUrl) === getOrigin(getURL())) {
    return { action: 'openImportNFT', ...(payload && { cryptoAddress: payload }) };
  }
  return undefined;
}
