import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/list-header/list-header';
import { SkeletonListHeader } from '@/components/list-header/skeleton-list-header';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { LANGUAGE, translate } from '@/strings/translate';

const DEFAULT_LIMIT = 15;
const SKELETONS = 6;
const GAP = 20;

const Separator = () => <View style={styles.separator} />;

interface BrowseCarouselProps<Item> {
  /** The published record of the section. */
  data: DiscoverLayoutItem;
  load: (limit: number) => Promise<Item[] | undefined>;
  /** Where all of them are: a tab of Search. */
  route: RouteName;
  getKey: (item: Item) => string;
  cardWidth: number;
  renderCard: (item: Item, index: number, items: Item[]) => ReactElement;
  renderMoreCard: (onPress: () => void) => ReactElement;
  renderSkeleton: (index: number) => ReactElement;
  /** What the first placeholder needs beside its own margin to stand where the first card will. */
  skeletonInset: number;
}

/**
 * A sample of what there is, and the way to the rest. It loads once; without items it keeps their places, so that
 * the page around it stands still.
 */
export function BrowseCarousel<Item>({
  data: { title, subtitle, limit, noMoreButton },
  load,
  route,
  getKey,
  cardWidth,
  renderCard,
  renderMoreCard,
  renderSkeleton,
  skeletonInset,
}: BrowseCarouselProps<Item>) {
  const [items, setItems] = useState<Item[]>();

  const loadItems = useEffectEvent(() => load(limit || DEFAULT_LIMIT));
  useEffect(() => void loadItems().then(setItems, () => undefined), []);

  if (!items?.length) {
    return (
      <View>
        <SkeletonListHeader />
        <View style={[styles.skeletons, { paddingLeft: skeletonInset }]}>
          {Array.from({ length: SKELETONS }, (_, index) => renderSkeleton(index))}
        </View>
      </View>
    );
  }

  const openAll = () => NavigationService.navigate(route, {});
  return (
    <View>
      <ListHeader
        title={title?.[LANGUAGE]}
        subtitle={subtitle?.[LANGUAGE]}
        boldTitle
        buttonText={translate('buttons').showAll}
        noMore={noMoreButton}
        onPress={openAll}
      />
      <FlatList
        horizontal
        data={items}
        keyExtractor={getKey}
        renderItem={({ item, index }) => renderCard(item, index, items)}
        // Else the last card would move away from whoever reaches for it, as those before it come in.
        getItemLayout={(_, index) => ({
          index,
          length: cardWidth,
          offset: GAP + (cardWidth + GAP) * index,
        })}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={renderMoreCard(openAll)}
        ListFooterComponentStyle={styles.moreCard}
        initialNumToRender={6}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: GAP },
  separator: { width: GAP },
  moreCard: { marginLeft: GAP },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
});
