import type { ApiResponse } from '@/models/api-response';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import type { Fields } from './form';
import { post } from './post';
import { readRecords } from './records';

/** A page of a list: up to `limit` items (0 asks for all) after the first `offset`. */
export const page = (path: string, limit: number, offset: number, load?: number) =>
  `${path}/${limit}/${offset}${load === undefined ? '' : `?load=${load}`}`;

export interface Lists {
  artworks?: Artwork[];
  collections?: ArtworkSet[];
  channels?: Channel[];
  users?: Member[];
}

/** The lists in a reply; one that the service didn't send is absent, and all are after a failure. */
export const listsIn = (reply: ApiResponse<Lists> | undefined): Lists => ({
  artworks: readRecords('artwork', reply?.data?.artworks),
  collections: readRecords('set', reply?.data?.collections),
  channels: readRecords('channel', reply?.data?.channels),
  users: readRecords('member', reply?.data?.users),
});

export const readLists = async (path: string, fields?: Fields): Promise<Lists> =>
  listsIn(await post<ApiResponse<Lists>>(path, fields));
