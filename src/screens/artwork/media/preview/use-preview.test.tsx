/*
 * Runs the hook against the real store, with focus and the lock screen mocked, to see whether a
 * starting film hands over its picture. The two cases differ only in `restricted`.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { Artwork } from '@/models/artwork';
import { showOnLockScreen } from '@/platform/lock-screen';
import { store } from '@/store/store';
import { setUserRestricted } from '@/store/user-data';
import { setMiniPaused } from '@/store/video-player';

import { usePreview } from './use-preview';
import type { PreviewLog } from './use-preview-log';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/lock-screen');

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
/**
 * Enough for these cases, which neither seek, toggle nor report progress.
 */
const log = { counters: () => ({ duration: 6 }) } as PreviewLog;

it.each([
  ['a film gives its picture to the lock screen', 'E', 1],
  ['a covered film does not', 'A', 0],
] as const)('after a paused preview, %s', (_, restricted, times) => {
  store.dispatch(setUserRestricted('E'));
  // The hook reacts to a change of the pause flag, so it has to be true before the start clears
  // it.
  store.dispatch(setMiniPaused(true));
  const artwork = { id: 1, title: 'Film', artist: {}, preview: '//media.test/1.mp4', restricted } as Artwork;
  const { unmount } = renderHook(() => usePreview(artwork, true, { current: null }, log), { wrapper });
  expect(store.getState().videoPlayer.miniPlayerPaused).toBe(false);
  expect(showOnLockScreen).toHaveBeenCalledTimes(times);
  act(unmount);
  // The mock is shared: the first case's call would otherwise count in the second, which expects
  // none.
  jest.mocked(showOnLockScreen).mockClear();
});
