/*
 * Stores a link, calls `handleDeepLinkOnScreen` and checks that the mocked handler receives it,
 * and whether storage still holds it at that moment.
 */
import { deepLinkHandler, PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { getItem, setItem } from '@/platform/storage';
import { setDiscoverLayoutPresetKey } from '@/store/layouts';
import { store } from '@/store/store';

import { handleDeepLinkOnScreen } from './pending-link';

jest.mock('@/messaging/links/deep-link-handler', () => ({ PENDING_LINK: 'url', deepLinkHandler: jest.fn() }));

const PAIRING = 'https://orvo.example/add-device?deviceId=5';
const ARTWORK = 'https://orvo.example/artwork/1003';

// Only the pairing link after a sign-up with the "forYou" layout is kept; changing any one of the
// three removes it.
it.each([
  ['opens once', ARTWORK, true, 'forYou', null],
  ['stays for the screen that pairs the display after a sign-up', PAIRING, true, 'forYou', PAIRING],
  ['pairs from here where that screen is left out', PAIRING, true, 'collect', null],
  ['pairs from here after a sign-in', PAIRING, false, 'forYou', null],
])('a link that waited %s', async (_, link, fromSignup, layout, kept) => {
  store.dispatch(setDiscoverLayoutPresetKey(layout));
  await setItem(PENDING_LINK, link);
  let storedMeanwhile: string | null = null;
  // Storage is read inside the handler, which proves that the link is removed before it is opened
  // and not afterwards.
  jest.mocked(deepLinkHandler).mockImplementation(async () => {
    storedMeanwhile = await getItem(PENDING_LINK);
  });
  await handleDeepLinkOnScreen(fromSignup);
  expect(jest.mocked(deepLinkHandler).mock.lastCall?.[0]).toBe(link);
  expect(storedMeanwhile).toBe(kept);
});
