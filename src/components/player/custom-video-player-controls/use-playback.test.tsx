import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { Artwork } from '@/models/artwork';
import { receiver } from '@/platform/cast-receiver';
import { everySecond } from '@/platform/clock';
import { store } from '@/store/store';
import { setUserRestricted } from '@/store/user-data';
import { setCurrentVideo, setGoogleCastConnected, setPaused, setPlaylist } from '@/store/video-player';

import { useCasting } from './use-casting';
import { usePlayback } from './use-playback';

jest.mock('@/platform/analytics');
jest.mock('@/platform/cast-receiver', () => ({
  followReceiver: () => () => undefined,
  receiver: {
    load: jest.fn(async () => undefined),
    play: async () => undefined,
    pause: async () => undefined,
    clear: jest.fn(async () => undefined),
    end: async () => undefined,
    setVolume: async () => undefined,
  },
}));
jest.mock('@/platform/clock', () => ({ everySecond: jest.fn(() => () => undefined) }));

const still = (id: number) =>
  ({
    id,
    title: `Still ${id}`,
    artist: { display_name: 'Jane' },
    uploader: { user_id: 5, display_name: 'Joe' },
    file_metadata: { media_type: 'STILL_IMAGE', width: 800, height: 600 },
    extra_metadata: {},
    filename: `${id}.jpg`,
    preview: `//media.test/${id}.jpg`,
    creation_date: '03/2019',
    restricted: 'A',
  }) as Artwork;

const artworks = [still(1), still(2)];
const item = { artwork: artworks[0], channel: null };
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setUserRestricted('E'));
  store.dispatch(setPlaylist({ artworks, channels: [] }));
  store.dispatch(setCurrentVideo({ awID: 1 }));
  store.dispatch(setPaused(false));
});

test('a picture gives way after its minute, also covered, by the clock that no background stops', () => {
  const { result } = renderHook(() => usePlayback(item, { current: null }), { wrapper });
  expect(everySecond).not.toHaveBeenCalled();
  act(() => result.current.onPictureLoad());

  const [tick] = jest.mocked(everySecond).mock.lastCall!;
  act(() => Array.from({ length: 60 }).forEach(tick));
  expect(store.getState().videoPlayer.currentArtwork).toBe(1);
  act(tick);
  expect(store.getState().videoPlayer.currentArtwork).toBe(2);
});

test.each([
  ['on a receiver', 'A', 'load'],
  ['that is covered, and so on no receiver,', 'E', 'clear'],
] as const)('the time of a picture %s runs, though the phone has not drawn it', async (_, level, order) => {
  store.dispatch(setUserRestricted(level));
  store.dispatch(setGoogleCastConnected(true));
  const usePlay = () => useCasting(artworks[0], usePlayback(item, { current: null }), false, jest.fn());
  const { unmount } = await act(async () => renderHook(usePlay, { wrapper }));
  expect(everySecond).toHaveBeenCalledTimes(1);
  expect([receiver.load, receiver.clear].map((asked) => jest.mocked(asked).mock.calls.length)).toEqual(
    order === 'load' ? [1, 0] : [0, 1],
  );
  unmount();
});

test('a work that fails without a connection plays as soon as the connection returns', () => {
  const online = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const { result } = renderHook(() => usePlayback(item, { current: null }), { wrapper });
  act(() => result.current.fail());
  expect(result.current.address).toBeUndefined();
  expect(store.getState().videoPlayer).toMatchObject({ currentArtwork: 1, paused: false });
  online.mockReturnValue(true);
  act(() => void window.dispatchEvent(new Event('online')));
  expect(result.current.address).toContain('1.jpg');
});

test('a work in process, which has no file yet, gives way like a picture', () => {
  const inProcess = { artwork: { ...artworks[0], preview: '', file_metadata: {} } as Artwork, channel: null };
  renderHook(() => usePlayback(inProcess, { current: null }), { wrapper });
  const [tick] = jest.mocked(everySecond).mock.lastCall!;
  act(() => Array.from({ length: 61 }).forEach(tick));
  expect(store.getState().videoPlayer.currentArtwork).toBe(2);
});
