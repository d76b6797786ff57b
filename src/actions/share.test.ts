/*
 * Checks which link is built for a work or channel, when sharing is refused and with what words,
 * and how a hidden account is treated. The share sheet, toast and system alert are mocked, so the
 * tests read the recorded calls, while the alert for the owner is read from the real store.
 */
import { share } from '@/platform/share';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { getShareLink, shareAccount, shareArtwork, shareChannel } from './share';

jest.mock('@/environment/environment', () => ({
  ...jest.requireActual('@/environment/environment'),
  // A fixed host lets the expected links be written out in full; the rest of the module stays
  // real.
  getURL: () => 'https://web',
}));
jest.mock('@/platform/share');
jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

const work = createArtwork({ id: 5 });
const hiddenWork = createArtwork({ id: 5, visible: false });
const artcast = createChannel({ type: 'AC' });
/**
 * Must equal the user id that the test records carry as uploader and creator, since the texts for
 * owners are chosen by that comparison.
 */
const OWNER = 1;
const OTHER = 2;

// The helpers below read all recorded calls, so calls left from an earlier case would show up in
// the next.
beforeEach(() => jest.clearAllMocks());

it('leads to the work where others can see it, else to the channel that holds it', () => {
  expect(
    [
      [work, artcast],
      [hiddenWork, artcast],
      [undefined, artcast],
      [work, undefined],
      [undefined, undefined],
    ].map(([artwork, channel]) => getShareLink(artwork as typeof work, channel as typeof artcast)),
  ).toEqual([
    'https://web/channel/9-blue-hours?artworkId=5',
    'https://web/channel/9-blue-hours',
    'https://web/channel/9-blue-hours',
    'https://web/artwork/5',
    undefined,
  ]);
});

const shared = () => jest.mocked(share).mock.calls.map(([{ message }]) => message);
/**
 * The first 25 characters are enough to tell the texts apart.
 */
const told = () => jest.mocked(showShortToast).mock.calls.map(([text]) => text.slice(0, 25));

it.each([
  ['a hidden work of a visible channel', () => shareArtwork(hiddenWork, artcast, OTHER), []],
  ['a hidden work', () => shareArtwork(hiddenWork, undefined, OTHER), ['Sorry, this artwork can n']],
  ['an own hidden work', () => shareArtwork(hiddenWork, undefined, OWNER), ['Artwork is hidden. If you']],
  [
    'a hidden artcast',
    () => shareChannel({ ...artcast, visible: false }, OTHER),
    ['Sorry, this artcast can n'],
  ],
  [
    'a work of a hidden catalogue',
    () => shareArtwork(work, createChannel({ visible: false }), OTHER),
    ['Sorry, this catalog can n'],
  ],
  [
    'an own hidden catalogue',
    () => shareChannel(createChannel({ visible: false }), OWNER),
    ['Catalog is hidden. If you'],
  ],
])('shares %s, or says why not', async (_, attempt, reasons) => {
  // An empty list of reasons stands for success: the call then gives true and one link is shared.
  expect(await attempt()).toBe(reasons.length ? undefined : true);
  expect(told()).toEqual(reasons);
  // The message is the bare link, as in the branch for systems other than iOS, where the title is
  // passed separately. The work is hidden, so the link has no artworkId.
  expect(shared()).toEqual(reasons.length ? [] : ['https://web/channel/9-blue-hours']);
});

it('leads the owner of a hidden account to what hides it, and tells others that it is private', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  await shareAccount(false, 'Ada', 'ada', true);
  const [title, , buttons] = store.getState().alert.currentAlert!;
  expect(title).toBe('Please make your account visible');
  // Pressing the alert's first button must lead to the profile form.
  buttons?.[0]?.onPress?.('');
  expect(navigate).toHaveBeenCalledWith('EditProfile');

  await shareAccount(false, 'Ada', 'ada');
  expect(systemAlert).toHaveBeenCalledWith('Message', 'This content is currently private');
  // Checked before the visible account is shared, so it covers both refusals.
  expect(shared()).toEqual([]);
  await shareAccount(true, 'Ada', 'ada');
  expect(shared()).toEqual(['Ada\nhttps://web/member/ada']);
});
