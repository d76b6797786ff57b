/*
 * Shows a web page inside the app and carries out the few requests that the page may send. The web
 * view reports loading and history into state, which drives the loading cover, the back label and
 * what going back does. Messages from the injected script go through `readPageMessage` first, and
 * only what it recognises has an effect. There are two layouts: one with a header, and one for
 * wallets with a floating back button.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showNotSupportedAlert } from '@/alerts/alert-presets';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Header } from '@/components/headers/header/header';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { FACEBOOK_HOST } from '@/environment/settings';
import { onLink, openUrl } from '@/platform/links';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { BRIDGE_SCRIPT, readPageMessage } from './page-bridge';

/**
 * Must match the received link exactly; the same address with a query added would not reload the
 * page.
 */
const REFRESH_LINK = 'orvoart://refreshInnerBrowser';

export function InnerBrowser() {
  const [styles, accentColor] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const { url, from, headerTitle, isWallets = false } = useParams('InnerBrowser');
  const page = useRef<WebViewHandle>(null);
  // Both values come from the web view's callbacks; nothing else here sets them.
  const [isLoading, setIsLoading] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);

  // The result of `onLink` becomes the effect's cleanup. The handler looks up `page.current` when
  // a link arrives, so subscribing once per mount is enough.
  useEffect(
    () =>
      onLink((link) => {
        if (link === REFRESH_LINK) page.current?.reload();
      }),
    [],
  );

  const goBack = () => {
    // Facebook's pages redirect forward again, so this leaves the browser.
    const isFacebook = url.split('/')[2] === FACEBOOK_HOST;
    if (canGoBack && !isFacebook && page.current) page.current.goBack();
    else navigation.goBack();
  };

  // An unrecognised message gives undefined, which matches neither branch.
  const handleMessage = (text: string, origin = '') => {
    const request = readPageMessage(text, origin);
    if (request?.action === 'openInBrowser') openUrl(request.url).catch(showNotSupportedAlert);
    if (request?.action === 'openImportNFT') {
      // The browser closes before the upload screen opens, so that the upload doesn't end up on
      // top of it.
      navigation.goBack();
      const { cryptoAddress } = request;
      NavigationService.navigate('AWUploadWebView', {
        fromWalletConnect: true,
        ...(cryptoAddress && { cryptoAddress }),
      });
    }
  };

  const back = translate('buttons').back;
  // `from` serves as the label only while the page has no history and the wallets layout is off;
  // without it, the general word is used.
  const backLabel = canGoBack || isWallets ? back : (from ?? back);
  // The wallets layout has no header, so the screen itself keeps clear of the top inset.
  return (
    <View style={[styles.screen, { paddingTop: isWallets ? insets.top : 0, paddingBottom: insets.bottom }]}>
      {!isWallets && <Header back={backLabel} title={headerTitle} onBackPress={goBack} />}
      {(isWallets || !headerTitle) && <ScreenTitle isUnseen>{translate('controls').webPage}</ScreenTitle>}
      <View style={styles.page}>
        <WebView
          ref={page}
          url={url}
          title={headerTitle ?? translate('controls').webPage}
          injectedScript={BRIDGE_SCRIPT}
          onMessage={handleMessage}
          onLoadingChange={setIsLoading}
          onCanGoBackChange={setCanGoBack}
          renderError={(description) => <BrowserErrorPage errorText={description} />}
        />
        {isLoading && (
          <View style={styles.loading}>
            <Loader />
          </View>
        )}
      </View>
      {isWallets && (
        <PressableOpacity
          aria-label={backLabel}
          onPress={goBack}
          hitSlop={10}
          style={[styles.floatingBack, { top: insets.top + 18 }]}
        >
          <Icon name="chevron-left" size={26} color={accentColor} />
          <Text style={styles.floatingBackText}>{backLabel}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * `loading` covers only the page's own view. The header lies outside it and the floating button is
 * drawn later, so a person can still go back while a page loads.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: { flex: 1 },
    loading: { position: 'absolute', inset: 0, backgroundColor: colors.loaderBackground },
    floatingBack: { position: 'absolute', left: 14, flexDirection: 'row', alignItems: 'center' },
    floatingBackText: { fontFamily: FONTS.medium, fontSize: 14, color: colors.accentColor },
  });
