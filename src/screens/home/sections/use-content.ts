import { useEffect, useEffectEvent, useState } from 'react';

import { usePageReloads } from '@/hooks/page-reloads';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useWithNews } from '@/hooks/use-with-news';

const isEmpty = (content: unknown) => !content || (Array.isArray(content) && !content.length);

/**
 * What a section shows, read when it appears, whenever `key` changes, and with each load of Home while there is nothing.
 * A load that fails, or gives nothing, leaves what is there.
 */
export function useContent<Content>(
  load: (held?: Content) => Promise<Content | undefined>,
  key: string | number = '',
) {
  const [loaded, setContent] = useState<Content>();
  const content = useWithNews(loaded);
  const [settledKey, setSettledKey] = useState<string | number>();

  const reloads = usePageReloads();
  const read = useEffectEvent(() => load(content));
  const isComplete = useEffectEvent(() => settledKey === key && !isEmpty(content));
  useEffect(() => {
    if (isComplete()) return;
    let isNewest = true;
    const keep = (answer?: Content) => {
      if (!isNewest) return;
      if (answer !== undefined) setContent(answer);
      setSettledKey(key);
    };
    read().then(keep, () => keep());
    return () => {
      isNewest = false;
    };
  }, [key, reloads]);

  return { content, isLoading: settledKey !== key };
}

/** How often Home has begun to load its structure anew since the section appeared. */
export function useRefreshCount(isRefreshing: boolean) {
  const [count, setCount] = useState(0);
  useDidUpdate(() => {
    if (isRefreshing) setCount((held) => held + 1);
  }, [isRefreshing]);
  return count;
}
