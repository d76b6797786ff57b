/*
 * Renders both card formats for the same channel and checks where their presses lead, then checks
 * the choice of preview on its own. A fake navigator records the dispatched actions, so the tests
 * compare routes and parameters without mounting any screens. The content request is spied on,
 * which lets a test supply the full channel that a shortened record lacks.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';

import * as content from '@/api/content';
import type { Channel } from '@/models/channel';
import { type Navigator, NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { BigRoundedCard } from './big-rounded-card';
import { getChannelPreview } from './channel-preview';
import { StoryFormatCard } from './story-format-card';

const dispatch = jest.fn();
const getState = () => ({ routes: [{ key: 'home', name: 'Home' }] });
/**
 * The spy replaces the function on the module object, so callers that read it from there get the
 * mocked answer.
 */
const getChannelData = jest.spyOn(content, 'getChannelData');

/**
 * One work and a total of 1 make the record complete, so sending it to a screen needs no request.
 * Tests that need a shortened one override these fields.
 */
const artcast = createChannel({
  type: 'AC',
  tags: [{ text: 'sea' }],
  total_artworks: 1,
  artworks: [createArtwork()],
});

/**
 * Both cards are on the page at once and are told apart by accessible name: "Blue Hours, Ada" is
 * the big card, "Blue Hours" the story card. A string name has to match in full, so the shorter
 * one doesn't also find the longer.
 */
function show(data: Channel, artcastsLoaded = true) {
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <BigRoundedCard data={data} cardWidth={300} isViewable={false} artcastsLoaded={artcastsLoaded} />
        <StoryFormatCard data={data} artcastsLoaded={artcastsLoaded} />
      </AppearanceProvider>
    </Provider>,
  );
}
function press(name: string | RegExp) {
  fireEvent.click(screen.getByRole('button', { name }));
  // Sooner, another press would count as a double tap.
  jest.advanceTimersByTime(500);
}
/**
 * Reduces each recorded action to its type, route name and parameters, in the order of the
 * presses.
 */
const moves = () => dispatch.mock.calls.map(([{ type, payload }]) => [type, payload.name, payload.params]);

beforeEach(() => {
  jest.useFakeTimers();
  dispatch.mockClear();
  // Unlike mockClear, this also drops the resolved value that an earlier test has set.
  getChannelData.mockReset();
  NavigationService.setTopLevelNavigator({
    dispatch,
    getState,
    getRootState: getState,
  } as unknown as Navigator);
});

it('opens the art tour on the channel that was pressed, or on a tag', () => {
  // The fields both cards have in common; only the origin tells their tours apart.
  const tour = { forceFullscreen: true, selectedChannelId: 9, index: 0, context: 'FEATURED_ITEMS' };
  show(artcast);
  press('Blue Hours, Ada');
  press('Blue Hours');
  press('#sea');
  expect(moves()).toEqual([
    ['PUSH', 'ArtTour', { ...tour, origin: 'Devozor Big Carousel' }],
    ['PUSH', 'ArtTour', { ...tour, origin: 'Stories Carousel' }],
    ['PUSH', 'ArtTour', { forceFullscreen: false, index: 0, tag: 'sea', context: 'TAG', origin: 'Hashtag' }],
  ]);
});

it('names catalogues to the reports', () => {
  show({ ...artcast, type: 'CT' });
  press('Blue Hours, Ada');
  expect(moves()[0][2].origin).toBe('Catalog Big Carousel');
});

it('opens nothing while the artcasts load', () => {
  show(artcast, false);
  press('Blue Hours, Ada');
  press('Blue Hours');
  // Must come before the next press, which does navigate even though the artcasts are still
  // loading.
  expect(dispatch).not.toHaveBeenCalled();
  press('Play on Screen');
  expect(moves()).toEqual([['NAVIGATE', 'PlayOn', { context: 'ARTCAST', data: artcast }]]);
});

it.each([
  ['a few of its works', { total_artworks: 12 }],
  ['none of them', { artworks: undefined }],
])('sends a channel with all its works to a screen when the list holds %s', async (_, held) => {
  // Differs from the listed artcast in type and number of works, so the final comparison proves
  // that the fetched record was passed on, not the listed one.
  const whole = createChannel({ type: 'CT', artworks: [createArtwork(), createArtwork({ id: 2 })] });
  getChannelData.mockResolvedValue(whole);
  show({ ...artcast, ...held });
  press('Play on Screen');
  // The navigation follows only after the request's promise has resolved, so it can't be checked
  // right after the press.
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  expect(moves()).toEqual([['NAVIGATE', 'PlayOn', { context: 'ARTCAST', data: whole, origin: undefined }]]);
  expect(getChannelData).toHaveBeenCalledWith(9, 1);
});

it('previews the tour’s film, else the first film among the works, else a picture', () => {
  const still = createArtwork({ thumbnail_path: 'https://x/still.jpg' });
  const film = createArtwork({
    id: 2,
    preview: 'https://x/film.mp4',
    file_metadata: { media_type: 'VIDEO', video_codec: 'h264' },
  });
  const cover = { path: 'https://x/cover.jpg', preview_art_tour: 'https://x/tour.mp4' };
  const preview = (fields: Partial<Channel>) => getChannelPreview(createChannel(fields));
  // Each case takes away the source that won before it: the tour's film, then the film among the
  // works, then the works themselves. The film comes second in its list, which shows that a still
  // ahead of it doesn't win.
  expect([
    preview({ cover, artworks: [still, film] }),
    preview({ cover: { path: cover.path }, artworks: [still, film] }),
    preview({ cover: { path: cover.path }, artworks: [still] }),
    preview({}),
  ]).toEqual(['https://x/tour.mp4', 'https://x/film.mp4', 'https://x/still.jpg', undefined]);
});
