/*
 * Loads a list of artcasts and shows them in a column, as stories or as info cards depending on
 * the record's `cardStyleType`. Until they arrive, the column holds as many skeletons as
 * `countExpected` predicts, which keeps what lies below from jumping. That function repeats the
 * choice `loadArtcasts` makes, so a change to one needs the same change in the other.
 */
import { StyleSheet, View } from 'react-native';

import { getArtcasts } from '@/api/browsing';
import { getChannelData } from '@/api/content';
import { ArtcastInfoCard } from '@/components/cards/artcast-info-card/artcast-info-card';
import {
  INFO_CARD_HEIGHT,
  SkeletonArtcastInfoCard,
} from '@/components/cards/artcast-info-card/skeleton-artcast-info-card';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';
import { hs, vs } from '@/theme/metrics';

import { ArtTourCard } from '../art-tour-card/art-tour-card';
import { SkeletonArtTourCard } from '../art-tour-card/skeleton-art-tour-card';
import { useLargeCardWidth } from './card-widths';
import { useContent } from './use-content';
import { useWayToRecommendations } from './use-recommendations';
import { WhileSeen } from './while-seen';

/**
 * For records without a `limit`. Both functions below use it, so that the prediction and the
 * loaded list agree.
 */
const DEFAULT_LIMIT = 5;

/** The artcasts that the layout names, then featured ones without the first, which Home already shows. */
async function loadArtcasts({ ids = [], limit = DEFAULT_LIMIT }: DiscoverLayoutItem) {
  // With a limit of 5 and two ids, three are missing. With six ids the result is -1: only the
  // first five ids are loaded, and featured artcasts aren't requested.
  const missing = limit - ids.length;
  const [named, featured = []] = await Promise.all([
    Promise.all(ids.slice(0, limit).map((id) => getChannelData(id, 1))),
    missing > 0 ? getArtcasts(missing, 1, 1) : [],
  ]);
  // A named artcast that came back empty is dropped and not replaced, so the column can end up
  // shorter than the limit. Named ones go first and keep the order of the record; an artcast that
  // is both named and featured appears once.
  return uniqueById([...named.filter((artcast): artcast is Channel => Boolean(artcast)), ...featured]);
}

/** How many that will be, as far as the featured artcasts are known: one of them may be named, too. */
function countExpected({ ids = [], limit = DEFAULT_LIMIT }: DiscoverLayoutItem, featured: Channel[]) {
  if (!featured.length) return limit;
  // Starts at 1 to leave out the first featured artcast. For example, with a limit of 5, ids 7 and
  // 9, and featured 1, 7, 3, 4, 6, this takes 7, 3 and 4; together with the named ones that makes
  // 7, 9, 3, 4, so four skeletons.
  const others = featured.slice(1, 1 + Math.max(0, limit - ids.length)).map(({ id }) => id);
  // `Number` matters for ids published as text: a Set would count '7' and 7 as two.
  return new Set([...ids.slice(0, limit).map(Number), ...others]).size;
}

/** A column of artcasts, as stories or as cards with a short text. */
export function ArtcastsInfo({ data }: { data: DiscoverLayoutItem }) {
  const cardWidth = useLargeCardWidth();
  // Without a way to the recommendations, the header hides its button even if the record allows
  // one.
  const openRecommendations = useWayToRecommendations();
  const expected = useAppSelector(({ discover }) => countExpected(data, discover.artcasts));
  const { content: artcasts = [], isLoading } = useContent(() => loadArtcasts(data));

  const areStories = data.cardStyleType === 'art-tour-card';
  return (
    <View>
      <ListHeader
        title={data.title?.[LANGUAGE]}
        subtitle={data.subtitle?.[LANGUAGE]}
        boldTitle={data.boldTitle}
        buttonText={data.buttonText?.[LANGUAGE] ?? translate('buttons').showAll}
        noMore={data.noMoreButton || !openRecommendations}
        onPress={openRecommendations}
        numberOfLines={1}
        adjustsFontSizeToFit
      />
      <View style={[styles.column, { gap: areStories ? 20 : vs(20) }]}>
        {isLoading &&
          !artcasts.length &&
          Array.from({ length: expected }, (_, index) => (
            <View key={index} style={{ width: cardWidth }}>
              {areStories ? (
                <SkeletonArtTourCard cardWidth={cardWidth} />
              ) : (
                <SkeletonArtcastInfoCard cardWidth={cardWidth} height={INFO_CARD_HEIGHT} />
              )}
            </View>
          ))}
        {artcasts.map((artcast) =>
          areStories ? (
            <WhileSeen key={`artcast-${artcast.id}`}>
              {(isSeen) => (
                <ArtTourCard
                  data={artcast}
                  cardWidth={cardWidth}
                  isArtcastViewable={isSeen}
                  context={APP_CONTEXTS.DISCOVER.DISCOVER_ARTCASTS_RECOMMENDATION}
                  channels={artcasts}
                />
              )}
            </WhileSeen>
          ) : (
            <ArtcastInfoCard key={`artcast-${artcast.id}`} data={artcast} channels={artcasts} />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', paddingHorizontal: hs(20) } });
