/*
 * Shows a header and a row of cards for each atmosphere of the industry selected in the store. The
 * key given to `useContent` joins the industry and the number of refreshes, so a change of either
 * runs the loader. The loader then decides whether a request is needed, by comparing the industry
 * with the one kept beside the held atmospheres.
 */
import { StyleSheet, View } from 'react-native';

import { type Atmosphere, getAtmospheres } from '@/api/atmospheres';
import { CardList } from '@/components/cards/browse-carousel/card-list';
import { AtmosphereCard, SkeletonAtmosphereCard } from '@/components/cards/channel-card/atmosphere-card';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { SkeletonListHeader } from '@/components/lists/list-header/skeleton-list-header';
import { useIsAdded } from '@/hooks/use-is-saved';
import type { Channel } from '@/models/channel';
import { useAppSelector } from '@/store/hooks';

import { useTallCardWidth } from './card-widths';
import { useContent, useRefreshCount } from './use-content';

const SKELETONS = [0, 1, 2, 3];

/**
 * A component rather than part of `renderCard`, so that each card can call the hook for its own
 * artcast.
 */
function Artcast({ data, cardWidth }: { data: Channel; cardWidth: number }) {
  const isSaved = useIsAdded(data.id);
  return <AtmosphereCard data={data} cardWidth={cardWidth} isSelected={isSaved} isLargeCard showIndustry />;
}

function SkeletonAtmosphere({ cardWidth }: { cardWidth: number }) {
  return (
    <View>
      <SkeletonListHeader />
      <View style={styles.skeletons}>
        <SkeletonAtmosphereCard cardWidth={cardWidth} />
        <SkeletonAtmosphereCard cardWidth={cardWidth} />
        <SkeletonAtmosphereCard cardWidth={cardWidth} />
      </View>
    </View>
  );
}

interface Choice {
  /**
   * The industry these atmospheres were requested for, which may differ from the one selected now.
   */
  industry: string | null;
  atmospheres: Atmosphere[];
}

/** Artcasts for the user's industry. A refresh of Home loads them only if that failed before. */
export function Atmospheres({ isRefreshing }: { isRefreshing: boolean }) {
  const industry = useAppSelector(({ layouts }) => layouts.selectedOrganizationIndustry);
  const cardWidth = useTallCardWidth();
  const refreshes = useRefreshCount(isRefreshing);
  const { content: choice, isLoading } = useContent<Choice>(async (held) => {
    // A refresh with the same industry ends here without a request. After a failure nothing is
    // held, and `undefined` differs even from an industry of null, so the request is made again.
    if (held?.industry === industry) return undefined;
    const atmospheres = await getAtmospheres(undefined, industry);
    // An empty answer is passed on unwrapped; wrapped in a `Choice`, it would pass for a
    // successful load and block the next try.
    return atmospheres && { industry, atmospheres };
  }, `${industry} ${refreshes}`);

  // Skeletons show only while loading with nothing held; a load that ended with nothing leaves the
  // section blank.
  if (!choice) {
    return isLoading && SKELETONS.map((key) => <SkeletonAtmosphere key={key} cardWidth={cardWidth} />);
  }
  return choice.atmospheres.map(({ id, title, description, artcasts }) => (
    <View key={id}>
      <ListHeader title={title} subtitle={description} numberOfSubtitleLines={2} boldTitle noMore />
      <CardList
        items={artcasts}
        getKey={(artcast) => `artcast-${artcast.id}`}
        cardWidth={cardWidth}
        renderCard={(artcast) => <Artcast data={artcast} cardWidth={cardWidth} />}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  skeletons: { flexDirection: 'row', overflow: 'hidden', paddingHorizontal: 20 },
});
