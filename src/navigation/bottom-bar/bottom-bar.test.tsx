import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import type { MagnetVideoPlayerProps } from '@/components/player/magnet-video-player/props';
import * as easedLayout from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { setDiscoverLayout } from '@/store/layouts';
import { reset, store } from '@/store/store';
import {
  setCollapsed,
  setCurrentVideo,
  setFullscreen,
  setGoogleCastConnected,
  setMiniFullscreen,
} from '@/store/video-player';
import { AppearanceProvider } from '@/theme/appearance';

import { loadFirstScreen } from '../preload';
import { RootNavigator } from '../root-navigator';

jest.mock('../screens', () => jest.requireActual('../test-screens'));

/**
 * Props of the player's latest render. They stay here after it is unmounted, so ask `shown`, not
 * this, whether there is a player.
 */
let player: MagnetVideoPlayerProps;
jest.mock('@/components/player/magnet-video-player/magnet-video-player', () => ({
  MagnetVideoPlayer: (props: MagnetVideoPlayerProps) => {
    player = props;
    return <p>{props.hide ? 'hidden player' : 'player'}</p>;
  },
}));
jest.mock('@/components/displays/bottom-bar-device-button/bottom-bar-recent-device', () => ({
  BottomBarRecentDevice: () => <p>display button</p>,
}));

const PARTS = ['player', 'hidden player', 'display button'];
/**
 * A text must match in full, so "player" doesn't find "hidden player". The list follows the order
 * of PARTS and then the tabs, not the position on the page. Tabs hidden from assistive technology
 * would be left out, as role queries skip them.
 */
const shown = () => [
  ...PARTS.filter((text) => screen.queryByText(text)),
  ...screen.queryAllByRole('tab').map((tab) => tab.getAttribute('aria-label')),
];
const ALL = ['player', 'display button', 'Discover', 'Search', 'My Area'];

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * The test page has no real layout, so its size is defined by hand; `configurable` lets a later
 * call define it again. The resize event makes `useWindowDimensions` read the new size.
 */
const turn = (width: number, height: number) =>
  act(() => {
    Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true });
    Object.defineProperty(document.documentElement, 'clientHeight', { value: height, configurable: true });
    window.dispatchEvent(new Event('resize'));
  });

beforeAll(() => loadFirstScreen('RootStack'));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Comes before the render so that the player's hooks start out in portrait, whatever the
  // previous test left behind.
  turn(414, 896);
  store.dispatch(reset());
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 414, height: 896 }, insets }}>
      <Provider store={store}>
        <AppearanceProvider>
          <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
            <RootNavigator initialArea="RootStack" />
          </NavigationContainer>
        </AppearanceProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  // Lets promises that are already pending settle before a test looks at the screen.
  await act(async () => undefined);
});

test('the display button makes room for the player’s artwork, the tabs for its full screen', () => {
  expect(shown()).toEqual(ALL);
  dispatch(setCurrentVideo({ awID: 7 }));
  expect(shown()).toEqual(['player', 'Discover', 'Search', 'My Area']);
  dispatch(setFullscreen(true));
  expect(shown()).toEqual(['player']);
});

test('a preview that fills the screen takes the player away, which comes back later', () => {
  dispatch(setMiniFullscreen(true));
  expect(shown()).toEqual([]);
  dispatch(setMiniFullscreen(false));
  expect(shown()).toEqual(ALL.slice(1));
  // Two delays run from the same moment. After 500 ms the player is mounted again but still
  // hidden; after 500 + 1500 = 2000 ms it shows.
  wait(500);
  expect(player.hide).toBe(true);
  wait(1500);
  expect(shown()).toEqual(ALL);

  // Casting, it sends its queue to the TV.
  dispatch(setGoogleCastConnected(true));
  dispatch(setMiniFullscreen(true));
  expect(shown()).toEqual(['hidden player']);
  // Only a mounted player notices that a lost TV is back.
  dispatch(setGoogleCastConnected(false));
  expect(shown()).toEqual(['hidden player']);
  // Once the preview has been gone for 500 ms, the hook forgets that it was casting. The next
  // preview therefore unmounts the player again, as no receiver is connected.
  dispatch(setMiniFullscreen(false));
  wait(2000);
  dispatch(setMiniFullscreen(true));
  expect(shown()).toEqual([]);
});

test.each([
  [true, 1],
  // Nothing would use the animation but the next page to open.
  [false, 0],
])('the return of a player with a work (%s) is animated %d times', (hasWork, times) => {
  // Spying again on the same function returns the existing spy, so the calls counted in the
  // previous row have to be cleared.
  const animate = jest.spyOn(easedLayout, 'easeLayout').mockClear();
  if (hasWork) dispatch(setCurrentVideo({ awID: 7 }));
  dispatch(setMiniFullscreen(true));
  dispatch(setMiniFullscreen(false));
  wait(1900);
  expect(animate).not.toHaveBeenCalled();
  wait(100);
  expect(animate).toHaveBeenCalledTimes(times);
});

test('in an art tour the player stands alone, and hides on a screen held sideways', () => {
  // Opens the player first, so that the turn to landscape below has something to collapse.
  dispatch(setCollapsed(false));
  act(() => NavigationService.navigate('ArtTour'));
  expect(shown()).toEqual(['player']);
  expect(player.artTourMode).toBe(true);

  turn(896, 414);
  expect(shown()).toEqual(['hidden player']);
  expect(store.getState().videoPlayer.collapsed).toBe(true);

  turn(414, 896);
  wait(1900);
  // A new reason to hide restarts the delay.
  turn(896, 414);
  turn(414, 896);
  wait(1900);
  expect(shown()).toEqual(['hidden player']);
  wait(100);
  expect(shown()).toEqual(['player']);

  act(NavigationService.back);
  expect(shown()).toEqual(ALL);
});

test('the layout of Home names its tab; an icon that the app lacks does no harm', () => {
  const discover = screen.getByRole('tab', { name: 'Discover' }).textContent;
  dispatch(setDiscoverLayout([[], { homeTabText: 'For You', homeTabIcon: 'no-such-icon' }]));
  const icon = screen.getByRole('tab', { name: 'For You' }).textContent?.replace('For You', '');
  // Without its label, a tab's text is just what its icon renders. The unknown icon name must
  // leave the same text as the "discover" icon did before.
  expect(discover).toBe(`${icon}Discover`);
});

// The insets are zero here, so the height runs from 54 px down to nothing: half open gives 54 / 2
// = 27.
test.each([
  [0, '54px'],
  [0.5, '27px'],
  [1, '0px'],
])('with the sheet open by %d the bar is %s high', (position, height) => {
  act(() => player.animationNode.set(position));
  // The animated style reaches the element a little after the value is set, not at once.
  wait(50);
  expect(screen.getByRole('tablist').style.height).toBe(height);
});
