/*
 * Shows the user's saved works as a paged list with a counter, a play button below it and an art
 * tour button. The loaded works and the total both live in the store: paging reads and refills the
 * list there, while the total comes from a separate request. Playing doesn't depend on how far the
 * list has been scrolled, because that action fetches the saved works itself and writes them to
 * the store.
 */
import { getWishlistCount } from '@/api/counters';
import { getWishlist } from '@/api/own-content';
import { ArtworkList } from '@/components/cards/artwork-card/artwork-list';
import { NoContent } from '@/components/lists/no-content';
import { useLeavingRows } from '@/components/lists/use-leaving-rows';
import { useOneRun } from '@/hooks/use-one-run';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { useParams } from '@/routes/use-params';
import { setFavoritesCounter } from '@/store/content-counters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setWishlist } from '@/store/my-area';
import { selecetFavorites } from '@/store/my-area-selectors';
import { translate } from '@/strings/translate';
import { FLOATING_BUTTON_ROOM } from '@/theme/metrics';

import { countLoaded } from '../count-loaded';
import { OwnListScreen } from '../own-list-screen';
import { useCountedList } from '../use-counted-list';
import { ArtTourButton } from './art-tour-button';
import { playAllSaved } from './play-all-saved';

const context = APP_CONTEXTS.MY_AREA.MY_AREA_FAVORITE_ARTWORKS;

/** Every work that the person saved. */
export function SavedArtworks() {
  const dispatch = useAppDispatch();
  const { from } = useParams('FavoriteArtworks');
  const saved = useAppSelector(selecetFavorites);
  const total = useAppSelector(({ contentCounters }) => contentCounters.favoritesCounter);
  const playAll = useOneRun();

  const readTotal = async () => {
    const count = await getWishlistCount();
    // Zero is a real total and is stored. Only undefined is skipped, which leaves the previous
    // total in place.
    if (count !== undefined) dispatch(setFavoritesCounter(count));
  };
  // The list goes in together with its setter, so the pages are kept in the store instead of in
  // this component, where the counter and the tour button read them too.
  const paging = useCountedList(
    { source: getWishlist, pageSize: 15, kept: [saved, (list) => dispatch(setWishlist(list))] },
    readTotal,
    { key: 'wishlist', total },
  );
  useLeavingRows(paging.items.length);

  // The back label shows this name only if the `from` parameter equals it. Any other value gives
  // the general word for back.
  const { myArea } = translate('screensNames');
  // The singular is used for a total of exactly 1; zero or a total that isn't known yet takes the
  // plural.
  const { artwork, artworks } = translate('subtitles');

  return (
    <OwnListScreen
      title={translate('myAreaTitles').savedArtworks}
      counter={
        paging.hasFailed ? undefined : countLoaded(saved.length, total, total === 1 ? artwork : artworks)
      }
      context={context}
      bottomButtonIcon="play"
      bottomButtonText={translate('buttons').playAllFavorites}
      bottomButtonLoading={playAll.isRunning}
      onBottomButtunPress={() => void playAll.run(playAllSaved)}
      renderList={(scrollHandler) => (
        <ArtworkList
          paging={paging}
          place={{
            context,
            from: from === myArea ? myArea : translate('buttons').back,
            origin: ANALYTICS_ORIGINS.MY_FAVORITES_VIEW_ALL,
          }}
          empty={<NoContent contentType="favorites" />}
          scrollHandler={scrollHandler}
          roomBelow={FLOATING_BUTTON_ROOM}
        />
      )}
    >
      <ArtTourButton artworks={saved} />
    </OwnListScreen>
  );
}
