import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { WebView } from 'react-native-webview';

import { forgetPageEntries, PageStorageHost } from './index';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('a page that nobody sees takes the entries out of its storage, and goes', async () => {
  let host!: ReactTestRenderer;
  await act(async () => {
    host = create(<PageStorageHost />);
  });
  expect(host.toJSON()).toBeNull();

  await act(async () => forgetPageEntries('https://service.example', ['token']));
  const { source, injectedJavaScript, onMessage } = host.root.findByType(WebView).props;
  expect(source.baseUrl).toBe('https://service.example');
  const localStorage = { removeItem: jest.fn() };
  const window = { ReactNativeWebView: { postMessage: onMessage } };
  await act(async () =>
    new Function('localStorage', 'window', injectedJavaScript as string)(localStorage, window),
  );
  expect(localStorage.removeItem).toHaveBeenCalledWith('token');
  expect(host.toJSON()).toBeNull();
});
