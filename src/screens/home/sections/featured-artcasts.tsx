/*
 * Takes a slice of the featured artcasts from the store and shows each as a heading over a row of
 * its works. The slice goes through useFullArtcasts, and an artcast is expanded only once its
 * record has works or collections; until then skeletons hold the free places. The layout item's
 * offset and amount choose the slice, which lets several sections share one list without repeating
 * artcasts. A heading opens the channel, while a work opens an art tour at its position.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { SkeletonArworkCard } from '@/components/cards/artwork-card/skeleton-artwork-card';
import { CardList } from '@/components/cards/browse-carousel/card-list';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { SkeletonListHeader } from '@/components/lists/list-header/skeleton-list-header';
import { useChannelView } from '@/hooks/use-channel-view';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { channelRoute } from '@/messaging/links/channel-route';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Channel } from '@/models/channel';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';

import { useFullArtcasts } from './use-full-artcasts';

const DEFAULT_AMOUNT = 5;
/**
 * Serves as both the number of placeholder cards and their keys; the row's style cuts off those
 * that don't fit.
 */
const SKELETONS = [0, 1, 2, 3, 4, 5];

const showAll = () => NavigationService.navigate('SearchArtcasts');

/** An artcast's name over its works. */
function ExpandedArtcast({ data, isFirst }: { data: Channel; isFirst: boolean }) {
  // The cards show the works from this view of the channel, not data.artworks directly.
  const { artworks, name, curator } = useChannelView(data);
  const from = translate('tabs').discover;
  // The whole record travels with the route. The heading and the "show more" card at the end of
  // the row share this handler.
  const open = () =>
    NavigationService.push(channelRoute(data), { data, from, origin: ANALYTICS_ORIGINS.DISCOVER_ARTCAST });
  // The tour gets the channel's id and a position instead of a list of works, so index has to be
  // the card's place in the artworks shown here.
  const openWork = (index: number) =>
    openTour({
      context: ART_TOUR_CONTEXTS.FEATURED_ARTCAST,
      origin: ANALYTICS_ORIGINS.ARTCAST_CAROUSEL,
      selectedChannelId: data.id,
      index,
    });
  return (
    <View>
      <ListHeader
        title={name}
        subtitle={`${translate('titles').artcastBy} ${curator}`}
        label={data.type === 'AC' ? 'artcast' : 'catalog'}
        noMore
        onPress={open}
        containerStyles={isFirst && styles.firstHeader}
      />
      <CardList
        items={artworks}
        getKey={({ id }) => `artwork-${id}`}
        cardWidth={ARTWORK_CARD.width}
        renderCard={(artwork, index) => (
          <HorizontalSquareCard
            {...artwork}
            channel={data}
            from={from}
            artTour
            showEditorsPickIcon
            onPress={() => openWork(index)}
          />
        )}
        end={<ShowMoreCard onPress={open} />}
      />
    </View>
  );
}

/**
 * Mirrors the layout of ExpandedArtcast, including the extra space above the first one, so that
 * little moves when the real one takes its place.
 */
function SkeletonExpandedArtcast({ isFirst }: { isFirst: boolean }) {
  return (
    <View>
      <SkeletonListHeader label containerStyles={isFirst && styles.firstHeader} />
      <View style={styles.skeletons}>
        {SKELETONS.map((key) => (
          <SkeletonArworkCard key={key} />
        ))}
      </View>
    </View>
  );
}

/** A range of the featured artcasts, each with its works. Other sections of this type show the next ones. */
export function FeaturedArtcasts({ data }: { data: DiscoverLayoutItem }) {
  // These defaults replace undefined only; a null amount or offset would pass through.
  const { title, subtitle, boldTitle, offset = 0, amount = DEFAULT_AMOUNT } = data;
  const { artcasts, artcastsLoaded } = useAppSelector(({ discover }) => discover);
  // With offset 5 and amount 5 this takes positions 5 to 9, or fewer at the end of the list. Since
  // slice returns a new array on each call, the memo keeps the same one between renders until the
  // list or the range changes.
  const run = useMemo(() => artcasts.slice(offset, offset + amount), [artcasts, offset, amount]);
  // Has to stay above the early return below, because hooks must run in the same order on each
  // render.
  const { isLoading } = useFullArtcasts(run);
  // The sections before this one show them all.
  if (artcasts.length && !run.length) return null;

  const withWorks = run.filter(({ artworks, collections }) => artworks?.length || collections?.length);
  // Of five artcasts with three filled, two skeletons follow while loading goes on, and none once
  // it has ended. The result can't fall below zero, as withWorks comes from a slice of at most
  // amount entries. Skeletons also remain as long as no artcast has works.
  const waiting = isLoading || !artcastsLoaded || !withWorks.length ? amount - withWorks.length : 0;
  return (
    <View>
      <ListHeader
        title={title?.[LANGUAGE]}
        subtitle={subtitle?.[LANGUAGE]}
        boldTitle={boldTitle}
        buttonText={translate('buttons').showAll}
        onPress={showAll}
      />
      {withWorks.map((artcast, index) => (
        <ExpandedArtcast key={`artcast-${artcast.id}`} data={artcast} isFirst={index === 0} />
      ))}
      {Array.from({ length: waiting }, (_, index) => (
        <SkeletonExpandedArtcast key={index} isFirst={!withWorks.length && index === 0} />
      ))}
    </View>
  );
}

/**
 * The skeleton row hides its overflow, so surplus cards are clipped at its edge.
 */
const styles = StyleSheet.create({
  firstHeader: { paddingTop: 20 },
  skeletons: { flexDirection: 'row', overflow: 'hidden', paddingLeft: 20 },
});
