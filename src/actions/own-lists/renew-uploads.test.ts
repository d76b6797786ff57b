import { getArtworkData } from '@/api/content';
import type { ArtworkStatus } from '@/models/artwork-codes';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { renewUploads } from './renew-uploads';

jest.mock('@/api/content');

it('reads once what was still in progress', () => {
  const works = (statuses: ArtworkStatus[]) =>
    statuses.map((status, index) => createArtwork({ id: index + 1, status }));
  store.dispatch(setPortfolio(works(['READY', 'PENDING', 'FAILED', 'UPLOADING', 'UPLOAD_ABORTED'])));
  store.dispatch(setCollectedArtworks(works(['READY', 'PENDING'])));
  renewUploads();
  expect(jest.mocked(getArtworkData).mock.calls).toEqual([[2], [4]]);
});
