/*
 * Shows the settings page of a TV: first a loader or a failure message, then a menu of device
 * details, section links and the unpair button. The page starts the load and passes only reload on
 * to the menu, which uses it for pull to refresh. The menu's sections depend on the TV's platform.
 * Its scroll view also feeds measurements to a hook that decides whether a hint at the bottom
 * should say that there is more below.
 */
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { HintShield } from '@/components/displays/hint-shield';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { AATVScheduleList } from '../aatv-schedule-list';
import { Header as RemoteHeader } from '../header';
import { DeviceInfo } from './device-info';
import { SectionButton } from './section-button';
import { Header } from './settings-page';
import { UnpairButton } from './unpair-button';
import { useTvSettingsLoad } from './use-settings';

/** These apps store nothing on the TV. */
const WITHOUT_DOWNLOADS = ['webOS', 'tizenAATV'];

/**
 * Pairs of route and title, in the order of the menu. The route is also the React key of its row,
 * so it may appear only once.
 */
function useSections(): [RouteName, string][] {
  // An unknown platform becomes '', which isn't in the list above, so the downloads section is
  // shown for it.
  const platform = useAppSelector(({ remote }) => remote.current.platform ?? '');
  const texts = translate('appleTVRemote').settingsScreen;
  const hasDownloads = !WITHOUT_DOWNLOADS.includes(platform);
  // The cast on the last entry keeps it a pair; without it TypeScript would infer an array of
  // strings, which doesn't fit the return type.
  return [
    ['ElementsOnScreen', texts.elementsOnScreen.title],
    ['Appearance', texts.appearance.title],
    ['SchedulePresets', texts.schedulePresets.title],
    ['ArtworkPlayback', texts.artworkPlaybackScreen.title],
    ['StillImagePlayback', texts.stillImagePlayback.title],
    ['VideoPlayback', texts.videoPlayback.title],
    ['LockAndControls', texts.lockAndControls.title],
    ['AgeRestriction', texts.ageRestriction.title],
    ...(hasDownloads ? [['DownloadManagement', texts.downloadManagement.title] as [RouteName, string]] : []),
  ];
}

/** Hides the hint once this share of the hidden part has been scrolled. */
const FAR = 1 / 1.6;

/** With the largest letters. */
const HINT_HEIGHT = vs(57);

/** Whether to show the hint that the menu continues below. */
function useMoreHint() {
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [offset, setOffset] = useState(0);
  // How far the menu can scroll; zero or less if everything fits.
  const hidden = contentHeight - viewHeight;
  // With a view of 600 and content of 920, 320 is hidden and the limit is 320 / 1.6 = 200: at an
  // offset of 150 the hint shows, at 250 it is gone. The test on viewHeight keeps it away until
  // the view has been measured, since before that the whole content would count as hidden. An
  // overflow of 2 or less is ignored.
  return {
    isShown: viewHeight > 0 && hidden > 2 && offset <= hidden * FAR,
    end: offset + viewHeight,
    scrollProps: {
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) =>
        setViewHeight(nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => setContentHeight(height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setOffset(nativeEvent.contentOffset.y),
    },
  };
}

/** The settings of a TV app. */
export function AppleTVSettings() {
  const [styles] = useStyles(createStyles);
  const { isLoading, hasFailed, retry, reload } = useTvSettingsLoad(true);
  // The menu is mounted only when the load has neither failed nor is still running, so its scroll
  // measurements start from zero whenever it comes back.
  return (
    <View style={styles.page}>
      <RemoteHeader />
      <Header withoutBack title={translate('appleTVRemote').settingsScreen.title} />
      {isLoading && <Loader />}
      {hasFailed && <ScreenLoadFailure isPartOfScreen onRetry={retry} />}
      {!isLoading && !hasFailed && <Menu reload={reload} />}
    </View>
  );
}

/**
 * A component of its own, so that its measuring and refresh state exist only while there is a menu
 * to show.
 */
function Menu({ reload }: { reload: () => Promise<void> }) {
  const [styles, accentColor] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const hint = useMoreHint();
  const sections = useSections();
  const refresh = async () => {
    setIsRefreshing(true);
    // Waits for the reload, so that the refresh spinner stays until it is done.
    await reload();
    setIsRefreshing(false);
  };
  // The shield is inside the scroll view and moves with the content, so it needs the position of
  // the visible bottom edge: at an offset of 100 in a view of 600 that is 700. The hint itself
  // lies outside and stays fixed over the bottom of the page. Both add the bottom inset to their
  // size.
  return (
    <>
      <ScrollView
        {...hint.scrollProps}
        keyboardShouldPersistTaps="handled"
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <DeviceInfo />
        {sections.map(([route, title]) => (
          <SectionButton key={route} title={title} onPress={() => NavigationService.navigate(route)}>
            {route === 'SchedulePresets' && <AATVScheduleList isFromSettings />}
          </SectionButton>
        ))}
        <View style={styles.end}>
          <UnpairButton />
        </View>
        {hint.isShown && <HintShield end={hint.end} height={bottom + HINT_HEIGHT} />}
      </ScrollView>
      {hint.isShown && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOut}
          style={[styles.hint, { paddingBottom: bottom + vs(6) }]}
        >
          <Text style={styles.hintText}>{translate('placeholders').hint}</Text>
          <Icon name="chevron-down" size={vs(22)} color={accentColor} />
        </Animated.View>
      )}
    </>
  );
}

/**
 * The hint lies over the menu, so pointerEvents is 'none' to let touches reach the rows beneath
 * it. On wide screens the content stops at 700 and is centred.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { width: '100%', maxWidth: 700, alignSelf: 'center' },
    end: { paddingHorizontal: hs(20), borderTopWidth: vs(8), borderColor: colors.separator },
    hint: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      paddingTop: vs(6),
      pointerEvents: 'none',
      backgroundColor: colors.background,
    },
    hintText: { fontFamily: FONTS.bold, fontSize: vs(15), color: colors.accentColor },
  });
