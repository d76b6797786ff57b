import { PagedList, type PagedListProps } from '@/components/lists/paged-list/paged-list';
import { usePlayingCard } from '@/hooks/use-playing-card';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Artwork } from '@/models/artwork';
import { getParamsForColumns, MAX_ARTWORK_CARD_WIDTH } from '@/theme/metrics';
import { isProcessing } from '@/view-models/artwork-media';

import { ArtworkInfoPageCard } from './artwork-info-page-card';
import type { ArtworkListPlace } from './open-listed-artwork';

type OwnProps = 'renderItem' | 'getKey' | 'numberOfColumns' | 'isMasonry' | 'viewability';

interface ArtworkListProps extends Omit<PagedListProps<Artwork>, OwnProps> {
  /** Passed to the page that a press on a work opens, along with the list itself. */
  place: Omit<ArtworkListPlace, 'artworks' | 'index'>;
  /** Marks hidden works of others. */
  showHiddenLabel?: boolean;
  /** Preferred column width. */
  cardWidth?: number;
  /** Opens works without the pager, e.g. for search results in a list that the store holds. */
  opensAlone?: boolean;
  /** Plays no films. */
  isStill?: boolean;
}

/** Works on large cards, below each other on phones. */
export function ArtworkList({
  place,
  showHiddenLabel,
  cardWidth = MAX_ARTWORK_CARD_WIDTH,
  opensAlone = false,
  isStill = false,
  ...list
}: ArtworkListProps) {
  const { width } = useDebouncedWindowDimensions();
  const { isWideScreen, numberOfColumns, columnWidth } = getParamsForColumns(width, cardWidth);
  const { currentIndex, viewabilityProps } = usePlayingCard();
  // The pager gets only the works that have finished processing.
  const ready = list.paging.items.filter(({ status }) => !isProcessing(status));
  const places = new Map(ready.map(({ id }, index) => [id, index]));

  return (
    <PagedList
      {...list}
      viewability={isStill ? undefined : viewabilityProps}
      numberOfColumns={isWideScreen ? numberOfColumns : 1}
      getKey={({ id }) => `artwork-${id}`}
      renderItem={(artwork, index) => (
        <ArtworkInfoPageCard
          {...place}
          artwork={artwork}
          artworks={opensAlone ? undefined : ready}
          index={places.get(artwork.id)}
          isCurrent={index === currentIndex}
          showHiddenLabel={showHiddenLabel}
          columnWidth={isWideScreen ? columnWidth : undefined}
        />
      )}
    />
  );
}
