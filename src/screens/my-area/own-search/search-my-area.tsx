import { useState } from 'react';

import type { FilterChip } from '@/models/my-area-filters';
import { getMyAreaFilters } from '@/models/my-area-search-filters';
import { isPortfolioAvailable } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { OWN_CONTENTS } from './contents';
import { SearchScreen } from './search-screen';
import { useOwnContent } from './use-own-content';

/** Searches the user's own content, one kind at a time. */
export function SearchMyArea() {
  const hasPortfolio = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  const kinds = getMyAreaFilters(hasPortfolio);
  const [kind, setKind] = useState(kinds[0]);
  const content = OWN_CONTENTS[kind.key];
  const [query, setQuery] = useState('');
  const state = useOwnContent(content);

  const choose = (chip: FilterChip | null) => {
    // One kind is always chosen.
    if (!chip || state.isLoading) return;
    setQuery('');
    setKind(chip);
  };

  const { searching, in: within } = translate('placeholders');
  return (
    <SearchScreen
      content={content}
      state={state}
      query={query}
      setQuery={setQuery}
      chips={{ data: kinds, selectedFilter: kind, setSelectedFilter: choose, withCollapsing: false }}
      isLocked={state.isLoading}
      heading={query ? `${searching} "${query}" ${within} ${kind.label}` : kind.label}
      waitingText={translate('placeholders').plaeaseWait}
    />
  );
}
