import { useEffect, useEffectEvent, useState } from 'react';

import { type RecordNews, withNews } from '@/models/record-news';
import { hearNews } from '@/store/tell-news';

/**
 * The records that a screen holds by itself, in its state or its route's parameters, together with what became of them
 * since: `const works = useWithNews(loadedWorks)`. Slices of the store hear the same news.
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

/** Runs when a work, a channel or a member is gone: another device may have deleted it, and counts are old. */
export function useWhenGone(run: () => void) {
  const runNow = useEffectEvent(run);
  useEffect(() => hearNews(({ changes }) => void (changes ?? runNow())), []);
}
