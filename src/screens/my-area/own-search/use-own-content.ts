import { useEffect, useState } from 'react';

import { useWithNews } from '@/hooks/use-with-news';

import type { OwnContent } from './contents';
import { createSearch } from './search-index';

type Read = Awaited<ReturnType<OwnContent['read']>>;

/**
 * Loads the whole list, and again when `content` changes. After a failed request `isLoading` is false and
 * `loaded` undefined.
 */
export function useOwnContent(content: OwnContent) {
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ content: OwnContent; attempt: number; read?: Read }>();

  useEffect(() => {
    let isAwaited = true;
    void content.read().then((read) => {
      if (isAwaited) setAnswer({ content, attempt, read });
    });
    return () => {
      isAwaited = false;
    };
  }, [content, attempt]);

  const isLoading = answer?.content !== content || answer.attempt !== attempt;
  const read = useWithNews(isLoading ? undefined : answer.read);
  const loaded = read && { items: read.items, sets: read.sets ?? [], search: createSearch(read.items) };
  return { isLoading, loaded, retry: () => setAttempt(attempt + 1) };
}
