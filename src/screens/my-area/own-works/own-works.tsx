import { useState } from 'react';

import { ArtworkList } from '@/components/cards/artwork-card/artwork-list';
import { UploadAwButton } from '@/components/controls/upload-button';
import { NoContent } from '@/components/lists/no-content';
import { ANALYTICS_ORIGINS, ENTITY_LISTS } from '@/messaging/analytics/names';
import type { FilterChip } from '@/models/my-area-filters';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { FLOATING_BUTTON_ROOM } from '@/theme/metrics';

import { countLoaded } from '../count-loaded';
import { OwnListScreen } from '../own-list-screen';
import { type OwnArea, PORTFOLIO, VAULT } from './own-areas';
import { useOwnWorks } from './use-own-works';
import { useRequests } from './use-requests';

export const Portfolio = () => <OwnWorks area={PORTFOLIO} />;
export const Vault = () => <OwnWorks area={VAULT} />;

/** All works of the user's portfolio or vault, with chips to filter by part or set. */
function OwnWorks({ area }: { area: OwnArea }) {
  const { type, context, title, from } = area;
  const chips = useAppSelector(area.selectFilters);
  const [filter, setFilter] = useState<FilterChip | null>(null);
  const { works, refresh, total } = useOwnWorks(area, filter);
  useRequests({ chips, choose: setFilter, refresh });

  return (
    <OwnListScreen
      title={title}
      counter={
        works.hasFailed
          ? undefined
          : countLoaded(works.items.length, total, translate('subtitles').artworks, filter?.label)
      }
      context={context}
      type={ENTITY_LISTS.ARTWORKS}
      filtersData={chips}
      selectedFilter={filter}
      setSelectedFilter={setFilter}
      renderList={(scrollHandler) => (
        <ArtworkList
          paging={works}
          place={{
            context,
            from,
            origin: ANALYTICS_ORIGINS.MY_AREA_ARTWORKS_PAGE,
            selectedContentKey: filter?.key,
          }}
          showHiddenLabel={type === 'portfolio'}
          empty={<NoContent contentType={type} />}
          scrollHandler={scrollHandler}
          roomBelow={FLOATING_BUTTON_ROOM}
        />
      )}
    >
      <UploadAwButton />
    </OwnListScreen>
  );
}
