/*
 * Shows the categories from the store as a carousel of picture tiles, and opens the search results
 * for the one pressed. The component keeps no copy: loadCategories is handed to the carousel, and
 * the tiles are selected from the store on each render.
 */
import { loadCategories } from '@/actions/load-art-metadata';
import { PictureTile } from '@/components/cards/picture-tile/picture-tile';
import { logBrowseByMediaType } from '@/messaging/analytics/search-events';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import type { Category } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { normilizeLink } from '@/view-models/media-links';

import { TileCarousel } from './tile-carousel';

/** Categories listed along with the chosen one: prints come with paintings, drawings and designs. */
const ADDITIONAL_TYPES: Partial<Record<string, string[]>> = { PR: ['PT', 'DW', 'DG'] };

function openMediaType(data: Category) {
  logBrowseByMediaType(data.code);
  // For 'PR' this is ['PT', 'DW', 'DG']; for other codes it is undefined, and the spread below
  // then leaves the parameter out altogether.
  const additionalTypes = ADDITIONAL_TYPES[data.code];
  NavigationService.push('SearchResultByMediaType', {
    data,
    from: translate('from').overview,
    ...(additionalTypes && { additionalTypes }),
  });
}

interface MediaTypesListProps {
  data: DiscoverLayoutItem;
  isRefresh?: boolean;
}

/** Kinds of artworks by their medium, on Home and on the overview of Search. */
export function MediaTypesList({ data, isRefresh = false }: MediaTypesListProps) {
  const categories = useAppSelector(({ artMetadata }) => artMetadata.categories);
  // Tiles need both the featured flag and a thumbnail, but hasPlaceholder looks at the unfiltered
  // list. Categories that are loaded with none featured therefore give an empty row, not a lasting
  // placeholder.
  return (
    <TileCarousel
      data={data}
      items={categories.filter(({ featured, thumbnail_path }) => featured && thumbnail_path)}
      load={loadCategories}
      isRefresh={isRefresh}
      hasPlaceholder={!categories.length}
      getKey={({ code, id }) => `media-type-${code}-${id}`}
      renderTile={(category, width) => (
        <PictureTile
          uri={normilizeLink(category.thumbnail_path ?? '')}
          name={category.name}
          width={width}
          onPress={() => openMediaType(category)}
        />
      )}
    />
  );
}
