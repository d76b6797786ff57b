/** Lets the upload page call the app: functions on its window, each of which sends a message. */
import { isServicePage } from '@/components/pages/service-page/session-script';
import { getURL } from '@/environment/environment';
import { PUBLIC_SITE_ORIGIN } from '@/environment/settings';
import { isWebAddress } from '@/platform/web-view';

import type { UploadEvent } from './upload-rows';

/** Called from the page's own upload code, so a missing field must not throw. */
export const PAGE_FUNCTIONS = `
  (() => {
    const send = (action, payload) =>
      window.ReactNativeWebView.postMessage(JSON.stringify({ action, payload }));
    const started = ({ upload } = {}) => ({
      uploadID: upload?.id,
      artworkName: upload?.extraParams?.artwork?.original_work_filename,
      uploadingArtworkID: upload?.extraParams?.artworkId,
    });
    Object.assign(window, {
      openInBrowser: (address) => send('openInBrowser', address),
      closeWebview: () => send('closeWebview'),
      updateUploadStart: (event) => send('updateUploadStart', started(event)),
      updateUploadProgress: (event) =>
        send('updateUploadProgress', { uploadID: event?.upload?.id, progress: event?.value }),
      updateUploadSuccess: (event) => send('updateUploadSuccess', { uploadID: event?.upload?.id }),
      updateUploadError: () => send('updateUploadError'),
      updateUploadAborted: () => send('updateUploadAborted'),
      filestackUploadError: () => send('filestackUploadError'),
      filestackUploadFinished: (event) => send('filestackUploadFinished', { artworkID: event?.artworkId }),
      filestackUploadsFinished: () => send('filestackUploadsFinished'),
      uploadsFinished: () => send('uploadsFinished'),
    });
  })();
`;

/** Android shows one window only, so the app opens a second view over the page. */
export const OPEN_OVER_PAGE = `
  window.open = (address) => {
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'open', payload: String(address) }));
    return window;
  };
`;

/** iOS replaces the page with the new window, so closing it must go back. */
export const CLOSE_LEADS_BACK = `
  window.close = () => window.ReactNativeWebView.postMessage('{"action":"windowClose"}');
`;

/** Reports a page in the second view that does nothing but close itself. */
export const TELL_OF_CLOSING = `
  if (document.querySelector('script')?.textContent.trim().startsWith('window.close()')) {
    window.ReactNativeWebView.postMessage('{"action":"windowClose"}');
  }
`;

export type PageMessage =
  | { action: 'upload'; event: UploadEvent }
  | { action: 'showList' }
  | { action: 'openOverPage' | 'openSite' | 'openInBrowser'; url: string }
  | { action: 'windowClose' };

interface RawMessage {
  action?: unknown;
  payload?: unknown;
}

function parse(text: string): RawMessage {
  try {
    return (JSON.parse(text) as RawMessage | null) ?? {};
  } catch {
    return {};
  }
}

const SITE_PATH = '/site/';

function readAddress(action: 'open' | 'openInBrowser', payload: unknown): PageMessage | undefined {
  if (typeof payload !== 'string') return undefined;
  if (action === 'open' && payload.startsWith(SITE_PATH)) {
    return { action: 'openSite', url: PUBLIC_SITE_ORIGIN + payload };
  }
  const url = payload.startsWith('/') ? getURL() + payload : payload;
  if (!isWebAddress(url)) return undefined;
  return { action: action === 'open' ? 'openOverPage' : action, url };
}

/** Any page may ask to be closed; all other messages are only accepted from the service's own pages. */
export function readUploadMessage(text: string, origin: string | undefined): PageMessage | undefined {
  const { action, payload } = parse(text);
  if (action === 'windowClose') return { action };
  if (!isServicePage(origin)) return undefined;
  const upload = (event: UploadEvent) => ({ action: 'upload', event }) as const;
  const { uploadID, progress, artworkName, uploadingArtworkID } = Object(payload);
  switch (action) {
    case 'open':
    case 'openInBrowser':
      return readAddress(action, payload);
    case 'updateUploadStart':
      return upload({
        type: 'started',
        row: { uploadID, artworkName: artworkName ?? '', uploadingArtworkID },
      });
    case 'updateUploadProgress':
      return upload({ type: 'progressed', uploadID, progress: Number(progress) || 0 });
    case 'updateUploadSuccess':
      return upload({ type: 'succeeded', uploadID });
    case 'updateUploadError':
    case 'updateUploadAborted':
    case 'filestackUploadError':
      return upload({ type: 'broke' });
    case 'filestackUploadsFinished':
      return { action: 'showList' };
    default:
      return undefined;
  }
}
