import { useEffect, useState } from 'react';

import type { ArtworkSet } from '@/models/artwork';

import type { OwnContent } from './contents';
import { createSearch, type Entry } from './search-index';

interface Loaded {
  items: Entry[];
  sets: ArtworkSet[];
  search: (query: string) => Entry[];
}

/** Reads the whole list, and anew for another one. Without an answer neither `isLoading` nor `loaded` is there. */
export function useOwnContent(content: OwnContent) {
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ content: OwnContent; attempt: number; loaded?: Loaded }>();

  useEffect(() => {
    let isAwaited = true;
    void content.read().then((read) => {
      if (!isAwaited) return;
      const loaded = read && { items: read.items, sets: read.sets ?? [], search: createSearch(read.items) };
      setAnswer({ content, attempt, loaded });
    });
    return () => {
      isAwaited = false;
    };
  }, [content, attempt]);

  const isLoading = answer?.content !== content || answer.attempt !== attempt;
  return { isLoading, loaded: isLoading ? undefined : answer.loaded, retry: () => setAttempt(attempt + 1) };
}
