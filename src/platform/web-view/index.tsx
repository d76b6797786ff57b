/** A web page inside the app, without the cookies and the storage of other pages. */
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';

import { useControlsTheme } from '../root-view';
import { leaveFrameEntries } from '../way-back/history-reserve';
import { themeScript } from './theme-script';
import { isWebAddress, UNSUPPORTED_ADDRESS, UNREACHABLE_PAGE } from './web-address';

export { getOrigin, isWebAddress } from './web-address';

export interface WebViewHandle {
  /** One page back in the history of the view. */
  goBack: () => void;
  reload: () => void;
  /** Runs a script in the current page; in browsers only if it is on the app's own host. */
  run: (script: string) => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Only http(s) pages load. */
  url: string;
  /** The label for screen readers. */
  title: string;
  /** Runs in every page once it has loaded, like `run`: never put a secret into it. */
  injectedScript?: string;
  /** Runs in every page before its own scripts. Phones only: browsers open the page's popups as real windows. */
  earlyScript?: string;
  /** Keeps cookies and storage between visits, for pages with a session. Includes the phone's own cookies. */
  keepsSession?: boolean;
  /** Browsers only: another page lies above the view, and their back button is meant for that one. */
  isCovered?: boolean;
  /**
   * Phones only. True: pages open windows even without a tap; false: what would open in a window replaces the page. By
   * default, windows need a tap, and on Android they leave the app.
   */
  opensWindows?: boolean;
  /** Called for messages of any page in the view, with that page's origin. */
  onMessage?: (text: string, origin: string | undefined) => void;
  /** A page has loaded. In browsers called for pages on the app's own host only. */
  onPageLoaded?: (url: string) => void;
  /**
   * Whether the view may follow a link. Not called for embedded frames; in browsers only for links on pages of the
   * app's own host.
   */
  mayFollow?: (url: string) => boolean;
  /** The current page; undefined if the browser doesn't reveal it. */
  onPageChange?: (page: { url: string; title: string } | undefined) => void;
  onLoadingChange?: (isLoading: boolean) => void;
  onCanGoBackChange?: (canGoBack: boolean) => void;
  /** iOS only: the view has gone back or forward in its history. */
  onHistoryMove?: (canGoBack: boolean) => void;
  /** Android only, where scrolling the page conflicts with the views around it. */
  onScroll?: () => void;
  /** Phones only: the system has ended the page, mostly in the background, and `url` loads again. */
  onRestart?: () => void;
  renderError: (description: string) => ReactElement;
}

/** Gives pages the same object for messages as on phones. */
const MESSAGE_CHANNEL =
  'window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };';

function runInPage(frame: HTMLIFrameElement, script: string) {
  const page = frame.contentDocument;
  // Pages of other hosts have no document here, and one that is just arriving has no element yet.
  const root = page?.documentElement;
  if (!root) return;
  const element = page.createElement('script');
  element.textContent = `${MESSAGE_CHANNEL}\n${script}`;
  root.append(element);
  element.remove();
}

/** An iframe's navigation can't be cancelled, so clicks on links are. */
function askBeforeFollowing(page: Document, mayFollow: (url: string) => boolean) {
  page.addEventListener('click', (event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (link && !mayFollow(link.href)) event.preventDefault();
  });
}

// Everything except navigating the top window, which would replace the app.
const PERMISSIONS = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-modals',
  'allow-downloads',
].join(' ');

// Without a background: browsers put white below pages that know no dark theme.
const FRAME_STYLE = { flex: 1, width: '100%', border: 0 };

/** Browsers keep no more entries in a window's history. */
const FULL_HISTORY = 50;

export function WebView({
  ref,
  url,
  title,
  injectedScript,
  onMessage,
  onPageLoaded,
  mayFollow,
  isCovered = false,
  onPageChange,
  onLoadingChange,
  onCanGoBackChange,
  renderError,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Browsers report an iframe's loads but not the length of its history, so it is counted here.
  const history = useRef({ pagesBehind: -1, nextStep: 1 });
  /** The window's history is longer than this once people have followed a link. */
  const entries = useRef(0);
  const [loadsBelow, setLoadsBelow] = useState(0);
  const [unreachable, setUnreachable] = useState<string>();

  const startLoading = (step: number) => {
    history.current.nextStep = step;
    onLoadingChange?.(true);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => {
      startLoading(-1);
      // The page that is left stays in the history, ahead.
      entries.current = window.history.length;
      // The iframe's pages are the latest entries in the window's history.
      window.history.back();
    },
    reload: () => {
      if (!frame.current) return;
      startLoading(0);
      if (frame.current.contentDocument) frame.current.contentWindow?.location.reload();
      else frame.current.src = url;
    },
    run: (script) => {
      if (frame.current) runInPage(frame.current, script);
    },
  }));

  useEffect(() => {
    const listen = ({ source, origin, data }: MessageEvent) => {
      const isFromPage = source === frame.current?.contentWindow;
      if (isFromPage && typeof data === 'string') onMessage?.(data, origin);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  const begin = useEffectEvent(() => {
    history.current = { pagesBehind: -1, nextStep: 1 };
    if (isWebAddress(url)) onLoadingChange?.(true);
  });
  useEffect(() => begin(), [url]);

  useEffect(() => {
    const { length, state } = window.history as { length: number; state: unknown };
    entries.current = length;
    return () => {
      // Loads alone don't tell: pages that are handed a session load twice, in one entry. They count where the history
      // can't grow, because it is full or because a link took the place of a page that people had come back from.
      const canGrow = window.history.length < FULL_HISTORY && entries.current === length;
      const hasGoneOn =
        window.history.length > entries.current || (!canGrow && history.current.pagesBehind > 0);
      // After the browser's back button, the iframe's entries lie ahead.
      if (hasGoneOn && window.history.state === state) leaveFrameEntries();
    };
    // Below another page, the back button would first go back in here, unseen: people could pay once more.
  }, [isCovered, loadsBelow]);

  const theme = useControlsTheme();
  useEffect(() => {
    if (frame.current) runInPage(frame.current, themeScript(theme));
  }, [theme]);

  if (!isWebAddress(url)) return renderError(UNSUPPORTED_ADDRESS);
  if (unreachable === url) return renderError(UNREACHABLE_PAGE);

  const handleLoad = () => {
    const { pagesBehind, nextStep } = history.current;
    // A page on the app's own host is accessible; if it isn't, this is the browser's error page.
    const isOwnPage = new URL(url, window.location.href).origin === window.location.origin;
    if (pagesBehind < 0 && isOwnPage && !frame.current?.contentDocument) setUnreachable(url);
    history.current = { pagesBehind: Math.max(0, pagesBehind + nextStep), nextStep: 1 };
    if (frame.current) runInPage(frame.current, `${themeScript(theme)}\n${injectedScript ?? ''}`);
    onCanGoBackChange?.(history.current.pagesBehind > 0);
    onLoadingChange?.(false);
    if (isCovered) setLoadsBelow((count) => count + 1);
    const page = frame.current?.contentDocument;
    if (page && mayFollow) askBeforeFollowing(page, mayFollow);
    const isFirst = history.current.pagesBehind === 0;
    const address = page?.location.href ?? (isFirst ? url : undefined);
    onPageChange?.(address ? { url: address, title: page?.title ?? '' } : undefined);
    if (page) onPageLoaded?.(page.location.href);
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
