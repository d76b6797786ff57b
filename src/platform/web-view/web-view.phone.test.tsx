import { WebView as PlatformWebView } from 'react-native-webview';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { WebView } from './index';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const PAGE = 'https://orvo.example/story';

test.each([
  ['a link', { url: PAGE, isTopFrame: true }, false],
  ['a link on Android, which says nothing of frames', { url: PAGE }, false],
  ['what a page embeds', { url: PAGE, isTopFrame: false }, true],
  ['another app', { url: 'tel:112' }, false],
])('asks before it follows: %s', (_, request, isFollowed) => {
  let view!: ReactTestRenderer;
  act(() => {
    view = create(<WebView url={PAGE} title="" mayFollow={() => false} renderError={() => <></>} />);
  });
  const { onShouldStartLoadWithRequest } = view.root.findByType(PlatformWebView).props;
  expect(onShouldStartLoadWithRequest?.(request as never)).toBe(isFollowed);
});
