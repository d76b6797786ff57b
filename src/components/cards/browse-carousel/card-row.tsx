import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/lists/list-header/list-header';
import { SkeletonListHeader } from '@/components/lists/list-header/skeleton-list-header';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { LANGUAGE, translate } from '@/strings/translate';
import type { IconName } from '@/theme/icon-names';

import { CARD_GAP, CardList, type CardListProps } from './card-list';

const SKELETONS = 6;
const SKELETONS_UNDER_HEADING = 10;

export interface CardRowProps<Item> extends CardListProps<Item> {
  /** The section in the published layout. */
  data: DiscoverLayoutItem;
  /** Placeholder card, rendered while there are no items. */
  renderSkeleton?: (index: number) => ReactElement;
  /** Left padding that aligns the first placeholder with the first card. */
  skeletonInset?: number;
  /** Shows the heading itself over the placeholders, and `end` after them. */
  isHeadingReady?: boolean;
  hasBoldTitle?: boolean;
  icon?: IconName;
  buttonText?: string;
  /** Opens the full list, from the title and from the button beside it. */
  onShowAll?: () => void;
  hasButton?: boolean;
}

/** A section of Home or Search: a heading and a horizontal list of cards. */
export function CardRow<Item>({
  data,
  items,
  getKey,
  cardWidth,
  renderCard,
  renderSkeleton,
  skeletonInset = 0,
  isHeadingReady = false,
  end,
  hasBoldTitle = true,
  icon,
  buttonText = translate('buttons').showAll,
  onShowAll,
  hasButton = Boolean(onShowAll),
}: CardRowProps<Item>) {
  const subtitle = data.subtitle?.[LANGUAGE];
  const skeletons =
    !items.length &&
    renderSkeleton &&
    Array.from({ length: isHeadingReady ? SKELETONS_UNDER_HEADING : SKELETONS }, (_, index) =>
      renderSkeleton(index),
    );
  if (skeletons && !isHeadingReady) {
    return (
      <View>
        <SkeletonListHeader subtitleVisible={Boolean(subtitle)} />
        <View style={[styles.skeletons, { paddingLeft: skeletonInset }]}>{skeletons}</View>
      </View>
    );
  }
  return (
    <View>
      <ListHeader
        title={data.title?.[LANGUAGE]}
        subtitle={subtitle}
        boldTitle={hasBoldTitle}
        buttonText={buttonText}
        icon={icon}
        noMore={!hasButton}
        onPress={onShowAll}
      />
      <CardList
        items={items}
        getKey={getKey}
        cardWidth={cardWidth}
        renderCard={renderCard}
        empty={
          skeletons ? (
            <View style={{ flexDirection: 'row', marginHorizontal: skeletonInset - CARD_GAP }}>
              {skeletons}
            </View>
          ) : undefined
        }
        end={end}
      />
    </View>
  );
}

const styles = StyleSheet.create({ skeletons: { flexDirection: 'row', overflow: 'hidden' } });
