import type { ReactElement } from 'react';

import type { ArtworkListPlace } from '@/components/cards/artwork-card/open-listed-artwork';
import { PagedList, type PagedListProps } from '@/components/lists/paged-list/paged-list';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Artwork } from '@/models/artwork';
import { getParamsForColumns, MAX_MASONRY_ARTWORK_CARD_WIDTH } from '@/theme/metrics';
import { isProcessing } from '@/view-models/artwork-media';
import { isPortrait } from '@/view-models/artwork-rotation';

import { ArtworkCardImage } from './artwork-card-image';

type OwnList = 'renderItem' | 'getKey' | 'numberOfColumns' | 'isMasonry';

interface ArtworkMasonryProps extends Omit<PagedListProps<Artwork>, OwnList> {
  /** Passed to the page that a press on a work opens, along with the list itself. */
  place: Omit<ArtworkListPlace, 'artworks' | 'index'>;
  isUserAuthorized?: boolean;
  /** Approximate width of the columns. */
  targetWidth?: number;
  /** Number of columns on a phone. */
  narrowColumns?: number;
  /** Height divided by width of the tiles. */
  uprightRatio: number;
  otherRatio: number;
  /** Rendered below each tile. */
  renderFooter?: (artwork: Artwork, width: number) => ReactElement;
}

/** Works as pictures in columns; upright works get taller tiles. */
export function ArtworkMasonry({
  place,
  isUserAuthorized,
  targetWidth = MAX_MASONRY_ARTWORK_CARD_WIDTH,
  narrowColumns = 1,
  uprightRatio,
  otherRatio,
  renderFooter,
  ...list
}: ArtworkMasonryProps) {
  const { width: windowWidth } = useDebouncedWindowDimensions();
  const { numberOfColumns, columnWidth: width } = getParamsForColumns(
    windowWidth,
    targetWidth,
    undefined,
    undefined,
    narrowColumns,
  );
  const artworks = list.paging.items;
  const getHeight = ({ display_guidelines, status }: Artwork) =>
    width * (isPortrait(display_guidelines) && !isProcessing(status) ? uprightRatio : otherRatio);

  return (
    <PagedList
      {...list}
      isMasonry
      numberOfColumns={numberOfColumns}
      getKey={({ id }) => `artwork-${id}`}
      renderItem={(artwork) => (
        <>
          <ArtworkCardImage
            {...place}
            artwork={artwork}
            artworks={artworks}
            isUserAuthorized={isUserAuthorized}
            width={width}
            height={getHeight(artwork)}
          />
          {renderFooter?.(artwork, width)}
        </>
      )}
    />
  );
}
