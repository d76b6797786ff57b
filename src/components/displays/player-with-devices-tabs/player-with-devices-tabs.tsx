/*
 * Builds a horizontal strip of tabs from the store's displays and player. The tabs are collected
 * in sections, sections that don't apply are dropped, and the rest are drawn with a line between
 * them. Presses go to the functions in strip-moves, which navigate and collapse or expand the
 * player.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getAllConnectedDevices } from '@/models/display-groups';
import { useAppSelector } from '@/store/hooks';
import { RECENTLY_DEVICES_LIMIT } from '@/store/remote';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { PLAYER_WITH_DEVICES_TABS_HEIGHT, PLAYER_WITH_DEVICES_TABS_MARGIN_SIZE } from '@/theme/metrics';

import { DisplayButton } from './display-button';
import { goToAllDisplays, goToDisplay, goToPairing, goToPlayer } from './strip-moves';

interface PlayerWithDevicesTabsProps {
  /** Rendered in the phone's own player, not in a display's remote. */
  isPlayer?: boolean;
}

/** Tabs to switch between the phone's player, the recently used displays and the list of all displays. */
export function PlayerWithDevicesTabs({ isPlayer = false }: PlayerWithDevicesTabsProps) {
  const [styles] = useStyles(createStyles);
  const groups = useAppSelector(({ remote }) => remote.devices);
  const current = useAppSelector(({ remote }) => remote.current);
  const recentIds = useAppSelector(({ remote }) => remote.recentDevices);
  // Reduced to a boolean, so a change from one artwork to the next doesn't render the strip again.
  const hasArtwork = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const buttons = translate('buttons');

  const displays = getAllConnectedDevices(groups);
  // Stays undefined in the phone's player, where the player's own tab is the open one. The
  // comparison with undefined lets an id of 0 count as a display.
  const steered = !isPlayer && current.id !== undefined ? current : undefined;
  // Keeps the order of the display list, not of the last uses: displays 1, 2, 3 with the recent
  // ids [3, 1] give tabs 1, 3. The controlled display is left out because it has its own tab.
  const recent = displays.filter(({ id }) => recentIds.includes(id) && id !== steered?.id);

  // Each section is a list of keyed tabs, or false or undefined. An empty list would pass the
  // filter and break the read of tabs[0].key below, hence the length check on the recent displays.
  // In the controlled display's tab later spreads win: the listed record over the current one, and
  // both over the default type.
  const parts = [
    hasArtwork && [
      <DisplayButton
        key="player"
        data={{ type: 'player', name: buttons.mobilePlayer }}
        isSelected={isPlayer}
        onPress={goToPlayer}
      />,
    ],
    steered && [
      // The list has the latest name. Groups have no platform.
      <DisplayButton
        key="steered"
        data={{ type: 'allDevices', ...steered, ...displays.find(({ id }) => id === steered.id) }}
        isSelected
      />,
    ],
    recent.length > 0 &&
      recent.map((display) => (
        <DisplayButton key={display.id} data={display} onPress={() => goToDisplay(display)} />
      )),
    [
      displays.length > RECENTLY_DEVICES_LIMIT ? (
        <DisplayButton
          key="all"
          data={{ type: 'allDevices', name: `${buttons.allDisplays} (${displays.length})` }}
          onPress={goToAllDisplays}
        />
      ) : (
        <DisplayButton
          key="add"
          data={{ type: 'addScreen', name: buttons.addScreen }}
          onPress={goToPairing}
        />
      ),
    ],
  ].filter((part) => part !== false && part !== undefined);

  // The key of a section's first tab also serves as the section's key. Every section but the first
  // starts with a line, so three sections have two lines.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {parts.map((tabs, index) => (
        <Fragment key={tabs[0].key}>
          {index > 0 && <View style={styles.separator} />}
          {tabs}
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * Without flexGrow 0 the scroll view would stretch into free space instead of keeping its height.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    strip: { flexGrow: 0, height: PLAYER_WITH_DEVICES_TABS_HEIGHT },
    tabs: {
      alignItems: 'center',
      gap: PLAYER_WITH_DEVICES_TABS_MARGIN_SIZE,
      paddingHorizontal: PLAYER_WITH_DEVICES_TABS_MARGIN_SIZE,
    },
    separator: { width: 1, height: 20, backgroundColor: colors.dustyGrey },
  });
