import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { logSearch } from '@/messaging/analytics/search-events';

import { findQuickly, type QuickResults } from './quick-results';

/** People are still typing until then. */
const REST = 500;

/** Searches for a text while it is typed. Only the newest text counts: what still runs for another is dropped. */
export function useQuickSearch() {
  const [searchQuery, setSearchQuery] = useState('');
  const [isPending, setIsPending] = useState(false);
  const [results, setResults] = useState<QuickResults>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(0);

  const show = (found?: QuickResults) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setResults(found);
    setIsPending(false);
  };

  const search = async (query: string) => {
    // One letter finds half of everything.
    if (query.length === 1) return show();
    const own = newest.current;
    const found = await findQuickly(query);
    if (own !== newest.current) return;
    logSearch(false, query, null);
    show(found);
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
