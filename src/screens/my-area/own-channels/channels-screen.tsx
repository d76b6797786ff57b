/*
 * Lays out one page for playlists, artcasts or catalogues: a header with a counter and optional
 * chips, the list, and a button that floats over it. The caller owns the paging, the total and the
 * selected chip, which are only turned into text and props here. The scroll handler comes from
 * OwnListScreen and has to reach the list, or the header won't collapse.
 */
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import type { FiltersProps } from '@/components/controls/filters/filters';
import { NoContent } from '@/components/lists/no-content';
import type { PagedItems } from '@/components/lists/paged-list/use-paged-items';
import type { AppContext } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { FLOATING_BUTTON_ROOM } from '@/theme/metrics';

import { OwnListScreen } from '../own-list-screen';
import { CreateChannelButton } from './create-channel-button';

interface ChannelsScreenProps {
  title: string;
  context: AppContext;
  paging: PagedItems<Channel>;
  /** How many there are in all, and what they are called. */
  total: number;
  noun: string;
  kind: 'playlists' | 'artcasts' | 'catalogs';
  /** For analytics. */
  origin: string;
  /**
   * Also decides whether the list leaves room below its last item for the floating button.
   */
  canCreate?: boolean;
  /**
   * The four go together, so a caller gives all of them or leaves out `filters`.
   */
  filters?: Required<Pick<FiltersProps, 'data' | 'selectedFilter' | 'setSelectedFilter' | 'type'>>;
}

/** The full page of one of the user's own lists of channels. */
export function ChannelsScreen({
  title,
  context,
  paging,
  total,
  noun,
  kind,
  origin,
  canCreate = true,
  filters,
}: ChannelsScreenProps) {
  const { loaded, of, in: within } = translate('subtitles');
  // With 8 items loaded, a total of 11 and no chip, the counter says 8 of 11; with 12 loaded and
  // the total still at 11, it says 12 of 12.
  const count = paging.items.length;
  const chip = filters?.selectedFilter;
  // Right after a change the list may be ahead of the count.
  const counter = [loaded, count, of, Math.max(total, count), noun, ...(chip ? [within, chip.label] : [])];

  return (
    <OwnListScreen
      title={title}
      counter={paging.hasFailed ? undefined : counter.join(' ')}
      context={context}
      filtersData={filters?.data}
      selectedFilter={chip}
      setSelectedFilter={filters?.setSelectedFilter}
      type={filters?.type}
      renderList={(scrollHandler) => (
        <ChannelList
          type={kind === 'catalogs' ? 'CT' : 'AC'}
          paging={paging}
          context={context}
          from={translate('screensNames').myArea}
          origin={origin}
          showHiddenLabel
          empty={<NoContent contentType={kind} />}
          scrollHandler={scrollHandler}
          roomBelow={canCreate ? FLOATING_BUTTON_ROOM : 0}
        />
      )}
    >
      {canCreate && <CreateChannelButton context={context} />}
    </OwnListScreen>
  );
}
