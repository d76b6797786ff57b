import { useRef, useState } from 'react';

import { useWithNews } from '@/hooks/use-with-news';
import { logSearch } from '@/messaging/analytics/search-events';

import { findQuickly, type QuickResults } from './quick-results';

/** The pause in typing before a search starts, in milliseconds. */
const REST = 500;

/** A single letter has too many hits. A Chinese character or a Korean syllable can be a whole word. */
export const isTooShort = (query: string) => /^[^\u3400-\ud7a3]$/.test(query);

/** Searches for a text while it is typed. Responses for older texts are ignored. */
export function useQuickSearch() {
  const [searchQuery, setSearchQuery] = useState('');
  const [isPending, setIsPending] = useState(false);
  const [found, setResults] = useState<QuickResults>();
  const results = useWithNews(found);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(0);

  const show = (next?: QuickResults) => {
    setResults(next);
    setIsPending(false);
  };

  const search = async (query: string) => {
    if (isTooShort(query)) return show();
    const own = newest.current;
    const hits = await findQuickly(query);
    logSearch(false, query, null);
    if (own !== newest.current) return;
    show(hits);
  };

  const changeQuery = (text: string) => {
    clearTimeout(timer.current);
    newest.current += 1;
    setSearchQuery(text);
    const isBlank = text.trim() === '';
    setIsPending(!isBlank);
    if (!isBlank) timer.current = setTimeout(() => void search(text), REST);
  };

  const clear = () => {
    changeQuery('');
    show();
  };

  return { searchQuery, isPending, results, changeQuery, clear };
}
