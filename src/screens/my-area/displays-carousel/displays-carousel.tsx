/*
 * Shows the connected displays as a horizontal row of cards with a heading and a count, or a
 * button to add content if there are none. The groups of devices and the recent ids come from the
 * remote part of the store. From them it makes the full row and, if there are enough displays, a
 * group of recent ones in front of it. It also has the status of the current display read, because
 * the cards depend on it.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { AddContentButton } from '@/components/controls/add-content-button';
import { CarouselHeader } from '@/components/lists/carousel-header';
import { useRead } from '@/hooks/use-read';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { DisplayDevice } from '@/models/display';
import { getAllConnectedDevices, getRecentDisplays } from '@/models/display-groups';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

import { DisplayCard } from './display-card';

interface DisplaysCarouselProps {
  /**
   * Goes to the add button alone, so it matters only while there are no displays.
   */
  context?: typeof APP_CONTEXTS.MY_AREA.MY_AREA_DISPLAYS;
  /** The published record of the section. */
  layoutData: { title?: Record<string, string | undefined>; icon?: string };
}

const openDisplays = () => NavigationService.navigate('MyDisplays');

/**
 * Defined outside the carousel, so the list gets the same component type at each render and
 * doesn't mount its separators anew.
 */
const Gap = () => <View style={{ width: hs(16) }} />;

/** The user's displays as a section of My area, most recently used first. */
export function DisplaysCarousel({
  context = APP_CONTEXTS.MY_AREA.MY_AREA_DISPLAYS,
  layoutData,
}: DisplaysCarouselProps) {
  const [styles] = useStyles(createStyles);
  const groups = useAppSelector(({ remote }) => remote.devices);
  const recentIds = useAppSelector(({ remote }) => remote.recentDevices);
  // The id of the current display as long as no status is held for it, otherwise null. A missing
  // id becomes null as well.
  const unreadId = useAppSelector(({ remote }) =>
    remote.status.current_status ? null : (remote.current.id ?? null),
  );
  // The cards show what the steered display plays. The row above the tabs reads it too, but gives way to the player.
  useRead(unreadId, refreshDisplayStatus, () => {});
  const displays = getAllConnectedDevices(groups);
  // Begins with the third display: with 2 the array stays empty and the row has no header. The
  // full row isn't filtered by it, so a display can appear in both places.
  const recent = displays.length > 2 ? getRecentDisplays(groups, recentIds) : [];
  const { display, displays: many } = translate('subtitles');

  return (
    <View style={styles.section}>
      {displays.length ? (
        <>
          <CarouselHeader
            title={layoutData.title?.[LANGUAGE]}
            icon={isIconName(layoutData.icon) ? layoutData.icon : 'display-no-play'}
            moreButton={translate('buttons').allDisplays}
            onPress={openDisplays}
          />
          <FlatList
            horizontal
            data={displays}
            keyExtractor={({ id }) => `display-${id}`}
            renderItem={({ item }) => <DisplayCard data={item} />}
            ItemSeparatorComponent={Gap}
            ListHeaderComponent={recent.length ? <RecentCards displays={recent} /> : undefined}
            initialNumToRender={3}
            windowSize={5}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          />
          <Text style={styles.count}>
            {displays.length} {displays.length === 1 ? display : many}
          </Text>
        </>
      ) : (
        <AddContentButton context={context} />
      )}
      <View style={styles.separator} />
    </View>
  );
}

/**
 * These cards are the header of the list, not items of it. They are therefore rendered together
 * and don't count towards initialNumToRender. The divider comes last, between them and the full
 * row.
 */
function RecentCards({ displays }: { displays: DisplayDevice[] }) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.recent}>
      {displays.map((display) => (
        <DisplayCard key={display.id} data={display} />
      ))}
      <View style={styles.divider} />
    </View>
  );
}

/**
 * The row's gap of hs(16) also falls before the divider. The negative left margin takes part of it
 * back: 16 + (12.5 - 16) = 12.5, the same distance as on the right.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    section: { paddingTop: vs(20) },
    cards: { paddingVertical: vs(14), paddingHorizontal: hs(20) },
    recent: { flexDirection: 'row', alignItems: 'center', gap: hs(16) },
    divider: {
      width: 1,
      height: vs(34),
      marginLeft: hs(12.5) - hs(16),
      marginRight: hs(12.5),
      backgroundColor: colors.dustyGrey,
    },
    count: {
      marginHorizontal: hs(20),
      fontFamily: FONTS.book,
      fontSize: vs(14),
      color: colors.subtitle,
    },
    separator: { height: vs(10), marginTop: vs(20), backgroundColor: colors.myAreaSeparator },
  });
