/*
 * Checks against the real store that `usePlayingItem` takes over a new title but no other file for
 * the work that plays, and still moves on when another work's turn comes.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/store/store';
import { tellChanged } from '@/store/tell-news';
import { setCurrentVideo, setPlaylist } from '@/store/video-player';
import { createArtwork } from '@/view-models/testing/records';

import { usePlayingItem } from './use-playing-item';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('what plays goes on under its new title, also while its file is being replaced', () => {
  store.dispatch(setPlaylist({ artworks: [1, 2].map((id) => createArtwork({ id })), channels: [] }));
  store.dispatch(setCurrentVideo({ awID: 1 }));
  const { result } = renderHook(usePlayingItem, { wrapper });
  const played = result.current!.artwork;
  act(() =>
    tellChanged('artwork', 1, { title: 'Renamed', status: 'UPLOADING', preview: '//media.test/new.mp4' }),
  );
  // Compares the whole record: the new status or preview in it would fail the test, as the title
  // is the only difference allowed.
  expect(result.current?.artwork).toEqual({ ...played, title: 'Renamed' });
  act(() => void store.dispatch(setCurrentVideo({ awID: 2 })));
  expect(result.current?.artwork.id).toBe(2);
});
