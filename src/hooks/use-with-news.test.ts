/*
 * Checks where news of changed and deleted records arrives: in the records that a hook holds, in
 * the lists and the queue of the store, and in a callback that counts losses. News names a record
 * by kind and id, not by object, so copies of one record in several places must all follow it.
 */
import { act, renderHook } from '@testing-library/react';

import type { Artwork } from '@/models/artwork';
import { setPlaylist, setCurrentVideo } from '@/store/video-player';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { setArtcasts, setPortfolio } from '@/store/my-area';
import { store } from '@/store/store';
import { tellChanged, tellGone } from '@/store/tell-news';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { useWhenGone, useWithNews } from './use-with-news';

const [dawn, dusk] = [createArtwork(), createArtwork({ id: 2, title: 'Dusk' })];
const playlist = createChannel({ type: 'AC', artworks: [dawn, dusk] });

it('follows what becomes of the records that a screen holds, until it loads others', () => {
  // The hook compares the held list by identity: a literal inside the render callback would look
  // freshly loaded at each render and lose the news.
  const loaded = [dawn, dusk];
  const { result, rerender } = renderHook((works: Artwork[]) => useWithNews(works), { initialProps: loaded });
  act(() => {
    tellChanged('artwork', 1, { title: 'Noon' });
    tellGone('artwork', 2);
  });
  expect(result.current).toEqual([{ ...dawn, title: 'Noon' }]);
  // A new array replaces everything heard before, so `dusk` shows again although it was reported
  // gone.
  rerender([dusk]);
  expect(result.current).toEqual([dusk]);
});

it('reaches the lists of the store, and the queue, which plays on', () => {
  store.dispatch(setPortfolio([dawn]));
  store.dispatch(setArtcasts([playlist]));
  store.dispatch(addContentToRecentlyPlayed([playlist, dusk]));
  // The queue holds `dusk` alone, while the news below brings `dawn`: the queue takes over the new
  // name but keeps its own artworks.
  store.dispatch(setPlaylist({ artworks: [], channels: [{ ...playlist, artworks: [dusk] }] }));
  store.dispatch(setCurrentVideo({ awID: dusk.id, chID: playlist.id }));

  tellChanged('channel', playlist.id, { name: 'Red', artworks: [dawn] });
  const { myArea, recentlyPlayedContent, videoPlayer } = store.getState();
  expect([myArea.artcasts[0].name, recentlyPlayedContent.channels[0].name]).toEqual(['Red', 'Red']);
  expect(videoPlayer.playlist.channels).toMatchObject([{ name: 'Red', artworks: [{ id: dusk.id }] }]);

  // Both lists lose the deleted channel. The queue keeps `dusk` as a single artwork, which stays
  // the current one without a channel.
  tellGone('channel', playlist.id);
  const after = store.getState();
  expect([...after.myArea.artcasts, ...after.recentlyPlayedContent.channels]).toEqual([]);
  expect(after.videoPlayer).toMatchObject({
    playlist: { artworks: [{ id: dusk.id }], channels: [] },
    currentArtwork: dusk.id,
    currentChannel: null,
  });
});

it('counts again only after a loss', () => {
  const count = jest.fn();
  const { unmount } = renderHook(() => useWhenGone(count));
  tellChanged('artwork', 1, { title: 'Noon' });
  expect(count).not.toHaveBeenCalled();
  tellGone('artwork', 1);
  // Unmounting ends the listening, so of the two losses only the first is counted.
  unmount();
  tellGone('artwork', 2);
  expect(count).toHaveBeenCalledTimes(1);
});
