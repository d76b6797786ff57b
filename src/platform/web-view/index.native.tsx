import { useEffect, useImperativeHandle, useRef, useState, type ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView as PlatformWebView, type WebViewMessageEvent } from 'react-native-webview';

import { openUrl } from '../links';
import { OPENS_ANOTHER_APP } from '../links/other-apps';
import { useControlsTheme } from '../root-view';
import type { WebViewProps } from './index';
import { themeScript } from './theme-script';
import { getOrigin, isWebAddress, UNSUPPORTED_ADDRESS } from './web-address';

export type { WebViewHandle, WebViewProps } from './index';
export { getOrigin, isWebAddress } from './web-address';

/** The service's pages recognise the app by this user agent, and its session by the cookies. */
const SESSION_SETTINGS = {
  domStorageEnabled: true,
  cacheEnabled: true,
  sharedCookiesEnabled: true,
  thirdPartyCookiesEnabled: true,
  userAgent: 'com.orvoart.app',
} satisfies ComponentProps<typeof PlatformWebView>;

/** WebKit's error for a film that is no page: it plays in the view. */
const PLAYS_FILM = 204;

export function WebView({
  ref,
  url,
  title,
  injectedScript,
  earlyScript,
  keepsSession = false,
  opensWindows,
  onMessage,
  onPageLoaded,
  mayFollow,
  onPageChange,
  onLoadingChange,
  onCanGoBackChange,
  onHistoryMove,
  onScroll,
  onRestart,
  renderError,
}: WebViewProps) {
  const view = useRef<PlatformWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    run: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
  }));

  // Phones kill a page's process when memory is low, mostly in the background, and leave the view blank. A new key
  // reloads it.
  const [process, setProcess] = useState(0);
  const renew = () => {
    setProcess(process + 1);
    onRestart?.();
  };

  const theme = useControlsTheme();
  // For the page that is already open: the injected scripts below only run when one loads.
  useEffect(() => view.current?.injectJavaScript(`${themeScript(theme)}\ntrue;`), [theme]);

  if (!isWebAddress(url)) return renderError(UNSUPPORTED_ADDRESS);

  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) =>
    onMessage?.(nativeEvent.data, getOrigin(nativeEvent.url));

  return (
    <PlatformWebView<object>
      key={process}
      ref={view}
      onContentProcessDidTerminate={renew}
      onRenderProcessGone={renew}
      source={{ uri: url }}
      aria-label={title}
      incognito={!keepsSession}
      {...(keepsSession && SESSION_SETTINGS)}
      javaScriptEnabled
      javaScriptCanOpenWindowsAutomatically={opensWindows}
      setSupportMultipleWindows={opensWindows}
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={false}
      // It would set the colour from when the page was opened, whenever an alert or a keyboard comes and goes.
      autoManageStatusBarEnabled={false}
      // Requests outside this list would open in other apps; `onShouldStartLoadWithRequest` blocks them instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (!isWebAddress(request.url)) {
          // Without an app for it nothing happens, as in browsers.
          if (OPENS_ANOTHER_APP.test(request.url)) openUrl(request.url).catch(() => undefined);
          return request.url.startsWith('about:');
        }
        // Android calls this for the top frame only, and leaves `isTopFrame` undefined.
        return request.isTopFrame === false || !mayFollow || mayFollow(request.url);
      }}
      injectedJavaScriptBeforeContentLoaded={`${themeScript(theme)}\n${earlyScript ?? ''}\ntrue;`}
      injectedJavaScript={`${themeScript(theme)}\n${injectedScript ?? ''}\ntrue;`}
      onMessage={handleMessage}
      onLoadStart={({ nativeEvent }) => {
        if (nativeEvent.loading) onLoadingChange?.(true);
      }}
      onLoadEnd={({ nativeEvent }) => {
        onLoadingChange?.(false);
        // Also called after an error, which has a `code`.
        if (!('code' in nativeEvent)) onPageLoaded?.(nativeEvent.url);
      }}
      onNavigationStateChange={({ canGoBack, navigationType, url: address, title: pageTitle }) => {
        onCanGoBackChange?.(canGoBack);
        onPageChange?.({ url: address, title: pageTitle });
        if (navigationType === 'backforward') onHistoryMove?.(canGoBack);
      }}
      onScroll={Platform.OS === 'android' ? onScroll : undefined}
      renderError={(_domain, code, description) =>
        // The page stays below the error and would take half of the room.
        code === PLAYS_FILM ? <></> : <View style={StyleSheet.absoluteFill}>{renderError(description)}</View>
      }
    />
  );
}
