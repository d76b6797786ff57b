/*
 * Runs FilmPreview in a browser DOM with the app's store, and checks when a player exists and when
 * the poster covers it. No film is really loaded: load sets a length and fires the metadata event
 * by hand, and later events are fired the same way.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { Provider } from 'react-redux';

import { store } from '@/store/store';
import { setAirplayConnected, setIsAppInBackground } from '@/store/video-player';

import { FilmPreview } from './film-preview';

/**
 * jsdom doesn't implement playback, so both methods are replaced; the background test also counts
 * their calls.
 */
const play = jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
const pause = jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();

const tree = (isInView: boolean, retries?: number) => (
  <Provider store={store}>
    <FilmPreview
      uri="//localhost/film.mp4"
      poster="//localhost/poster.jpg"
      isInView={isInView}
      retries={retries}
    />
  </Provider>
);
const film = () => document.querySelector('video');
/**
 * The poster isn't unmounted while the film runs, only faded, so the opacity of its layer tells
 * whether it shows.
 */
const isPosterShown = () => {
  const layer = document.querySelector('[data-expoimage]')!.parentElement!;
  return layer.style.opacity === '1';
};

function load(duration: number) {
  const element = film()!;
  Object.defineProperty(element, 'duration', { value: duration });
  fireEvent.loadedMetadata(element);
  return element;
}

it('plays a short film at once and a long one from its tenth second', () => {
  const { unmount } = render(tree(true));
  expect(isPosterShown()).toBe(true);
  load(12);
  expect(isPosterShown()).toBe(false);
  unmount();

  render(tree(true));
  // 35 is over the limit of 20, so the film seeks to 10. The poster waits for a position of at
  // least 10, which the time update brings.
  const long = load(35);
  expect(long.currentTime).toBe(10);
  expect(isPosterShown()).toBe(true);
  fireEvent.timeUpdate(long);
  expect(isPosterShown()).toBe(false);
});

it('keeps a player only in view and off other screens, and shows the poster until the next one runs', () => {
  const { rerender } = render(tree(false));
  expect(film()).toBeNull();

  rerender(tree(true));
  load(12);
  rerender(tree(false));
  expect([film(), isPosterShown()]).toEqual([null, true]);
  rerender(tree(true));
  expect([film() !== null, isPosterShown()]).toEqual([true, true]);

  act(() => void store.dispatch(setAirplayConnected(true)));
  expect(film()).toBeNull();
  // The tests share one store, so the connection has to be undone.
  act(() => void store.dispatch(setAirplayConnected(false)));

  play.mockClear();
  pause.mockClear();
  act(() => void store.dispatch(setIsAppInBackground(true)));
  expect([pause.mock.calls.length, play.mock.calls.length]).toEqual([1, 0]);
  act(() => void store.dispatch(setIsAppInBackground(false)));
  expect(play).toHaveBeenCalledTimes(1);
});

it.each([0, 5])('falls back to the poster when the film breaks, with %i retries', (retries) => {
  render(tree(true, retries));
  const element = load(12);
  fireEvent.error(element);
  expect(isPosterShown()).toBe(true);
});
