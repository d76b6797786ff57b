import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { getSearchOverviewURL, readPublishedFile } from '@/api/configuration-files';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { keepFocusAbove } from '@/platform/focus';
import { showShortToast } from '@/platform/short-toast';
import { inThisSession } from '@/store/session';
import { translate } from '@/strings/translate';
import { SCREEN_PADDING_BOTTOM_WITH_PLAYER } from '@/theme/metrics';

import { OverviewSection } from './overview-section';

const readSections = (): Promise<DiscoverLayoutItem[] | undefined> =>
  inThisSession(readPublishedFile<{ sections?: DiscoverLayoutItem[] }>(getSearchOverviewURL())).then(
    ({ sections }) => sections ?? [],
    () => undefined,
  );

/** The first tab of Search, with the sections of a published file. */
export function Overview() {
  const { scrollHandler, roomBelow } = useTabScroll();
  const [sections, setSections] = useState<DiscoverLayoutItem[]>();
  const [isLoading, setIsLoading] = useState(true);

  const take = (read: DiscoverLayoutItem[] | undefined) => {
    setIsLoading(false);
    if (read) setSections(read);
    else if (sections) showShortToast(translate('alerts').oopsSomethingWrong);
  };
  const takeFirst = useEffectEvent(take);
  useEffect(() => void readSections().then(takeFirst), []);

  const reload = () => {
    setIsLoading(true);
    void readSections().then(take);
  };

  if (!sections) {
    return isLoading ? <Loader /> : <ScreenLoadFailure isPartOfScreen onRetry={reload} />;
  }
  return (
    <Animated.FlatList
      data={sections}
      keyExtractor={(_, index) => `search-overview-section-${index}`}
      renderItem={({ item }) => <OverviewSection data={item} isRefresh={isLoading} />}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      initialNumToRender={4}
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={reload} />}
      keyboardShouldPersistTaps="handled"
      style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow)}
      contentContainerStyle={[
        styles.content,
        { paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow },
      ]}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
