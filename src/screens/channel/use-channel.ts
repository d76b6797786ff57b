import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { closeUnavailable } from '@/actions/close-unavailable';
import { getChannelData } from '@/api/content';
import { useWithNews } from '@/hooks/use-with-news';
import type { Channel } from '@/models/channel';
import { getChannelAWs, holdsAllWorks } from '@/models/channel-artworks';
import { easeLayout } from '@/platform/eased-layout';
import { removeItem } from '@/platform/storage';
import { isRouteOpen } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteParams } from '@/routes/route-params';
import type { PageNavigation } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

type Pages = 'Devozor' | 'Catalog';

/** Opens a carousel at this work for signed-in users, and only this work for visitors. */
function openWork(channel: Channel, artworkId: number, origin = '', isSignedIn: boolean) {
  const artworks = getChannelAWs(channel);
  const index = artworks.findIndex(({ id }) => id === artworkId);
  if (index < 0) return;
  const shared = { isArtworkFromChannel: true, channel, origin, from: translate('buttons').back };
  const hidePrice = channel.hide_prices;
  // Forced, as the channel's own page may have been pushed just before.
  if (isSignedIn) NavigationService.pushForce('ArtworksCarousel', { ...shared, artworks, index, hidePrice });
  else
    NavigationService.pushForce('Artwork', {
      ...shared,
      data: { ...artworks[index], hidePriceCHParam: hidePrice },
    });
}

/** The route's channel, replaced by the complete record once that has loaded. */
export function useChannel() {
  const { key, name, params } = useRoute<RouteProp<RouteParams, Pages>>();
  const navigation = useNavigation<PageNavigation<Pages>>();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ userData }) => Boolean(userData.id));
  const [fetched, setFetched] = useState<Channel>();

  const { data, transferParams, awID } = params;
  const isPrivate = Boolean(transferParams);
  // A private link's record already contains everything that its recipient may see.
  const isComplete = isPrivate || holdsAllWorks(data);
  const isFetched = fetched?.id === data.id;
  const isLoaded = isComplete || isFetched;
  const newest = useWithNews(!isComplete && isFetched ? fetched : data);
  // Some records lack their type, but the page was chosen by it.
  const channel = newest.type ? newest : { ...newest, type: data.type ?? (name === 'Catalog' ? 'CT' : 'AC') };

  const takeAnswer = useEffectEvent((whole?: Channel) => {
    if (!isRouteOpen(key)) return;
    if (whole) {
      if (!isFetched) easeLayout();
      setFetched(whole);
    } else if (!isFetched) {
      closeUnavailable(key);
    }
  });
  useEffect(() => {
    if (isFocused && !isComplete) void getChannelData(data.id, 1).then(takeAnswer);
  }, [isFocused, isComplete, data.id]);

  const openNamedWork = useEffectEvent((artworkId: number) => {
    navigation.setParams({ awID: undefined });
    openWork(channel, artworkId, params.origin, isSignedIn);
  });
  useEffect(() => {
    if (isFocused && isLoaded && awID) openNamedWork(awID);
  }, [isFocused, isLoaded, awID]);

  useEffect(() => (isPrivate ? () => void removeItem('transferPassword') : undefined), [isPrivate]);

  return { ...params, channel, isLoaded, isSignedIn };
}
