/*
 * Tests the story card with the real store and theme, while timers, playback and navigation are
 * replaced. Time moves only through `wait`, and the current work is known by the title on the
 * card. The store is shared by all tests, and the one about rated films changes the user's setting
 * without restoring it, so tests added below it start from that setting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setUserRestricted } from '@/store/user-data';
import { AppearanceProvider } from '@/theme/appearance';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { ArtTourCard } from './art-tour-card';

jest.useFakeTimers();
// jsdom can't play media, so `play` merely resolves; the film tests send progress and errors as
// events.
jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
const push = jest.spyOn(NavigationService, 'push').mockImplementation();

/**
 * `order` ranks works and sets in one sequence: in `artcast`, Dawn has 0, the set 1 and Dusk 2.
 * Noon's own 0 counts within its set only.
 */
const work = (id: number, title: string, order: number, preview = '//localhost/still.jpg') =>
  createArtwork({ id, title, order, preview });

/** Its second work belongs to a set. */
const artcast = createChannel({
  id: 5,
  type: 'AC',
  name: 'Slow Mornings',
  artworks: [work(1, 'Dawn', 0), work(3, 'Dusk', 2)],
  collections: [{ id: 8, name: 'Noons', order: 1, artworks: [work(2, 'Noon', 0)] }],
});

/**
 * With initial metrics, the provider renders its children at once instead of waiting for a native
 * measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
/**
 * Builds the same tree each time, so `rerender` changes the props of the mounted card and keeps
 * its state.
 */
const tree = (isViewable = true, props: Partial<Parameters<typeof ArtTourCard>[0]> = {}) => (
  <Provider store={store}>
    <AppearanceProvider>
      <SafeAreaProvider initialMetrics={METRICS}>
        <ArtTourCard data={artcast} cardWidth={374} isArtcastViewable={isViewable} {...props} />
      </SafeAreaProvider>
    </AppearanceProvider>
  </Provider>
);
const shown = () => ['Dawn', 'Noon', 'Dusk', 'Film'].find((title) => screen.queryByText(title));
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * `act` applies the state changes that the timers cause before the next check reads the screen.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it('leafs through its works by itself, in a circle, and gives a work that was chosen its full time', () => {
  render(tree());
  const seen = [shown()];
  for (let round = 0; round < 3; round++) {
    wait(10);
    seen.push(shown());
  }
  expect(seen).toEqual(['Dawn', 'Noon', 'Dusk', 'Dawn']);

  press('Previous artwork');
  expect(shown()).toBe('Dusk');
  press('Next artwork');
  expect(shown()).toBe('Dawn');

  // Noon is chosen after 9 seconds and again 9 seconds later. Each choice restarts its time, so it
  // still shows 9 seconds after the second one and gives way at 10.
  wait(9);
  const slider = screen.getByRole('slider', { name: 'Position' });
  fireEvent.click(slider.children[1]);
  wait(9);
  fireEvent.click(slider.children[1]);
  wait(9);
  expect(shown()).toBe('Noon');
  wait(1);
  expect(shown()).toBe('Dusk');
});

it('is a slider for the keyboard, and stands still while that is in it', () => {
  render(tree());
  const slider = screen.getByRole('slider', { name: 'Position' });
  act(() => slider.focus());
  // From Dawn, the left arrow wraps round to Dusk; three steps to the right then lead over Dawn
  // and Noon back to Dusk, the third of three.
  ['ArrowLeft', 'ArrowRight', 'ArrowRight', 'ArrowRight'].forEach((key) =>
    fireEvent.keyDown(slider, { key }),
  );
  expect([shown(), slider.getAttribute('aria-valuetext')]).toEqual(['Dusk', '3 / 3']);
  wait(60);
  expect(shown()).toBe('Dusk');
  act(() => slider.blur());
  wait(10);
  expect(shown()).toBe('Dawn');
});

it('rests out of view, and goes on where its time had brought it', () => {
  const { rerender } = render(tree());
  wait(5);
  rerender(tree(false));
  wait(60);
  expect(jest.getTimerCount()).toBe(0);
  rerender(tree());
  // Dawn's ten seconds ran out while the card was hidden, so Noon follows at once. The 60 hidden
  // seconds bring only this one step, and Noon then gets its full time.
  wait(0);
  expect(shown()).toBe('Noon');
  wait(9);
  expect(shown()).toBe('Noon');
  wait(1);
  expect(shown()).toBe('Dusk');
});

it('leaves a film once it has played, or when it breaks', () => {
  const data = { ...artcast, artworks: [work(1, 'Film', 0, '//localhost/film.mp4'), work(3, 'Dusk', 2)] };
  const film = () => document.querySelector('video')!;
  const playTo = (seconds: number) => {
    film().currentTime = seconds;
    fireEvent.timeUpdate(film());
  };
  const { unmount } = render(tree(true, { data }));
  wait(30);
  // Neither 0.5 nor 10.4 seconds counts as started: the first is within the beginning, the second
  // in the skipped second. Only 11.2 starts the ten seconds until Noon.
  playTo(0.5);
  // Where the preview of a long film starts.
  playTo(10.4);
  wait(30);
  expect(shown()).toBe('Film');
  playTo(11.2);
  wait(10);
  expect(shown()).toBe('Noon');
  unmount();

  render(tree(true, { data }));
  // The card allows a film five retries, so five errors leave it in place, and only the sixth
  // starts the timer.
  for (let loads = 0; loads < 5; loads++) {
    fireEvent.error(film());
    wait(30);
  }
  expect(shown()).toBe('Film');
  fireEvent.error(film());
  wait(10);
  expect(shown()).toBe('Noon');
});

it('covers a film that is rated above what the person wants to see, and leaves it like a picture', () => {
  const film = { ...work(1, 'Film', 0, '//localhost/film.mp4'), restricted: 'A' as const };
  render(tree(true, { data: { ...artcast, artworks: [film, work(3, 'Dusk', 2)] } }));
  expect(document.querySelector('video')).toBeNull();
  wait(10);
  expect(shown()).toBe('Noon');
  press('Previous artwork');
  // Raising the setting uncovers the film while it is the current work, without a remount.
  act(() => void store.dispatch(setUserRestricted('A')));
  expect(document.querySelector('video')).not.toBeNull();
});

it('opens the art tour at the work that shows', () => {
  const { rerender } = render(tree());
  press('Next artwork');
  press('Art Tour: Slow Mornings');
  expect(push).toHaveBeenLastCalledWith('ArtTour', {
    forceFullscreen: true,
    selectedChannelId: 5,
    index: 1,
    context: 'FEATURED_ITEMS',
    origin: 'Devozor Big Carousel',
  });

  // The tour strings the works of both artcasts together: 2, 9, then 1, 2, 3. Noon has id 2 in
  // both, so index 3 shows that the work is looked up within the pressed artcast and not at its
  // first occurrence.
  const before = createChannel({ id: 4, artworks: [work(2, 'Noon', 0), work(9, 'Night', 1)] });
  rerender(tree(true, { context: 'DISCOVER_ARTCASTS_RECOMMENDATION', channels: [before, artcast] }));
  press('Art Tour: Slow Mornings');
  const [, tour] = push.mock.lastCall!;
  expect(tour).toMatchObject({
    context: 'CHEF_RECOMMENDATION',
    index: 3,
    origin: 'Chef Recommendation Card',
  });
  const { arts } = tour as { arts: { id?: number; type?: string }[] };
  expect(arts.map(({ id, type }) => id ?? type)).toEqual([2, 9, 1, 2, 3, 'tags-footer']);
});
