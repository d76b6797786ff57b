import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useRef } from 'react';

import { ArtworkList } from '@/components/cards/artwork-card/artwork-list';
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useTabBar } from '@/components/lists/top-tabs/use-tab-bar';
import type { PageSource } from '@/hooks/pager';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

interface Sources {
  artworks: PageSource<Artwork>;
  artcasts: PageSource<Channel>;
  catalogs: PageSource<Channel>;
}

interface ResultTabsProps {
  /** Identifies the search: a change reloads all lists. */
  subject: string;
  sources: Sources;
  initialTab?: 'Artworks' | 'Artcasts' | 'Catalogs';
  /** In place of the usual colours of the labels. */
  labelColors?: { active: string; inactive: string };
  /** Shown at the end of each list. */
  endNote?: ReactElement;
}

const Tabs = createTopTabs();
const LIST_LOOK = { roomAbove: 20, emptyText: translate('alerts').nothingFound };
const from = translate('buttons').back;

/** The works, artcasts and catalogues of one subject. */
export function ResultTabs({ subject, sources, initialTab, labelColors, endNote }: ResultTabsProps) {
  const { width } = useDebouncedWindowDimensions();
  const tabBar = useTabBar(width / 3);
  const { artworks, artcasts, catalogs } = translate('screens').search;
  const list = { subject, endNote };
  const isInFront = useIsFocused();
  const hasBegun = useRef(false);
  useEffect(() => {
    // If the user left while this loaded, the tab opens when they come back.
    if (!isInFront || hasBegun.current) return;
    hasBegun.current = true;
    // Tabs always start with the first one, and can only be changed through the root navigator. Done once, so
    // that the user's own choice stays.
    if (initialTab) NavigationService.navigate(initialTab);
  }, [isInFront, initialTab]);
  return (
    <Tabs.Navigator
      screenOptions={{
        ...tabBar,
        ...(labelColors && {
          tabBarActiveTintColor: labelColors.active,
          tabBarInactiveTintColor: labelColors.inactive,
        }),
      }}
    >
      <Tabs.Screen name="Artworks" options={{ title: artworks }}>
        {() => <ArtworkResults {...list} source={sources.artworks} />}
      </Tabs.Screen>
      <Tabs.Screen name="Artcasts" options={{ title: artcasts }}>
        {() => <ChannelResults {...list} type="AC" source={sources.artcasts} />}
      </Tabs.Screen>
      <Tabs.Screen name="Catalogs" options={{ title: catalogs }}>
        {() => <ChannelResults {...list} type="CT" source={sources.catalogs} />}
      </Tabs.Screen>
    </Tabs.Navigator>
  );
}

interface ResultsProps<Item> extends Pick<ResultTabsProps, 'subject' | 'endNote'> {
  source: PageSource<Item>;
}

/** Works page by page; their films don't play. */
export function ArtworkResults({ subject, source, endNote }: ResultsProps<Artwork>) {
  const paging = usePagedItems({ source, pageSize: 15, filter: subject });
  return <ArtworkList isStill paging={paging} place={{ from }} {...LIST_LOOK} endNote={endNote} />;
}

function ChannelResults({
  type,
  subject,
  source,
  endNote,
}: ResultsProps<Channel> & { type: Channel['type'] }) {
  const paging = usePagedItems({ source, pageSize: 8, filter: subject });
  return <ChannelList type={type} paging={paging} from={from} {...LIST_LOOK} endNote={endNote} />;
}
