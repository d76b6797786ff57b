/*
 * Shows one web page below a header, with a veil while it loads and a button for its own history.
 * The web view's callbacks set `isLoading` and `canGoBack`, which decide whether the veil and the
 * button are drawn. The header ignores that history and leaves the screen at once, so the two ways
 * back stay separate.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Header } from '@/components/headers/header/header';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface FramedPageProps {
  /**
   * Without it, or if it is empty, an error page takes the place of the web view.
   */
  url?: string;
  title: string;
  /** Lies over the page while it loads. */
  veilColor?: string;
}

/** A web page of the service, below a header that can always close it. */
export function FramedPage({ url, title, veilColor = BASE_COLORS.loaderBackground }: FramedPageProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // Null while no web view is mounted, hence the optional call in the button's handler.
  const page = useRef<WebViewHandle>(null);
  // Starts as false and is set by the web view alone, so the veil doesn't cover the error page
  // that a missing URL leads to.
  const [isLoading, setIsLoading] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header back={translate('buttons').back} onBackPress={() => navigation.goBack()} />
      <ScreenTitle isUnseen>{title}</ScreenTitle>
      <View style={styles.page}>
        {url ? (
          <WebView
            ref={page}
            url={url}
            title={title}
            onLoadingChange={setIsLoading}
            onCanGoBackChange={setCanGoBack}
            renderError={(description) => <BrowserErrorPage errorText={description} />}
          />
        ) : (
          <BrowserErrorPage errorText={translate('alerts').someErrorHappened} />
        )}
        {isLoading && (
          <View style={[styles.veil, { backgroundColor: veilColor }]}>
            <Loader size="large" />
          </View>
        )}
        {canGoBack && (
          <PressableOpacity
            aria-label={translate('controls').previousPage}
            onPress={() => page.current?.goBack()}
            style={styles.back}
          >
            <Icon name="chevron-left" size={28} color={accentColor} />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The veil and the button are placed within `page`, so they leave the header free. The button is
 * rendered after the veil and therefore stays visible and pressable above it during loading.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: { flex: 1 },
    veil: { position: 'absolute', inset: 0 },
    back: {
      position: 'absolute',
      top: 15,
      left: 12,
      padding: 10,
      borderRadius: 4,
      backgroundColor: colors.whiteText,
      boxShadow: '0 1px 2px rgba(0, 0, 0, 0.18)',
    },
  });
