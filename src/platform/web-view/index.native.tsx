import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as PlatformWebView, type WebViewMessageEvent } from 'react-native-webview';

import type { WebViewProps } from './index';
import { getOrigin, isWebAddress, UNSUPPORTED_ADDRESS } from './web-address';

export type { WebViewHandle, WebViewProps } from './index';
export { getOrigin, isWebAddress } from './web-address';

export function WebView({
  ref,
  url,
  title,
  injectedScript,
  onMessage,
  onLoadingChange,
  onCanGoBackChange,
  onScroll,
  renderError,
}: WebViewProps) {
  const view = useRef<PlatformWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  if (!isWebAddress(url)) return renderError(UNSUPPORTED_ADDRESS);

  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    if (getOrigin(nativeEvent.url) === getOrigin(url)) onMessage?.(nativeEvent.data);
  };

  return (
    <PlatformWebView
      ref={view}
      source={{ uri: url }}
      aria-label={title}
      incognito
      javaScriptEnabled
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={false}
      // The list of allowed schemes would hand all others to the system; here they lead nowhere.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        isWebAddress(request.url) || request.url.startsWith('about:')
      }
      injectedJavaScript={`${injectedScript ?? ''}\ntrue;`}
      onMessage={handleMessage}
      onLoadStart={({ nativeEvent }) => {
        if (nativeEvent.loading) onLoadingChange?.(true);
      }}
      onLoadEnd={() => onLoadingChange?.(false)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBackChange?.(canGoBack)}
      onScroll={Platform.OS === 'android' ? onScroll : undefined}
      renderError={(_domain, _code, description) => renderError(description)}
    />
  );
}
