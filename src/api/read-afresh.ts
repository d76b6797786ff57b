import type { ApiResponse } from '@/models/api-response';
import type { RecordKind } from '@/models/record-news';
import { isOutdated, tellChanged, tellGone, tickNews } from '@/store/tell-news';

import type { Fields } from './form';
import { post } from './post';
import { type Kinds, readRecord, withoutStandIns } from './records';

interface Listed {
  id: number;
  /** Returns the record in a list, if it exists. */
  list: (ids: number[]) => Promise<unknown[] | undefined>;
}

/** A refusal may be temporary; only an empty list for this id means that the record is gone. */
async function tellIfGone(kind: RecordKind, { id, list }: Listed) {
  if ((await list([id]))?.length === 0) tellGone(kind, id);
}

/**
 * Reads a single record; undefined on failure or when the service refuses it. Updates or removes all copies
 * in the app, since another device may have changed or deleted the record. A reply that is older than what
 * the copies already show is read again.
 */
export async function readAfresh<K extends RecordKind>(
  kind: K,
  path: string,
  fields: Fields,
  listed?: Listed,
): Promise<Kinds[K] | undefined> {
  const readAt = tickNews();
  const reply = await post<ApiResponse<Kinds[K]>>(path, fields);
  const record = readRecord(kind, reply?.data);
  if (record && isOutdated(kind, record.id, readAt)) return readAfresh(kind, path, fields, listed);
  if (record) tellChanged(kind, record.id, withoutStandIns(kind, record), readAt);
  else if (listed && reply?.message?.type === 'error') void tellIfGone(kind, listed);
  return record;
}
