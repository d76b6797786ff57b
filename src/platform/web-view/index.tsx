/** A web page inside the app, without the cookies and the storage of other pages. */
import { useEffect, useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';

import { getOrigin, isWebAddress, UNSUPPORTED_ADDRESS } from './web-address';

export { getOrigin, isWebAddress } from './web-address';

export interface WebViewHandle {
  /** One page back in the history of the view. */
  goBack: () => void;
  reload: () => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Only http(s) pages load. */
  url: string;
  /** For people who can't see the page. */
  title: string;
  /** Runs in every page once it has loaded; a browser lets us into pages of the app's own host only. */
  injectedScript?: string;
  /** What the opened page sends. Pages that it leads to, on other hosts, aren't heard. */
  onMessage?: (text: string) => void;
  onLoadingChange?: (isLoading: boolean) => void;
  onCanGoBackChange?: (canGoBack: boolean) => void;
  /** Android only: elsewhere a page's scrolling doesn't get in the way of the views around it. */
  onScroll?: () => void;
  renderError: (description: string) => ReactElement;
}

/** Pages speak to the app through the same object as on a phone. */
const MESSAGE_CHANNEL =
  'window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };';

function runInPage(frame: HTMLIFrameElement, script: string) {
  // Null for pages of other hosts.
  const page = frame.contentDocument;
  if (!page) return;
  const element = page.createElement('script');
  element.textContent = `${MESSAGE_CHANNEL}\n${script}`;
  page.documentElement.append(element);
  element.remove();
}

// Pages may do what pages do, except take the place of the app.
const PERMISSIONS = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-modals',
  'allow-downloads',
].join(' ');

const FRAME_STYLE = { flex: 1, width: '100%', border: 0, backgroundColor: 'white' };

export function WebView({
  ref,
  url,
  title,
  injectedScript,
  onMessage,
  onLoadingChange,
  onCanGoBackChange,
  renderError,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // A browser tells when a page has loaded, not how long its history is: we count.
  const history = useRef({ pagesBehind: -1, nextStep: 1 });

  const startLoading = (step: number) => {
    history.current.nextStep = step;
    onLoadingChange?.(true);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => {
      startLoading(-1);
      // The frame's pages are the latest entries of the whole window's history.
      window.history.back();
    },
    reload: () => {
      if (!frame.current) return;
      startLoading(0);
      if (frame.current.contentDocument) frame.current.contentWindow?.location.reload();
      else frame.current.src = url;
    },
  }));

  useEffect(() => {
    const listen = ({ source, origin, data }: MessageEvent) => {
      const isFromPage = source === frame.current?.contentWindow && origin === getOrigin(url);
      if (isFromPage && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [url, onMessage]);

  useEffect(() => {
    history.current = { pagesBehind: -1, nextStep: 1 };
    if (isWebAddress(url)) onLoadingChange?.(true);
    // Only another address starts another page.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [url]);

  if (!isWebAddress(url)) return renderError(UNSUPPORTED_ADDRESS);

  const handleLoad = () => {
    const { pagesBehind, nextStep } = history.current;
    history.current = { pagesBehind: Math.max(0, pagesBehind + nextStep), nextStep: 1 };
    if (frame.current) runInPage(frame.current, injectedScript ?? '');
    onCanGoBackChange?.(history.current.pagesBehind > 0);
    onLoadingChange?.(false);
  };

  return (
    <iframe
      ref={frame}
      src={url}
      title={title}
      sandbox={PERMISSIONS}
      style={FRAME_STYLE}
      onLoad={handleLoad}
      {...{ credentialless: '' }}
    />
  );
}
