import { useState } from 'react';

import type { FilterChip } from '@/models/my-area-filters';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { findContent } from './contents';
import { describeSearch } from './describe-search';
import { SearchScreen } from './search-screen';
import { useOwnContent } from './use-own-content';

/** Searches the list that it was opened from, with chips to filter or sort the results. */
export function SearchOneList() {
  const { context, selectFilter } = useParams('SearchByUserContent');
  const content = findContent(context);
  const state = useOwnContent(content);
  const [query, setQuery] = useState('');
  const [chip, setChip] = useState<FilterChip | null>(null);

  const { loaded } = state;
  const chips = loaded ? content.getChips(loaded.items, loaded.sets) : [];
  const choose = (next: FilterChip | null) => {
    setQuery('');
    setChip(next);
  };

  return (
    <SearchScreen
      content={content}
      state={state}
      title={content.title}
      query={query}
      setQuery={setQuery}
      chip={chip}
      chips={
        chips.length
          ? { data: chips, selectedFilter: chip, setSelectedFilter: choose, selectFilter }
          : undefined
      }
      heading={describeSearch(content, query, chip)}
      waitingText={translate('placeholders').loadingAllContent}
    />
  );
}
