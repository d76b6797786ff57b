/*
 * Runs fetchArtwork over a private link whose first read comes back empty, and tells by the title
 * of the result which later read, if any, supplied the work.
 */
import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer, isPublishActive } from '@/api/transfers';
import { createArtwork } from '@/view-models/testing/records';

import { fetchArtwork } from './use-artwork';

jest.mock('@/api/content');
jest.mock('@/api/transfers');

const artwork = createArtwork({ id: 5 });
const transferParams = { type: 'artworkTransfer', transferArtworkID: '5', publishUniqueSeq: 'CODE' } as never;

it.each([
  ['is read again over the link when the reply got lost', true, 'linked'],
  ['stays as it was when nothing can be reached', 'error' as const, undefined],
  ['is read without the link once that is used up', false, 'own'],
])('the page of a private link %s', async (_, isActive, title) => {
  jest.mocked(getArtworkDataFromTransfer).mockResolvedValueOnce(undefined);
  jest.mocked(getArtworkDataFromTransfer).mockResolvedValueOnce({ ...artwork, title: 'linked' });
  jest.mocked(isPublishActive).mockResolvedValue(isActive);
  jest.mocked(getArtworkData).mockResolvedValue({ ...artwork, title: 'own' });
  expect((await fetchArtwork({ artwork, transferParams }))?.title).toBe(title);
  // Two of the cases take only the first queued reply. The reset drops the other, which the next
  // case would otherwise get as its first read.
  jest.mocked(getArtworkDataFromTransfer).mockReset();
});
