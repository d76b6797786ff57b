/*
 * Shows the Home screen: a header that collapses on scroll above a list of sections whose order
 * and types come from `useHomeSections`. The list starts with a few sections and gets more each
 * time its end comes near. FlatList reports which indices are visible; together with the screen's
 * focus, they tell each section whether it is in view. On focus, the screen also handles a waiting
 * deep link and blocks the way back.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View, type ViewToken } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { GetStartedCarousel } from '@/components/pages/get-started-modal/get-started-carousel';
import { useCollapsibleHeader } from '@/hooks/use-collapsible-header';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { keepFocusAbove } from '@/platform/focus';
import { blockWayBack } from '@/platform/way-back';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { SCREEN_PADDING_BOTTOM_WITH_PLAYER } from '@/theme/metrics';

import { DeletionNote } from './deletion-note';
import { HomeHeader } from './home-header';
import { HomeSection } from './home-section';
import { handleDeepLinkOnScreen } from './pending-link';
import { startSession } from './session-start';
import { useHomeSections } from './use-home-sections';

/** Mounted a few at a time: every section loads its own data, and all at once would delay the first press. */
const FIRST_SECTIONS = 3;
/**
 * With eight sections, the list grows from 3 to 5, 7 and then 8, where `Math.min` stops it.
 */
const MORE_SECTIONS = 2;

/** A section counts as seen once it covers this share of the screen or is fully visible. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 15, minimumViewTime: 100 };

export function Home() {
  const { fromSignup = false } = useParams('Home');
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  // `roomBelow` goes into both the list's bottom padding and the limit for `keepFocusAbove`. The
  // two sums have to stay equal, or a focused control could be treated as visible in space that
  // the padding reserves.
  const { scrollHandler, showHeader, animatedHeaderStyles, animatedContentStyle, roomBelow } =
    useCollapsibleHeader();
  const { sections, isLoading, isPulled, load, refresh } = useHomeSections();
  const [sectionsDue, setSectionsDue] = useState(FIRST_SECTIONS);
  const areGuidesOpen = useAppSelector(({ getStartedModal }) => getStartedModal.isModalGuidesOpen);
  // Indices into the list, compared with the `index` in `renderSection`. FlatList's type allows
  // null for an index, which matches no section.
  const [seen, setSeen] = useState<readonly (number | null)[]>([]);
  // FlatList doesn't accept another `onViewableItemsChanged` after mounting.
  const [noteSeen] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        setSeen(viewableItems.map(({ index }) => index)),
  );

  useEffect(() => startSession(fromSignup), [fromSignup]);

  // The link is handled without waiting, because the callback has to return its cleanup at once
  // and not a promise. What `blockWayBack` returns is that cleanup, which React Navigation runs
  // when Home loses focus.
  useFocusEffect(() => {
    void handleDeepLinkOnScreen(fromSignup);
    return blockWayBack();
  });

  // Stays undefined until there are sections. If a refresh brings fewer than `sectionsDue`,
  // `slice` simply ends at the last one.
  const dueSections = sections?.slice(0, sectionsDue);
  // Asked of the whole list and of its mounted part. With the guides at index 4, three due
  // sections don't include them, so Home renders the carousel itself; once five are due, the
  // section is in the list and Home's own copy goes away.
  const hasGuides = (list?: DiscoverLayoutItem[]) => list?.some(({ type }) => type === 'how-to-carousel');

  // `isFocused` is needed besides `seen`: when another screen covers Home, the list hasn't
  // scrolled and its indices stay the same, yet no section is in view any more. `isRefreshing`
  // follows every load, not just a pull.
  const renderSection = ({ item, index }: { item: DiscoverLayoutItem; index: number }) => (
    <View style={styles.section}>
      <HomeSection
        data={item}
        isRefreshing={isLoading}
        isFirst={index === 0}
        isInView={isFocused && seen.includes(index)}
      />
    </View>
  );

  // The header repeats the `top` of the screen's padding because absolutely positioned children
  // ignore it. `onFocus` brings a collapsed header back when the keyboard reaches a button in it.
  // Sections are tested before `isLoading`, so a reload keeps the list on screen; the loader and
  // the failure appear only without sections. The pull indicator follows `isPulled`, so other
  // loads don't show it.
  return (
    <View style={[styles.screen, { paddingTop: top || 10 }]}>
      <StatusBar
        backgroundColor={colors.background}
        barStyle={isDarkTheme ? 'light-content' : 'dark-content'}
      />
      <ScreenTitle isUnseen>{translate('tabs').discover}</ScreenTitle>
      <Animated.View onFocus={showHeader} style={[styles.header, { top: top || 10 }, animatedHeaderStyles]}>
        <HomeHeader />
      </Animated.View>
      <Animated.View style={[styles.content, animatedContentStyle]}>
        {sections ? (
          <Animated.FlatList
            data={dueSections}
            renderItem={renderSection}
            keyExtractor={(_, index) => `discover-section-${index}`}
            onScroll={scrollHandler}
            scrollEventThrottle={16}
            initialNumToRender={FIRST_SECTIONS}
            // Sections are heavy to render: several in one batch make scrolling stutter.
            maxToRenderPerBatch={1}
            onEndReached={() => setSectionsDue(Math.min(sectionsDue + MORE_SECTIONS, sections.length))}
            onEndReachedThreshold={1}
            viewabilityConfig={VIEWABILITY}
            onViewableItemsChanged={noteSeen}
            keyboardShouldPersistTaps="handled"
            style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow)}
            contentContainerStyle={{ paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow }}
            refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={refresh} />}
          />
        ) : isLoading ? (
          <Loader />
        ) : (
          <ScreenLoadFailure onRetry={load} />
        )}
      </Animated.View>
      {/* The guides' sheet can be opened before their section is mounted. */}
      {hasGuides(sections) && !hasGuides(dueSections) && areGuidesOpen && (
        <GetStartedCarousel isFromSettings />
      )}
      <DeletionNote />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { flex: 1 },
    // FlatList calls `onEndReached` again only after its length changed, and some sections render nothing.
    section: { minHeight: 1 },
    // Above the content, which it precedes for the tab key and screen readers.
    header: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  });
