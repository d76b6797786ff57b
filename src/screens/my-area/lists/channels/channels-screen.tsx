/*
 * Lays out a full list of channels under a header with a counter such as "loaded 15 of 40". The
 * caller owns the data, its paging and the filters; this screen only joins them to the header, the
 * list and the button for creating a channel. The list's scrolling reaches the header through one
 * shared scroll value.
 */
import { StyleSheet, View } from 'react-native';

import { ChannelList } from '@/components/channel-card/channel-list';
import type { FiltersProps } from '@/components/filters/filters';
import { NoContent } from '@/components/no-content/no-content';
import type { PagedItems } from '@/components/paged-list/use-paged-items';
import { ScreenHeader } from '@/components/screen-header/screen-header';
import { useHeaderScroll } from '@/components/screen-header/use-header-scroll';
import type { AppContext } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { CreateChannelButton } from './create-channel-button';

interface ChannelsScreenProps {
  title: string;
  context: AppContext;
  paging: PagedItems<Channel>;
  /** How many there are in all, and what they are called. */
  total: number;
  noun: string;
  /**
   * Chooses the content shown for an empty list, and the type of the cards: `catalogs` gives 'CT',
   * the other two give 'AC'.
   */
  kind: 'playlists' | 'artcasts' | 'catalogs';
  /** For analytics. */
  origin: string;
  canCreate?: boolean;
  /**
   * Comes whole or not at all: with filters, the header needs the choices, the chosen one, its
   * setter and the type together.
   */
  filters?: Required<Pick<FiltersProps, 'data' | 'selectedFilter' | 'setSelectedFilter' | 'type'>>;
}

/** The whole of one of the person's own lists of channels. */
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
  const [styles] = useStyles(createStyles);
  // Both come from one hook call: the list drives `scrollHandler`, and the header follows
  // `scrollY`.
  const { scrollY, scrollHandler } = useHeaderScroll();
  // `in` is a reserved word and can't name a variable, hence `within`.
  const { loaded, of, in: within } = translate('subtitles');
  // Only the items loaded so far. With 16 loaded and a stored total of 15, the counter gives 16 of
  // 16.
  const count = paging.items.length;
  // Undefined without filters or without a chosen one; the counter then ends with the noun.
  const chip = filters?.selectedFilter;
  // Right after a change the list may be ahead of the count.
  const counter = [loaded, count, of, Math.max(total, count), noun, ...(chip ? [within, chip.label] : [])];

  return (
    <View style={styles.screen}>
      <ScreenHeader
        title={title}
        counter={counter.join(' ')}
        scrollY={scrollY}
        context={context}
        filtersData={filters?.data}
        selectedFilter={chip}
        setSelectedFilter={filters?.setSelectedFilter}
        type={filters?.type}
      />
      <ChannelList
        type={kind === 'catalogs' ? 'CT' : 'AC'}
        paging={paging}
        context={context}
        from={translate('screensNames').myArea}
        origin={origin}
        showHiddenLabel
        empty={<NoContent contentType={kind} />}
        scrollHandler={scrollHandler}
      />
      {canCreate && <CreateChannelButton context={context} />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });
