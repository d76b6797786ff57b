import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer } from '@/api/transfers';

import type { OpenedArtwork } from './opened-artwork';

/** The work as the service holds it now, seen as it was opened: through its channel or a private link. */
export async function fetchArtwork({ artwork: { id, relatesTo }, channel, transferParams }: OpenedArtwork) {
  const fetched = transferParams
    ? await getArtworkDataFromTransfer(id, transferParams.publishUniqueSeq, transferParams.password)
    : await getArtworkData(id, channel?.id);
  return fetched && { ...fetched, relatesTo };
}
