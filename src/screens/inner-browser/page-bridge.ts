/** How a web page speaks to the app: functions on its window, each of which sends a message. */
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

/** What the page at `pageUrl` may ask of the app; nothing for all else, such as the news of a wallet. */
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
  // Only the service itself may send people to an import with a wallet of its choosing.
  if (message?.action === 'openImportNFT' && getOrigin(pageUrl) === getOrigin(getURL())) {
    return { action: 'openImportNFT', ...(payload && { cryptoAddress: payload }) };
  }
  return undefined;
}
