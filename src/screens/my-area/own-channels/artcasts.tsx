/*
 * Lists the artcasts the person subscribed to, page by page, with their total. The list and the
 * total both live in the store: a shared hook reads the pages and calls `readTotal`, and the
 * results go back through dispatches. The layout is left to `ChannelsScreen`.
 */
import { getSubscribedChannelsCount } from '@/api/counters';
import { getSubscribedArtcasts } from '@/api/own-content';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { isAdmin, isCurator } from '@/models/roles';
import { setSubscibedArtcastsCounter } from '@/store/content-counters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSubscribedArtcasts } from '@/store/my-area';
import { translate } from '@/strings/translate';

import { useCountedList } from '../use-counted-list';
import { ChannelsScreen } from './channels-screen';

/** The artcasts of others that the person saved. */
export function Artcasts() {
  const dispatch = useAppDispatch();
  const { id: userId, role_id } = useAppSelector(({ userData }) => userData);
  const artcasts = useAppSelector(({ myArea }) => myArea.subscribedArtcasts);
  const total = useAppSelector(({ contentCounters }) => contentCounters.subscribedArtcastsCounter);

  const readTotal = async () => {
    // Without a user id no request is made.
    const count = userId && (await getSubscribedChannelsCount(userId, 'AC'));
    // Testing the type lets a count of 0 through, which a test for truth would drop; an undefined
    // count leaves the stored total as it is.
    if (typeof count === 'number') dispatch(setSubscibedArtcastsCounter(count));
  };
  // `kept` pairs the stored list with its setter, so this screen and the section in My area show
  // the same items.
  const paging = useCountedList(
    {
      source: getSubscribedArtcasts,
      pageSize: 15,
      kept: [artcasts, (list) => dispatch(setSubscribedArtcasts(list))],
    },
    readTotal,
    { key: 'subscribedArtcasts', total },
  );

  // The noun follows the total, not the number loaded: 1 takes the singular, 0 the plural.
  const texts = translate('subtitles');
  return (
    <ChannelsScreen
      title={translate('myAreaTitles').addedArtcasts}
      context={APP_CONTEXTS.MY_AREA.MY_AREA_ARTCASTS}
      paging={paging}
      total={total}
      noun={total === 1 ? texts.artcast : texts.artcasts}
      kind="artcasts"
      origin={ANALYTICS_ORIGINS.MY_AREA_ARTCASTS_PAGE}
      canCreate={isAdmin(role_id) || isCurator(role_id)}
    />
  );
}
