/*
 * Checks which works are read again after two overlapping renewals, and in which order.
 */
import { getArtworkData } from '@/api/content';
import type { ArtworkStatus } from '@/models/artwork-codes';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { renewUploads } from './renew-uploads';

jest.mock('@/api/content');

const readIds = () => jest.mocked(getArtworkData).mock.calls.map(([id]) => id);

it('reads once what was still in progress, with one call at a time, however often people return', async () => {
  const works = (statuses: ArtworkStatus[]) =>
    statuses.map((status, index) => createArtwork({ id: index + 1, status }));
  store.dispatch(setPortfolio(works(['READY', 'PENDING', 'FAILED', 'UPLOADING', 'UPLOAD_ABORTED'])));
  store.dispatch(setCollectedArtworks(works(['READY', 'PENDING'])));
  // Not awaited, so the first renewal stops at its first request, for work 2. Work 2 is in both
  // lists but is read once.
  const left = renewUploads();
  expect(readIds()).toEqual([2]);
  await Promise.all([left, renewUploads()]);
  // The second renewal starts again at 2. The first then sees that it is outdated and stops, so
  // only the second reads 4.
  expect(readIds()).toEqual([2, 2, 4]);
});
