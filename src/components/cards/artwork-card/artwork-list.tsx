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
  /** What a press on a work hands on, beside the list itself. */
  place: Omit<ArtworkListPlace, 'artworks' | 'index'>;
  /** Marks hidden works of others. */
  showHiddenLabel?: boolean;
  /** That the columns aim at. */
  cardWidth?: number;
  /** For lists that nobody leafs through, such as what a search found in one that the store holds. */
  opensAlone?: boolean;
  /** No film plays, also where a card is in view. */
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
  // People leaf through what can be shown.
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
