import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { isServicePage, sessionScript } from './session-script';

interface ServicePageProps extends Pick<
  WebViewProps,
  'title' | 'injectedScript' | 'earlyScript' | 'onMessage' | 'onHistoryMove'
> {
  view?: RefObject<WebViewHandle | null>;
  url: string;
  /** Covers the view until its first page has loaded. */
  loadingCover: ReactNode;
  /** One of the service's own addresses shows, also one that a page gave itself without loading another. */
  onServicePage?: (url: string) => void;
}

/** A web page of the service inside the app, which knows who is signed in here. */
export function ServicePage({ view, url, loadingCover, onServicePage, ...page }: ServicePageProps) {
  const [styles] = useStyles(createStyles);
  const ownView = useRef<WebViewHandle>(null);
  const shownView = view ?? ownView;
  const [hasLoaded, setHasLoaded] = useState(false);

  const handlePageLoaded = async (address: string) => {
    if (!isServicePage(address)) return;
    const script = await sessionScript(url);
    shownView.current?.run(script);
  };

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
        onPageChange={(shown) => isServicePage(shown?.url) && onServicePage?.(shown!.url)}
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
    // Opaque: an empty page is white, also in the dark theme.
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.background },
  });
