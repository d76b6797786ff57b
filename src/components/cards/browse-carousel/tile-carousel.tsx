import type { ReactElement } from 'react';

import { SkeletonTile } from '@/components/cards/picture-tile/skeleton-tile';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useLoadMissing } from '@/hooks/use-read';
import { MAX_SCREEN_WIDTH, MAX_THEME_CARD_WIDTH } from '@/theme/metrics';

import { CARD_GAP } from './card-list';
import { CardRow, type CardRowProps } from './card-row';

/** On phones two tiles fit, and the edge of a third. */
const getTileWidth = (windowWidth: number) =>
  windowWidth > MAX_SCREEN_WIDTH ? MAX_THEME_CARD_WIDTH : (windowWidth - 3 * CARD_GAP) / 2.1;

type SharedProps = 'data' | 'items' | 'getKey' | 'hasBoldTitle' | 'onShowAll';

interface TileCarouselProps<Item> extends Pick<CardRowProps<Item>, SharedProps> {
  /** Loads the items into the store, which many screens share. */
  load: () => Promise<void>;
  /** The page is being refreshed: loads again. */
  isRefresh: boolean;
  /** Shows placeholders while there are no items. */
  hasPlaceholder?: boolean;
  renderTile: (item: Item, width: number) => ReactElement;
  renderEnd?: (width: number) => ReactElement;
}

/** A horizontal list of subjects, each a picture with its name. */
export function TileCarousel<Item>({
  load,
  isRefresh,
  hasPlaceholder = true,
  renderTile,
  renderEnd,
  ...row
}: TileCarouselProps<Item>) {
  const { width: windowWidth } = useDebouncedWindowDimensions();
  const width = getTileWidth(windowWidth);

  useLoadMissing(!row.items.length, load);
  useDidUpdate(() => isRefresh && void load(), [isRefresh]);

  return (
    <CardRow
      {...row}
      cardWidth={width}
      renderCard={(item) => renderTile(item, width)}
      renderSkeleton={hasPlaceholder ? (index) => <SkeletonTile key={index} width={width} /> : undefined}
      end={renderEnd?.(width)}
    />
  );
}
