import { Linking } from 'react-native';
import { WebView as PlatformWebView } from 'react-native-webview';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { setControlsTheme } from '../root-view';
import { WebView } from './index';

const mockRun = jest.fn<void, [script: string]>();
jest.mock('react-native-webview', () => ({
  WebView: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { injectJavaScript: mockRun };
    return null;
  },
}));

const PAGE = 'https://orvo.example/story';

test.each([
  ['a link', { url: PAGE, isTopFrame: true }, false],
  ['a link on Android, which says nothing of frames', { url: PAGE }, false],
  ['what a page embeds', { url: PAGE, isTopFrame: false }, true],
  ['another app', { url: 'intent://pay' }, false],
])('asks before it follows: %s', (_, request, isFollowed) => {
  let view!: ReactTestRenderer;
  act(() => {
    view = create(<WebView url={PAGE} title="" mayFollow={() => false} renderError={() => <></>} />);
  });
  const { onShouldStartLoadWithRequest } = view.root.findByType(PlatformWebView).props;
  expect(onShouldStartLoadWithRequest?.(request as never)).toBe(isFollowed);
});

it('leaves mail and phone links to the system, and other apps alone', () => {
  jest.mocked(Linking.openURL).mockResolvedValue(undefined);
  let view!: ReactTestRenderer;
  act(() => {
    view = create(<WebView url={PAGE} title="" renderError={() => <></>} />);
  });
  const { onShouldStartLoadWithRequest } = view.root.findByType(PlatformWebView).props;
  for (const url of ['mailto:a@orvo.example', 'TEL:112', 'orvoart://artwork/1']) {
    expect(onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never)).toBe(false);
  }
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['mailto:a@orvo.example'], ['TEL:112']]);
});

it('tells the open page and those after it that the theme has changed', () => {
  let view!: ReactTestRenderer;
  act(() => setControlsTheme('dark'));
  act(() => {
    view = create(<WebView url={PAGE} title="" renderError={() => <></>} />);
  });
  act(() => setControlsTheme('light'));
  expect(mockRun.mock.lastCall?.[0]).toContain("'light'");
  const { injectedJavaScript, injectedJavaScriptBeforeContentLoaded } =
    view.root.findByType(PlatformWebView).props;
  expect([injectedJavaScript, injectedJavaScriptBeforeContentLoaded]).toEqual([
    expect.stringContaining("'light'"),
    expect.stringContaining("'light'"),
  ]);
});
