import { memo, useState } from 'react';
import Animated from 'react-native-reanimated';

import { refreshUser } from '@/actions/account/refresh-user';
import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { keepFocusAbove } from '@/platform/focus';
import { isIOS, SCREEN_PADDING_BOTTOM_WITH_PLAYER } from '@/theme/metrics';

import { useMyAreaContext } from './my-area-context';
import { isSectionOf, type MyAreaTabName, renderSection } from './section-types';

/** Memoised: sections subscribe to the store themselves and only need a new render when their record changes. */
const Section = memo(function Section({ section, tab }: { section: MyAreaLayoutItem; tab: MyAreaTabName }) {
  return renderSection(section, tab);
});

/** One tab of My area, with the sections that belong to it. */
export function SectionList({ tab }: { tab: MyAreaTabName }) {
  const { sections, isLoading, load, loadOne, scrollHandler, roomBelow } = useMyAreaContext();
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!sections) return isLoading ? <Loader /> : <ScreenLoadFailure isPartOfScreen onRetry={load} />;

  const shown = sections.filter((section) => isSectionOf(tab, section));
  const refresh = async () => {
    setIsRefreshing(true);
    if (tab === 'all') {
      await load();
    } else {
      await refreshUser();
      const loads = Promise.all(shown.map(loadOne));
      // This tab has nothing else: people pull it to see the displays.
      if (tab === 'displays') await loads;
    }
    setIsRefreshing(false);
  };

  return (
    <Animated.FlatList
      data={shown}
      keyExtractor={({ type }, index) => `${type}-${index}`}
      renderItem={({ item }) => <Section section={item} tab={tab} />}
      // The header collapses on iOS only.
      onScroll={isIOS ? scrollHandler : undefined}
      scrollEventThrottle={16}
      initialNumToRender={4}
      maxToRenderPerBatch={2}
      keyboardShouldPersistTaps="handled"
      style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow)}
      contentContainerStyle={{ paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow }}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
    />
  );
}
