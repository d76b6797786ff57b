import type { ApiResponse } from '@/models/api-response';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import type { Fields } from './form';
import { post } from './post';

/** A page of a list: up to `limit` items (0 asks for all) after the first `offset`. */
export const page = (path: string, limit: number, offset: number, load?: number) =>
  `${path}/${limit}/${offset}${load === undefined ? '' : `?load=${load}`}`;

export interface Lists {
  artworks?: Artwork[];
  collections?: ArtworkSet[];
  channels?: Channel[];
  users?: Member[];
}

/** The lists in a reply; none of them after a failure. */
export async function readLists(path: string, fields?: Fields): Promise<Lists> {
  return (await post<ApiResponse<Lists>>(path, fields))?.data ?? {};
}
