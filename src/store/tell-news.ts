/** Call these after changing or deleting a work, a channel or a member: they update every copy in the app. */
import type { NewsOf, RecordKind, RecordNews } from '@/models/record-news';

import { getStore } from './live-store';
import { recordNews } from './record-news';

type Listener = (news: RecordNews) => void;

const listeners = new Set<Listener>();

/** Counts changes and starts of reads, to tell which came first. */
let clock = 0;
export const tickNews = () => ++clock;

/** How new the copies of each record are. */
const ages = new Map<string, number>();
const keyOf = (kind: RecordKind, id: number) => `${kind} ${Math.abs(id)}`;

/** Whether there was newer news of the record than a read that started at `readAt`. */
export const isOutdated = (kind: RecordKind, id: number, readAt: number) =>
  (ages.get(keyOf(kind, id)) ?? 0) > readAt;

function tell(news: RecordNews, at: number) {
  ages.set(keyOf(news.kind, news.id), at);
  getStore().dispatch(recordNews(news));
  listeners.forEach((listener) => listener(news));
}

/** `changes` may be the whole record, as it is now or was when its read started (`readAt`). */
export const tellChanged = <Kind extends RecordKind>(
  kind: Kind,
  id: number,
  changes: NonNullable<NewsOf<Kind>['changes']>,
  readAt = tickNews(),
) => tell({ kind, id: Math.abs(id), changes } as RecordNews, readAt);

export const tellGone = (kind: RecordKind, id: number) => tell({ kind, id: Math.abs(id) }, tickNews());

/** For copies outside the store; screens use `useWithNews`. Returns the unsubscribe function. */
export function hearNews(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
