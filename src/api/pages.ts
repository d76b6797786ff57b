import type { ApiResponse } from '@/models/api-response';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import type { Fields } from './form';
import { post } from './post';
import { type Kind, type Kinds, readRecord, readRecords } from './records';

/** A page of a list: up to `limit` items (0 asks for all) after the first `offset`. */
export const page = (path: string, limit: number, offset: number, load?: number) =>
  `${path}/${limit}/${offset}${load === undefined ? '' : `?load=${load}`}`;

export interface Lists {
  artworks?: Artwork[];
  collections?: ArtworkSet[];
  channels?: Channel[];
  users?: Member[];
}

/** The lists in a reply; undefined when the service didn't send them, and on failure. */
export const listsIn = (reply: ApiResponse<Lists> | undefined): Lists => ({
  artworks: readRecords('artwork', reply?.data?.artworks),
  collections: readRecords('set', reply?.data?.collections),
  channels: readRecords('channel', reply?.data?.channels),
  users: readRecords('member', reply?.data?.users),
});

/** A single record; undefined on failure or when the service refuses it. */
export const readOne = async <K extends Kind>(kind: K, path: string, fields?: Fields) =>
  readRecord(kind, (await post<ApiResponse<Kinds[K]>>(path, fields))?.data);

export const readList = async <Key extends keyof Lists>(
  key: Key,
  path: string,
  fields?: Fields,
): Promise<Lists[Key]> => listsIn(await post<ApiResponse<Lists>>(path, fields))[key];
