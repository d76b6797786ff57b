import type { ApiResponse } from '@/models/api-response';
import type { RecordKind } from '@/models/record-news';
import { tellChanged, tellGone } from '@/store/tell-news';

import { isServiceFailure } from './auth-fetch';
import type { Fields } from './form';
import { post } from './post';
import { type Kinds, readRecord, withoutStandIns } from './records';

/**
 * Reads a single record; nothing after a failure, or when the service refuses it. Everyone who holds a copy hears how it
 * stands now, or that the service shows it no longer: it may have been changed or deleted on another device.
 */
export async function readAfresh<K extends RecordKind>(kind: K, path: string, fields: Fields, id?: number) {
  const reply = await post<ApiResponse<Kinds[K]>>(path, fields);
  const record = readRecord(kind, reply?.data);
  if (record) tellChanged(kind, record.id, withoutStandIns(kind, record));
  else if (id && reply?.message?.type === 'error' && !isServiceFailure(reply)) tellGone(kind, id);
  return record;
}
