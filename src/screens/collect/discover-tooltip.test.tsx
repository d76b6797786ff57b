/*
 * Checks that the layout is animated only when the note really appears. Each row stores a note
 * with the given visibility, renders the tooltip and lets its delay pass.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import * as easedLayout from '@/platform/eased-layout';
import { reset, store } from '@/store/store';
import { setCollectTooltips } from '@/store/tooltips';

import { DiscoverTooltip } from './discover-tooltip';

const note = { text: 'New here?', bg: 'red', textColor: 'white', learnMoreURL: '' };

test.each([
  [true, 1],
  // The animation would be left for whatever changes next, such as the list that loads below.
  [false, 0],
])('a list whose note is visible (%s) animates its layout %d times', async (visible, times) => {
  // Has to come before the render, so that the tooltip's delay runs on the fake clock.
  jest.useFakeTimers();
  // Drops calls that the spy may still hold from the row before.
  const animate = jest.spyOn(easedLayout, 'easeLayout').mockClear();
  store.dispatch(reset());
  store.dispatch(setCollectTooltips({ artworks: { ...note, visible } }));
  render(
    <Provider store={store}>
      <DiscoverTooltip forSection="artworks" />
    </Provider>,
  );
  // The async variant also lets promises settle, which the tooltip needs: its timer starts only
  // after storage has answered.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryAllByText(note.text)).toHaveLength(times);
  expect(animate).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
