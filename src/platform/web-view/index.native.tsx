import { useImperativeHandle, useRef, useState, type ComponentProps } from 'react';
import { Platform } from 'react-native';
import { WebView as PlatformWebView, type WebViewMessageEvent } from 'react-native-webview';

import type { WebViewProps } from './index';
import { getOrigin, isWebAddress, UNSUPPORTED_ADDRESS } from './web-address';

export type { WebViewHandle, WebViewProps } from './index';
export { getOrigin, isWebAddress } from './web-address';

/** The service's pages know the app by this name, and their sign-in by these cookies. */
const SESSION_SETTINGS = {
  domStorageEnabled: true,
  cacheEnabled: true,
  sharedCookiesEnabled: true,
  thirdPartyCookiesEnabled: true,
  userAgent: 'com.orvoart.app',
} satisfies ComponentProps<typeof PlatformWebView>;

export function WebView({
  ref,
  url,
  title,
  injectedScript,
  earlyScript,
  keepsSession = false,
  onMessage,
  onPageLoaded,
  mayFollow,
  onPageChange,
  onLoadingChange,
  onCanGoBackChange,
  onHistoryMove,
  onScroll,
  renderError,
}: WebViewProps) {
  const view = useRef<PlatformWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    run: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
  }));

  // Phones end the process of a page when they are short of memory, most of all in the background, and leave it blank.
  const [process, setProcess] = useState(0);
  const renew = () => setProcess(process + 1);

  if (!isWebAddress(url)) return renderError(UNSUPPORTED_ADDRESS);

  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) =>
    onMessage?.(nativeEvent.data, getOrigin(nativeEvent.url));

  return (
    <PlatformWebView
      key={process}
      ref={view}
      onContentProcessDidTerminate={renew}
      onRenderProcessGone={renew}
      source={{ uri: url }}
      aria-label={title}
      incognito={!keepsSession}
      {...(keepsSession && SESSION_SETTINGS)}
      javaScriptEnabled
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={false}
      // The list of allowed schemes would hand all others to the system; here they lead nowhere.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (!isWebAddress(request.url)) return request.url.startsWith('about:');
        // Android asks for the page itself only, and doesn't say so.
        return request.isTopFrame === false || !mayFollow || mayFollow(request.url);
      }}
      injectedJavaScriptBeforeContentLoaded={`${earlyScript ?? ''}\ntrue;`}
      injectedJavaScript={`${injectedScript ?? ''}\ntrue;`}
      onMessage={handleMessage}
      onLoadStart={({ nativeEvent }) => {
        if (nativeEvent.loading) onLoadingChange?.(true);
      }}
      onLoadEnd={({ nativeEvent }) => {
        onLoadingChange?.(false);
        // An error ends a load as well.
        if (!('code' in nativeEvent)) onPageLoaded?.(nativeEvent.url);
      }}
      onNavigationStateChange={({ canGoBack, navigationType, url: address, title: pageTitle }) => {
        onCanGoBackChange?.(canGoBack);
        onPageChange?.({ url: address, title: pageTitle });
        if (navigationType === 'backforward') onHistoryMove?.(canGoBack);
      }}
      onScroll={Platform.OS === 'android' ? onScroll : undefined}
      renderError={(_domain, _code, description) => renderError(description)}
    />
  );
}
