import { useState } from 'react';

import { useDidUpdate } from '@/hooks/use-did-update';
import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';

/**
 * Loads a section's content on mount and whenever `key` changes. A load that fails or returns undefined keeps
 * the current content.
 */
export function useContent<Content>(
  load: (held?: Content) => Promise<Content | undefined>,
  key: string | number = '',
) {
  const [loaded, setContent] = useState<Content>();
  const content = useWithNews(loaded);
  const [settledKey, setSettledKey] = useState<string | number>();

  useRead(
    key,
    () => load(content),
    (answer) => {
      if (answer !== undefined) setContent(answer);
      setSettledKey(key);
    },
  );

  return { content, isLoading: settledKey !== key };
}

/** How many refreshes of Home have started since the section mounted. */
export function useRefreshCount(isRefreshing: boolean) {
  const [count, setCount] = useState(0);
  useDidUpdate(() => {
    if (isRefreshing) setCount((held) => held + 1);
  }, [isRefreshing]);
  return count;
}
