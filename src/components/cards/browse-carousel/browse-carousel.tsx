import { type ReactElement, startTransition, useState } from 'react';

import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';

import { CardRow, type CardRowProps } from './card-row';

const DEFAULT_LIMIT = 15;

type OwnProps = 'items' | 'renderCard' | 'end' | 'hasBoldTitle' | 'onShowAll' | 'hasButton';

interface BrowseCarouselProps<Item> extends Omit<CardRowProps<Item>, OwnProps> {
  load: (limit: number) => Promise<Item[] | undefined>;
  /** Tab of Search that lists all of them. */
  route: RouteName;
  renderCard: (item: Item, index: number, items: Item[]) => ReactElement;
  renderMoreCard: (onPress: () => void) => ReactElement;
}

/**
 * The first items of a list, with a link to all of them. Shows placeholders while loading, so that the page doesn't
 * jump.
 */
export function BrowseCarousel<Item>({
  load,
  route,
  renderCard,
  renderMoreCard,
  ...row
}: BrowseCarouselProps<Item>) {
  const { limit, noMoreButton } = row.data;
  const [loaded, setItems] = useState<Item[]>();
  const items = useWithNews(loaded);

  useRead(
    'items',
    () => load(limit || DEFAULT_LIMIT),
    // In a transition, scrolling goes on while the cards are rendered.
    (answer) => startTransition(() => setItems(answer)),
  );

  const openAll = () => NavigationService.navigate(route, {});
  return (
    <CardRow
      {...row}
      items={items ?? []}
      renderCard={(item, index) => renderCard(item, index, items ?? [])}
      end={renderMoreCard(openAll)}
      onShowAll={openAll}
      hasButton={!noMoreButton}
    />
  );
}
