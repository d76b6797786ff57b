/** Call these after changing or deleting a work, a channel or a member: they update every copy in the app. */
import type { NewsOf, RecordKind, RecordNews } from '@/models/record-news';

import { getStore } from './live-store';
import { recordNews } from './record-news';

type Listener = (news: RecordNews) => void;

const listeners = new Set<Listener>();

function tell(news: RecordNews) {
  getStore().dispatch(recordNews(news));
  listeners.forEach((listener) => listener(news));
}

/** `changes` may be the whole record, as it is now. */
export const tellChanged = <Kind extends RecordKind>(
  kind: Kind,
  id: number,
  changes: NonNullable<NewsOf<Kind>['changes']>,
) => tell({ kind, id: Math.abs(id), changes } as RecordNews);

export const tellGone = (kind: RecordKind, id: number) => tell({ kind, id: Math.abs(id) });

/** For copies outside the store; screens use `useWithNews`. Returns the unsubscribe function. */
export function hearNews(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
