/*
 * Checks the save button by pressing it twice at once and comparing the number of toggle requests,
 * the stored state and the toast. `press` sets up the store and the service's answers, `outcome`
 * reads the results, and a table pairs the two for each case. The store is real, so a work counts
 * as saved only if the code put or left it there. The last test follows the path with a
 * confirmation, where nothing may change before the alert is answered.
 */
import { getArtworkOfLink, getChannelData } from '@/api/content';
import { containsArtworkInPlaylist, type PlaylistEntry, toggleFavorites } from '@/api/favorites';
import { WISHLIST_ORIGINS } from '@/messaging/analytics/names';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { setWishlist } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { toggleSavedArtwork } from './save-artwork';

jest.mock('@/api/content');
jest.mock('@/api/favorites');
jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

const work = createArtwork({ id: 7 });
const FAILED = 'Some error happened';
const REMOVED = 'Successfully removed from saved';

type Found = Awaited<ReturnType<typeof getArtworkOfLink>>;

/**
 * Presses the button twice at once. The app has the work as `isSaved`, and so does the service unless `found`
 * differs. `states` are the responses to the toggle requests in order; further requests fail.
 */
async function press(
  isSaved: boolean,
  states: boolean[],
  playlists?: PlaylistEntry[],
  found: Found | null = { ...work, in_wishlist: isSaved },
) {
  // Each row starts with no recorded calls and with its own wishlist, so the counts belong to one
  // double press.
  jest.clearAllMocks();
  store.dispatch(setWishlist(isSaved ? [work] : []));
  jest.mocked(containsArtworkInPlaylist).mockResolvedValue(playlists);
  // An omitted `found` gets the default record that agrees with the store, whereas null stands for
  // a request without an answer.
  jest.mocked(getArtworkOfLink).mockResolvedValue(found ?? undefined);
  const answers = [...states];
  // Takes the next state for each request. Once they run out, `inWishlist` is undefined, which
  // counts as a failure. The copy keeps `shift` from emptying the table's own array.
  jest.mocked(toggleFavorites).mockImplementation(async (id) => ({ id, inWishlist: answers.shift() }));
  const toggle = () => toggleSavedArtwork(work, WISHLIST_ORIGINS.ITEM_CTA);
  // Both presses start before any answer, so a second run that wasn't held back would show up as
  // extra requests.
  await Promise.all([toggle(), toggle()]);
}

interface Outcome {
  calls: number;
  isSaved: boolean;
  toast?: string;
}

const outcome = (): Outcome => ({
  calls: jest.mocked(toggleFavorites).mock.calls.length,
  isSaved: store.getState().myArea.wishlist.length > 0,
  toast: jest.mocked(showShortToast).mock.calls[0]?.[0],
});

// The arguments are the app's state, the toggle answers, the playlists and the service's record.
// With `[false, true]` the first toggle undoes what another device just saved, so a second one is
// needed. `toEqual` treats a missing `toast` like undefined, so rows without one require that no
// short toast was shown.
it.each<[string, Parameters<typeof press>, Outcome]>([
  ['saves once', [false, [true]], { calls: 1, isSaved: true }],
  [
    'saves what another device saved too',
    [false, [], [], { ...work, in_wishlist: true }],
    { calls: 0, isSaved: true },
  ],
  ['saves what another device saves just now', [false, [false, true]], { calls: 2, isSaved: true }],
  [
    'saves a work that is hidden',
    [false, [true], [], { type: 'error', text: 'Hidden' }],
    { calls: 1, isSaved: true },
  ],
  ['saves nothing on a guess', [false, [true], [], null], { calls: 0, isSaved: false, toast: FAILED }],
  ['says that saving failed', [false, []], { calls: 1, isSaved: false, toast: FAILED }],
  ['removes', [true, [false], []], { calls: 1, isSaved: false, toast: REMOVED }],
  ['removes what another device removed', [true, [], [], work], { calls: 0, isSaved: false, toast: REMOVED }],
  ['keeps what it could not remove', [true, [], []], { calls: 1, isSaved: true, toast: FAILED }],
  ['risks no playlist without an answer', [true, [false]], { calls: 0, isSaved: true, toast: FAILED }],
])('%s', async (_, args, expected) => {
  await press(...args);
  expect(outcome()).toEqual(expected);
});

it('asks before playlists lose the work, and reads them again afterwards', async () => {
  await press(
    true,
    [false],
    [
      { id: 4, name: 'Sea' },
      { id: 5, name: 'Sky' },
    ],
  );
  expect(outcome()).toMatchObject({ calls: 0, isSaved: true });
  // Playlists are read again only after the removal, because a read before it would bring back the
  // work.
  expect(getChannelData).not.toHaveBeenCalled();
  const [, text, buttons] = jest.mocked(systemAlert).mock.calls[0];
  // Names are numbered from 1 and joined by a comma; the message text adds the space at the end.
  expect(text).toContain(" 1) 'Sea', 2) 'Sky' ");
  // Button 1 confirms. The removal runs as a new task of its own, since the first press ended when
  // the alert opened.
  buttons?.[1].onPress?.();
  await new Promise(process.nextTick);
  expect(outcome()).toEqual({ calls: 1, isSaved: false, toast: REMOVED });
  expect(jest.mocked(getChannelData).mock.calls).toEqual([
    [4, 1],
    [5, 1],
  ]);
});
