import { PagedList, type PagedListProps } from '@/components/lists/paged-list/paged-list';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Channel } from '@/models/channel';
import { getParamsForColumns, MAX_CHANNEL_CARD_WIDTH } from '@/theme/metrics';

import { ArtcastCard } from './artcast-card';
import { CatalogCard } from './catalog-card';

interface ChannelListProps extends Omit<
  PagedListProps<Channel>,
  'renderItem' | 'getKey' | 'numberOfColumns'
> {
  /** Needed for lists that may contain a channel twice. */
  getKey?: PagedListProps<Channel>['getKey'];
  type: Channel['type'];
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** Label of the back button on the page that opens. */
  from?: string;
  /** For analytics. */
  origin?: string;
  isUserAuthorized?: boolean;
  /** Marks hidden channels. */
  showHiddenLabel?: boolean;
}

const CARDS = { AC: ArtcastCard, CT: CatalogCard };

/** Artcasts or catalogues as large cards. */
export function ChannelList({
  type,
  context,
  from,
  origin,
  isUserAuthorized,
  showHiddenLabel,
  ...list
}: ChannelListProps) {
  const { width } = useDebouncedWindowDimensions();
  const { isWideScreen, numberOfColumns, columnWidth } = getParamsForColumns(
    width,
    MAX_CHANNEL_CARD_WIDTH,
    undefined,
    list.gap,
  );
  const Card = CARDS[type];
  return (
    <PagedList
      getKey={({ id }) => `${type}-${id}`}
      {...list}
      numberOfColumns={isWideScreen ? numberOfColumns : 1}
      renderItem={(channel) => (
        <Card
          data={channel}
          context={context}
          from={from}
          origin={origin}
          isUserAuthorized={isUserAuthorized}
          showHiddenLabel={showHiddenLabel}
          // Not "100%": in tabs the list's own width changes later than it looks for its place again.
          containerStyles={{ width: columnWidth }}
        />
      )}
    />
  );
}
