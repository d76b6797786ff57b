/*
 * Feeds the shared channel page with the artcasts kept in the store. useCountedList gets the
 * source of the pages together with the kept list and its setter, and the page reads the same
 * store entry through a selector. The total comes from a request of its own and has its own store
 * entry, so it can differ from the length of the list.
 */
import { getCuratedChannelsCount } from '@/api/counters';
import { getArtcasts } from '@/api/own-content';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { setCreatedArtcastsCounter } from '@/store/content-counters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setArtcasts } from '@/store/my-area';
import { translate } from '@/strings/translate';

import { useCountedList } from '../use-counted-list';
import { ChannelsScreen } from './channels-screen';

/** The artcasts that the person made. */
export function Playlists() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ userData }) => userData.id);
  const playlists = useAppSelector(({ myArea }) => myArea.artcasts);
  const total = useAppSelector(({ contentCounters }) => contentCounters.createdArtcastsCounter);

  const readTotal = async () => {
    const count = userId && (await getCuratedChannelsCount(userId, 'AC'));
    // An undefined count leaves the last known total in place.
    if (count !== undefined) dispatch(setCreatedArtcastsCounter(count));
  };
  const paging = useCountedList(
    { source: getArtcasts, pageSize: 10, kept: [playlists, (list) => dispatch(setArtcasts(list))] },
    readTotal,
  );

  // The noun follows the total, not the number loaded: 1 takes the singular, 0 and 2 the plural.
  const texts = translate('subtitles');
  return (
    <ChannelsScreen
      title={translate('myAreaTitles').myPlaylists}
      context={APP_CONTEXTS.MY_AREA.MY_AREA_PLAYLISTS}
      paging={paging}
      total={total}
      noun={total === 1 ? texts.playlist : texts.playlists}
      kind="playlists"
      origin={ANALYTICS_ORIGINS.MY_AREA_PLAYLISTS_PAGE}
    />
  );
}
