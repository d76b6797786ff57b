import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getURL } from '@/environment/environment';
import { isAnyPageHeld } from '@/routes/held-pages';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { Upload } from './upload';
import { UploadPanel } from './upload-panel';

jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: jest.fn(),
  useNavigation: () => ({}),
  usePreventRemove: jest.fn(),
  useRoute: () => ({ key: 'upload' }),
}));
jest.mock('@/routes/use-params', () => ({ useParams: () => ({}) }));
jest.mock('@/hooks/use-close-on-way-back');
jest.mock('@/components/headers/header/header', () => ({ Header: () => null }));
jest.mock('@/alerts/alert-presets');
jest.mock('./upload-panel', () => ({ UploadPanel: () => null }));

test('an upload that ends with its page is told, and leaves a page to upload on', () => {
  let screen!: ReactTestRenderer;
  act(() => {
    screen = create(
      <Provider store={store}>
        <AppearanceProvider>
          <Upload />
        </AppearanceProvider>
      </Provider>,
    );
  });
  // Looked up anew for each use: the handlers of an earlier render would still see that render's
  // rows.
  const page = () => screen.root.findByType(WebView).props;
  const endPage = () =>
    act(() => {
      // Each platform reports the end of a page's process through an event of its own.
      if (Platform.OS === 'ios') page().onContentProcessDidTerminate?.({} as never);
      else page().onRenderProcessGone?.({} as never);
    });
  // No file is under way yet, so the restart is passed over without an alert.
  endPage();
  expect(showSomeErrorHappenedAlert).not.toHaveBeenCalled();

  const data = JSON.stringify({ action: 'updateUploadStart', payload: { uploadID: 1 } });
  // The address must be the service's own, or the message would be ignored.
  act(() => page().onMessage?.({ nativeEvent: { data, url: getURL() } } as never));
  expect([screen.root.findAllByType(UploadPanel).length, isAnyPageHeld()]).toEqual([1, true]);
  endPage();
  expect([screen.root.findAllByType(UploadPanel).length, isAnyPageHeld()]).toEqual([0, false]);
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(1);
});
