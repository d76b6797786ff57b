/*
 * Shows saved artcasts from the store at once and refreshes them with a request on mount. The
 * answer reaches the row through the store, not through the hook's content; the hook serves to run
 * the load and to tell when it has settled.
 */
import { getSubscribedChannels } from '@/api/own-content';
import { CardRow } from '@/components/cards/browse-carousel/card-row';
import { AtmosphereCard, SkeletonAtmosphereCard } from '@/components/cards/channel-card/atmosphere-card';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSubscribedArtcasts } from '@/store/my-area';
import { selectSubscribedArtcasts } from '@/store/my-area-selectors';
import { isIconName } from '@/theme/icon-names';

import { useTallCardWidth } from './card-widths';
import { useContent } from './use-content';

/**
 * The size of the one page that is requested.
 */
const LIMIT = 15;

/** The artcasts that the person has saved. */
export function SubscribedArtcasts({ data }: { data: DiscoverLayoutItem }) {
  const dispatch = useAppDispatch();
  const artcasts = useAppSelector(selectSubscribedArtcasts);
  const cardWidth = useTallCardWidth();
  // An empty or missing page isn't dispatched, so whatever the store already holds stays on
  // screen.
  const { isLoading } = useContent(async () => {
    const page = await getSubscribedChannels(LIMIT, 0, 2, 'AC');
    if (page?.length) dispatch(setSubscribedArtcasts(page));
    return page;
  });

  // An empty list hides the section only after the load has settled; before that the row stays, so
  // that it can show its placeholders.
  if (!artcasts.length && !isLoading) return null;
  return (
    <CardRow
      // Remounts when their number changes, to scroll back to the start, where the newest is.
      key={`subscribed-artcast-${artcasts.length}`}
      data={data}
      items={artcasts}
      getKey={({ id }) => `artcast-${id}`}
      cardWidth={cardWidth}
      renderCard={(artcast) => <AtmosphereCard data={artcast} cardWidth={cardWidth} isSelected isLargeCard />}
      renderSkeleton={(index) => <SkeletonAtmosphereCard key={index} cardWidth={cardWidth} />}
      skeletonInset={20}
      hasBoldTitle={data.boldTitle ?? false}
      icon={isIconName(data.icon) ? data.icon : undefined}
    />
  );
}
