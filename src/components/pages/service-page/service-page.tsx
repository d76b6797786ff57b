import { useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { forgetPageSession } from '@/api/page-session';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { getUniqueId } from '@/platform/device';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import { store } from '@/store/store';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { FORGET_SESSION, isServicePage, sessionScript } from './session-script';

interface ServicePageProps extends Pick<
  WebViewProps,
  | 'title'
  | 'injectedScript'
  | 'earlyScript'
  | 'isCovered'
  | 'opensWindows'
  | 'onMessage'
  | 'onHistoryMove'
  | 'onRestart'
> {
  view?: RefObject<WebViewHandle | null>;
  url: string;
  /** Covers the view until its first page has loaded. */
  loadingCover: ReactNode;
  /** Called when one of the service's own URLs is shown, even if a page changed its URL without loading another. */
  onServicePage?: (url: string) => void;
}

/** A web page of the service inside the app, with the person signed in. */
export function ServicePage({ view, url, loadingCover, onServicePage, ...page }: ServicePageProps) {
  const [styles] = useStyles(createStyles);
  const ownView = useRef<WebViewHandle>(null);
  const shownView = view ?? ownView;
  const [hasLoaded, setHasLoaded] = useState(false);

  const shownAddress = useRef<string>(undefined);

  const handlePageLoaded = async (address: string) => {
    shownAddress.current = address;
    const publicToken = await getUniqueId();
    const { userData } = store.getState();
    // During the wait, the view may have left for another page, or the session may have ended.
    if (!isServicePage(shownAddress.current) || !userData.token) return;
    shownView.current?.run(sessionScript(url, userData, publicToken));
  };

  // Runs before the view unmounts: the session must not stay in its storage for whoever signs in next.
  useLayoutEffect(
    () => () => {
      shownView.current?.run(FORGET_SESSION);
      forgetPageSession();
    },
    [shownView],
  );

  return (
    <View style={styles.page}>
      <WebView
        {...page}
        ref={shownView}
        url={url}
        keepsSession
        onLoadingChange={(isLoading) => {
          if (!isLoading) setHasLoaded(true);
        }}
        onPageChange={(shown) => {
          shownAddress.current = shown?.url;
          if (shown && isServicePage(shown.url)) onServicePage?.(shown.url);
        }}
        onPageLoaded={(address) => void handlePageLoaded(address)}
        renderError={(description) => <BrowserErrorPage errorText={description} />}
      />
      {!hasLoaded && <View style={styles.cover}>{loadingCover}</View>}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1 },
    // Opaque, because an empty page is white in the dark theme too.
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.background },
  });
