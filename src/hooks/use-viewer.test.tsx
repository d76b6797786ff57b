/*
 * Checks the label chips and the channel name that two hooks work out from the real Redux store.
 * Both tests dispatch into the one shared `store` and nothing resets it between them, so the
 * second starts with what the first left there and sets the user id and the layout preset that it
 * needs itself.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setDiscoverLayoutPresetKey } from '@/store/layouts';
import { addArtworkToWishlist, setSubscribedCatalogs } from '@/store/my-area';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { useArtworkLabels } from './use-artwork-labels';
import { useChannelView } from './use-channel-view';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('keeps labels true while the same card stands there', () => {
  const artwork = createArtwork();
  const channel = createChannel({ artworks: [artwork] });
  const { result } = renderHook(
    () => ({ ofWork: useArtworkLabels(artwork), view: useChannelView(channel) }),
    { wrapper },
  );
  // Reads `result.current` at each call, because a value taken once would stay at the first
  // render.
  const texts = () =>
    [result.current.ofWork, result.current.view.labels].map((chips) => chips.map(({ text }) => text));
  expect(texts()).toEqual([[], ['Catalog']]);

  act(() => {
    store.dispatch(addArtworkToWishlist(artwork));
    store.dispatch(setSubscribedCatalogs([channel]));
  });
  expect(texts()).toEqual([['saved'], ['Catalog', 'Added']]);

  // The records stay the same here; the user data alone brings the "Visible" chip, ahead of the
  // others.
  act(() => void store.dispatch(setUserData({ id: 8, role_id: 1 })));
  expect(texts()).toEqual([
    ['Visible', 'saved'],
    ['Visible', 'Catalog', 'Added'],
  ]);
});

it('leaves the names that people gave their own channels whole', () => {
  store.dispatch(setUserData({ id: 8 }));
  store.dispatch(setDiscoverLayoutPresetKey('forYou'));
  // The viewer is user 8, so the channel of user 8 keeps its whole name, while that of user 5
  // loses the part up to the colon.
  const nameOf = (user_id: number) => {
    const channel = createChannel({ name: 'Year 9: Colour', creator: { user_id, display_name: 'Ada' } });
    return renderHook(() => useChannelView(channel), { wrapper }).result.current.name;
  };
  expect([nameOf(8), nameOf(5)]).toEqual(['Year 9: Colour', 'Colour']);
});
