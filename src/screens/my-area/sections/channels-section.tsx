/*
 * Draws the My area strips that consist of channels: saved artcasts, catalogs and playlists. Each
 * exported section picks its channels from the store and names a context, an analytics origin and
 * a route; the shared component derives the card type from the context and the card size from the
 * number of channels shown. The sections differ otherwise only in when a total appears and in what
 * an empty list offers.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import type { CardSize } from '@/components/cards/channel-card/card-sizes';
import { CatalogCard } from '@/components/cards/channel-card/catalog-card';
import { MoreCard } from '@/components/cards/channel-card/more-card';
import { NoContent } from '@/components/lists/no-content';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { useAppSelector } from '@/store/hooks';
import { selectCatalogsByKey, selectPlaylists, selectSubscribedArtcasts } from '@/store/my-area-selectors';
import { vs } from '@/theme/metrics';

import { DataCounter } from '../data-counter';
import { ListSection } from '../list-section';

const { MY_AREA_ARTCASTS, MY_AREA_CATALOGS, MY_AREA_PLAYLISTS } = APP_CONTEXTS.MY_AREA;
const { MY_AREA_ARTCASTS_CAROUSEL, MY_AREA_CATALOGS_CAROUSEL } = ANALYTICS_ORIGINS;

/** The fewer channels, the larger their cards. */
function sizeFor(count: number): CardSize {
  // One channel gives a large card, 2 to 5 give medium ones, and 6 or more give small ones.
  if (count === 1) return 'large';
  return count <= 5 ? 'medium' : 'small';
}

interface SectionProps {
  section: MyAreaLayoutItem;
}

interface ChannelsSectionProps extends SectionProps {
  channels: Channel[];
  context: typeof MY_AREA_ARTCASTS | typeof MY_AREA_CATALOGS | typeof MY_AREA_PLAYLISTS;
  /** For analytics. */
  origin: string;
  /** The whole list. */
  route: RouteName;
  /** With fewer channels, no total is shown. */
  countedFrom?: number;
  /**
   * May also be false, which is what playlists pass when there is nothing to explain.
   */
  empty?: ReactNode;
}

function ChannelsSection({
  section,
  channels,
  context,
  origin,
  route,
  countedFrom = 0,
  empty,
}: ChannelsSectionProps) {
  // Only catalogs have a card of their own; playlists are drawn with the artcast card.
  const Card = context === MY_AREA_CATALOGS ? CatalogCard : ArtcastCard;
  const showAll = () => NavigationService.navigate(route);
  return (
    <ListSection
      section={section}
      items={channels}
      getKey={({ id }) => `channel-${id}`}
      renderCard={(channel, shown) => {
        // Every card gets the same size, since it comes from the number of channels shown and not
        // from the single channel.
        const size = sizeFor(shown.length);
        // Small cards take the same corner radius as the "more" card at the end of the strip,
        // which is always small. For the other sizes the style is false, so the card keeps its own
        // corners.
        return (
          <Card
            data={channel}
            size={size}
            context={context}
            origin={origin}
            imagesContainerStyles={size === 'small' && styles.small}
          />
        );
      }}
      more={
        <MoreCard size="small" onPress={showAll} containerStyles={styles.small} textStyles={styles.more} />
      }
      onShowAll={showAll}
      renderCounter={(shown) => shown.length >= countedFrom && <DataCounter context={context} />}
      empty={empty}
    />
  );
}

/**
 * With 3 artcasts shown there is no total; from 4 on the counter appears.
 */
export function SavedArtcastsSection({ section }: SectionProps) {
  return (
    <ChannelsSection
      section={section}
      channels={useAppSelector(selectSubscribedArtcasts)}
      context={MY_AREA_ARTCASTS}
      origin={MY_AREA_ARTCASTS_CAROUSEL}
      route="MyArtcasts"
      countedFrom={4}
    />
  );
}

/**
 * Sets no `countedFrom`, so the default of 0 applies and even a single catalog gets a total.
 */
export function CatalogsSection({ section }: SectionProps) {
  return (
    <ChannelsSection
      section={section}
      channels={useAppSelector((state) => selectCatalogsByKey(state))}
      context={MY_AREA_CATALOGS}
      origin={MY_AREA_CATALOGS_CAROUSEL}
      route="MyCatalogs"
    />
  );
}

interface PlaylistsSectionProps extends SectionProps {
  /** Explains playlists while there are none. */
  isInvited: boolean;
}

/**
 * Playlists share the analytics origin of the artcasts, so only the context tells the two apart.
 * The explanation for an empty list depends on `isInvited`, which the caller sets by tab.
 */
export function PlaylistsSection({ section, isInvited }: PlaylistsSectionProps) {
  return (
    <ChannelsSection
      section={section}
      channels={useAppSelector(selectPlaylists)}
      context={MY_AREA_PLAYLISTS}
      origin={MY_AREA_ARTCASTS_CAROUSEL}
      route="MyPlaylists"
      empty={isInvited && <NoContent contentType="playlists" />}
    />
  );
}

const styles = StyleSheet.create({ small: { borderRadius: 5 }, more: { fontSize: vs(12) } });
