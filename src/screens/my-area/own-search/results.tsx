/*
 * Turns entries that are already loaded into lists of artworks, channels or displays. The four
 * exported components take the same props, so the caller can render any of them in the same way.
 * The list components expect paging, so `pagingOf` wraps the plain array and passes the search
 * choice as its filter.
 */
import type { ReactElement } from 'react';

import { ArtworkList } from '@/components/cards/artwork-card/artwork-list';
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import { RemoteDeviceButton } from '@/components/displays/display-rows/remote-device-button';
import { RemoteGroupDeiviceButtons } from '@/components/displays/display-rows/remote-group-device-buttons';
import { PagedList } from '@/components/lists/paged-list/paged-list';
import { wholeList } from '@/components/lists/paged-list/whole-list';
import type { AppContext } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { MAX_SEARCH_ARTWORK_CARD_WIDTH, vs } from '@/theme/metrics';

export interface ResultsProps<Item> {
  items: Item[];
  context: AppContext;
  /** The query and the chip; a change scrolls to the top. */
  choice: string;
  header: ReactElement;
}

/**
 * The filter follows the spread, so the choice wins over any filter from wholeList. The comma in
 * `<Item,>` keeps the type parameter from being read as a JSX tag.
 */
const pagingOf = <Item,>({ items, choice }: ResultsProps<Item>) => ({ ...wholeList(items), filter: choice });

export const ArtworkResults = (props: ResultsProps<Artwork>) => (
  <ArtworkList
    paging={pagingOf(props)}
    place={{ context: props.context }}
    cardWidth={MAX_SEARCH_ARTWORK_CARD_WIDTH}
    opensAlone
    isStill
    header={props.header}
  />
);

/**
 * The index in the key tells repeated ids apart: id 7 at places 0 and 5 gives `item-7-0` and
 * `item-7-5`.
 */
const ChannelResults = ({ type, ...props }: ResultsProps<Channel> & { type: Channel['type'] }) => (
  <ChannelList
    type={type}
    paging={pagingOf(props)}
    context={props.context}
    // Ids can repeat: users may have added a catalogue of their own.
    getKey={({ id }, index) => `item-${id}-${index}`}
    showHiddenLabel={type === 'CT'}
    header={props.header}
  />
);
export const ArtcastResults = (props: ResultsProps<Channel>) => <ChannelResults {...props} type="AC" />;
export const CatalogResults = (props: ResultsProps<Channel>) => <ChannelResults {...props} type="CT" />;

/**
 * The presence of `devices` tells a group from a single display, so a group with an empty list is
 * still drawn as a group.
 */
export const DisplayResults = (props: ResultsProps<DisplayDevice | DisplayGroup>) => (
  <PagedList
    paging={pagingOf(props)}
    getKey={({ id }) => `item-${id}`}
    rowGap={vs(10)}
    header={props.header}
    renderItem={(entry) =>
      'devices' in entry ? <RemoteGroupDeiviceButtons data={entry} /> : <RemoteDeviceButton data={entry} />
    }
  />
);
