/*
 * Shows the saved works held in the store as a row of cards, and asks the service for a page of
 * them when the store holds fewer than the row's limit. The answer goes into the store rather than
 * into local state, so the row is redrawn through the selector. Pressing a card opens an art tour
 * over the works in the row that can be toured, while the heading and the closing card lead to the
 * full list.
 */
import { openTour } from '@/actions/open-art-tour';
import { getWishlist } from '@/api/own-content';
import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { SkeletonArworkCard } from '@/components/cards/artwork-card/skeleton-artwork-card';
import { CardRow } from '@/components/cards/browse-carousel/card-row';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Artwork } from '@/models/artwork';
import { ARTWORK_STATUSES } from '@/models/artwork-codes';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setWishlist } from '@/store/my-area';
import { selecetFavorites } from '@/store/my-area-selectors';
import { translate } from '@/strings/translate';

import { useContent } from './use-content';

/**
 * Applies when the layout item has a null or missing limit; a limit of 0 is kept, and the row is
 * then empty.
 */
const DEFAULT_LIMIT = 10;
/** Up to this many, there is no "show more" card. */
const FEW = 2;

const showAll = () =>
  NavigationService.navigate('FavoriteArtworks', {
    context: APP_CONTEXTS.DISCOVER.DISCOVER_FAVORITE_ARTWORKS,
    from: translate('from').discover,
  });

const canBeToured = ({ status }: Artwork) =>
  status === ARTWORK_STATUSES.READY || status === ARTWORK_STATUSES.PREVIEW_READY;

function openFavoritesTour(shown: Artwork[], saved: Artwork) {
  // A work still in processing gets a toast and no tour, so from here on the pressed work is one
  // that passes the filter below.
  if (!canBeToured(saved)) return showShortToast(translate('alerts').processingArtwork);
  // The tour's index must count within this filtered list, not within the row. With A ready, B
  // processing and C ready, pressing C gives arts [A, C] and index 1, although C is third in the
  // row.
  const arts = shown.filter(canBeToured);
  openTour({
    context: ART_TOUR_CONTEXTS.MY_FAVORITES_CAROUSEL,
    origin: ANALYTICS_ORIGINS.DISCOVER_FAVORITES,
    arts,
    index: Math.max(
      0,
      arts.findIndex((artwork) => artwork.id === saved.id),
    ),
    title: translate('userAboutPage').favoriteArtworks,
  });
}

/** The works that the person has saved. */
export function Favorites({ data }: { data: DiscoverLayoutItem }) {
  const limit = data.limit ?? DEFAULT_LIMIT;
  const dispatch = useAppDispatch();
  const wishlist = useAppSelector(selecetFavorites);
  const shown = wishlist.slice(0, limit);
  const { isLoading } = useContent(async () => {
    // Compares with the limit, not with what the person owns: three saved works and a limit of 10
    // still cause a request.
    if (wishlist.length >= limit) return;
    const page = await getWishlist(limit);
    // Without a page, the works already in the store stay as they are.
    if (page) dispatch(setWishlist(page));
  });

  // An empty row stays mounted during loading so that it can show skeletons, and disappears once
  // loading ends with nothing saved.
  if (!shown.length && !isLoading) return null;
  // Counts the cut list, so three shown works are enough for both the button and the closing card.
  const areMany = shown.length > FEW;
  return (
    <CardRow
      data={data}
      items={shown}
      getKey={({ id }) => `artwork-${id}`}
      cardWidth={ARTWORK_CARD.width}
      renderCard={(artwork) => (
        <HorizontalSquareCard {...artwork} onPress={() => openFavoritesTour(shown, artwork)} />
      )}
      renderSkeleton={(index) => <SkeletonArworkCard key={index} />}
      skeletonInset={20}
      isHeadingReady
      end={areMany ? <ShowMoreCard onPress={showAll} /> : undefined}
      hasBoldTitle={data.boldTitle ?? false}
      icon="saved"
      onShowAll={showAll}
      hasButton={areMany}
    />
  );
}
