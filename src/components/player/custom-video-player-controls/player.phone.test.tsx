import { AppState, StyleSheet, type ViewStyle } from 'react-native';
import { PlaybackNotificationManager as notice } from 'react-native-audio-api';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import type { Artwork } from '@/models/artwork';
import { receiver, type ReceiverListener, type ReceiverStatus } from '@/platform/cast-receiver';
import { Video } from '@/platform/video';
import { store } from '@/store/store';
import { setUserRestricted } from '@/store/user-data';
import {
  setAirplayConnected,
  setCurrentVideo,
  setIsAppInBackground,
  setMiniFullscreen,
  setPaused,
  setPlaylist,
} from '@/store/video-player';
import { translate } from '@/strings/translate';
import { AppearanceProvider } from '@/theme/appearance';

import { CustomVideoPlayerControls } from './custom-video-player-controls';
import { playReport } from './play-report';

// A closed film renews the lock screen seconds later, which would keep the process alive.
jest.mock('@/platform/video/closings', () => ({ closings: { add() {}, forEach() {} } }));

let tv: ReceiverListener;
jest.mock('@/platform/cast-receiver', () => ({
  followReceiver: (listener: ReceiverListener) => {
    tv = listener;
    return () => {};
  },
  receiver: new Proxy(
    {},
    { get: (calls: Record<string, jest.Mock>, name: string) => (calls[name] ??= jest.fn(async () => {})) },
  ),
}));

const work = (id: number, file: string) =>
  ({
    id,
    title: `Work ${id}`,
    artist: { display_name: 'Jane' },
    uploader: { user_id: 5, display_name: 'Joe' },
    file_metadata: { width: 800, height: 600 },
    extra_metadata: {},
    filename: file,
    preview: `//media.test/${file}`,
    creation_date: '03/2019',
    restricted: 'A',
  }) as Artwork;
const film = work(1, 'film.mp4');
const still = work(2, 'still.jpg');

const player = (artwork: Artwork) => (
  <Provider store={store}>
    <AppearanceProvider>
      <CustomVideoPlayerControls
        item={{ artwork, channel: null }}
        animationNode={makeMutable(1)}
        isVideoOpened
      />
    </AppearanceProvider>
  </Provider>
);

let shown: ReactTestRenderer;
// Also after a failed test: the player's timers would keep the process alive.
afterEach(() => act(async () => shown.unmount()));

async function play(artwork: Artwork) {
  store.dispatch(setUserRestricted('A'));
  store.dispatch(setPlaylist({ artworks: [film, still], channels: [] }));
  store.dispatch(setCurrentVideo({ awID: artwork.id }));
  store.dispatch(setPaused(false));
  await act(async () => {
    shown = create(player(artwork));
  });
}

test('a still that follows a film on AirPlay shows on the phone', async () => {
  await play(film);
  await act(async () => void store.dispatch(setAirplayConnected(true)));
  const isElsewhere = () => JSON.stringify(shown.toJSON()).includes('AirPlay');
  expect(isElsewhere()).toBe(true);
  await act(async () => shown.update(player(still)));
  expect(isElsewhere()).toBe(false);
});

test('a picture takes the place of its thumbnail as soon as it is drawn, and not before', async () => {
  await play({ ...still, thumbnail_path: '//media.test/small.jpg' });
  const find = (file: string) =>
    shown.root.find(
      ({ type, props }) => String(type).endsWith('ExpoImage') && JSON.stringify(props.source).includes(file),
    );
  const isHidden = (file: string) => {
    let box: ReactTestInstance | null = find(file);
    while (box && StyleSheet.flatten(box.props.style as ViewStyle)?.opacity !== 0) box = box.parent;
    return box !== null;
  };
  expect([isHidden('small.jpg'), isHidden('still.jpg')]).toEqual([false, true]);
  await act(async () => find('still.jpg').props.onDisplay());
  expect([isHidden('small.jpg'), isHidden('still.jpg')]).toEqual([true, false]);
});

test('the player can be dragged again once a film has ended under its held slider', async () => {
  await play(film);
  const [slider] = shown.root.findAll(({ props }) => props.onSlidingStart);
  await act(async () => slider.props.onSlidingStart());
  expect(store.getState().videoPlayer.gesturesEnabled).toBe(false);
  // The finger leaves a slider that is gone.
  await act(async () => shown.update(player(still)));
  expect(store.getState().videoPlayer.gesturesEnabled).toBe(true);
});

test('a film rests behind a full-screen preview, where it would only be heard', async () => {
  await play(film);
  const isPaused = async (isPreviewFullscreen: boolean) => {
    await act(async () => void store.dispatch(setMiniFullscreen(isPreviewFullscreen)));
    return shown.root.findByType(Video).props.paused as boolean;
  };
  expect([await isPaused(true), await isPaused(false)]).toEqual([true, false]);
});

test('other apps’ music goes on unless the film sounds on a TV from behind them', async () => {
  await play(film);
  const mixes = () => shown.root.findByType(Video).props.mixesSound as boolean;
  await act(async () => void store.dispatch(setIsAppInBackground(true)));
  expect(mixes()).toBe(true);
  await act(async () => void store.dispatch(setAirplayConnected(true)));
  expect(mixes()).toBe(true);
  const unmute = shown.root.findAll(({ props }) => props.label === translate('controls').unmute)[0];
  await act(async () => unmute.props.onPress());
  expect(mixes()).toBe(false);
  await act(async () => void store.dispatch(setIsAppInBackground(false)));
  expect(mixes()).toBe(true);
});

test.each([
  ['plays on', [], false],
  ['stays paused once people have paused it', [false, true], true],
] as const)('what an iPhone has left on a TV while it was locked %s', async (_, presses, isPaused) => {
  jest.mocked(receiver.load).mockClear();
  await play(film);
  const connect = (isConnected: boolean) =>
    act(async () => {
      tv.onConnectionChange(
        isConnected,
        isConnected ? ({ state: 'idle', hasFinished: true } as ReceiverStatus) : undefined,
      );
    });
  await connect(true);
  await act(async () => void store.dispatch(setIsAppInBackground(true)));
  await connect(false);
  expect(store.getState().videoPlayer.paused).toBe(true);
  await act(async () => void store.dispatch(setIsAppInBackground(false)));
  for (const press of presses) await act(async () => void store.dispatch(setPaused(press)));
  await connect(true);
  expect(store.getState().videoPlayer.paused).toBe(isPaused);
  expect(receiver.load).toHaveBeenCalledTimes(2);
  expect(receiver.load).toHaveBeenLastCalledWith(expect.objectContaining({ isPaused }));
  await connect(false);
});

test.each([
  ['plays', true],
  ['still loads', false],
])('the player pauses in the background while a work %s, and no notice stays', async (_, hasBegun) => {
  const show = jest.spyOn(notice, 'show');
  const hide = jest.spyOn(notice, 'hide');
  const follow = jest.spyOn(AppState, 'addEventListener');
  await play(still);
  if (hasBegun) playReport.begin();
  expect(show).toHaveBeenCalled();
  await act(async () =>
    follow.mock.calls.forEach(([event, tell]) => event === 'change' && tell('background')),
  );
  expect(store.getState().videoPlayer.paused).toBe(true);
  expect(hide.mock.invocationCallOrder.at(-1)).toBeGreaterThan(show.mock.invocationCallOrder.at(-1)!);
});
