import type { Artwork } from '@/models/artwork';

import { createAction } from './build-slice';

/** A work was deleted: every slice that lists it lets it go. */
export const forgetArtwork = createAction<Artwork['id']>('FORGET_ARTWORK');
