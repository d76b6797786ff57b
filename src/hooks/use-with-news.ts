import { useEffect, useEffectEvent, useState } from 'react';

import { type RecordNews, withNews } from '@/models/record-news';
import { hearNews } from '@/store/tell-news';

/**
 * Keeps the records in a screen's state or route parameters up to date with changes made elsewhere: `const works =
 * useWithNews(loadedWorks)`. The store's slices get the same updates.
 */
export function useWithNews<Held>(held: Held): Held {
  const [heard, setHeard] = useState({ held, now: held });
  const take = useEffectEvent((news: RecordNews) =>
    setHeard((last) => {
      const before = last.held === held ? last.now : held;
      const now = withNews(before, news);
      return now === before ? last : { held, now };
    }),
  );
  useEffect(() => hearNews((news) => take(news)), []);
  return heard.held === held ? heard.now : held;
}

/** Runs when a work, a channel or a member was deleted, perhaps on another device: counts are out of date. */
export function useWhenGone(run: () => void) {
  const runNow = useEffectEvent(run);
  useEffect(() => hearNews(({ changes }) => void (changes ?? runNow())), []);
}
