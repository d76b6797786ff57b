/*
 * Shows the remote's panel: big buttons that step and pause, and below them a pager with the small
 * buttons on its first page and what plays now on its second. Presses send commands through the
 * steer-player actions, while icons and labels follow the status and the steered display in the
 * store. The page belongs to the parent, but whether the volume bar is open is held here, because
 * an open bar also holds the pager on the first page. SilentCover comes last in the rows, so that
 * it can lie over both of them.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { playOrPausePlayer, stepPlayer, togglePlayerSidebar } from '@/actions/displays/steer-player';
import { FONTS } from '@/assets/fonts/families';
import { ChoiceShield } from '@/components/basics/choice-shield';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { Pager } from '@/components/lists/pager/pager';
import { isTizenPlayer } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { BOTTOM_CONTROLS_HEIGHT, CONTROLS_HEIGHT } from './layout';
import { SilentCover } from './silent-cover';
import { VolumeControl } from './volume-control';

interface RemoteControlsProps {
  /** Shown above the buttons. */
  top?: ReactNode;
  /** Second page of the row of small buttons, for what plays now. */
  nowPlaying?: ReactNode;
  /** 0: small buttons, 1: what plays now. */
  page?: number;
  /**
   * Called with 1 by the arrow and with 0 when the volume bar closes, and handed to the pager as
   * well. Nothing here keeps the page, so the parent has to pass the new one back for the change
   * to last.
   */
  onPageChange?: (page: number) => void;
}

/** Buttons for the steered older player, or for all players of the steered group. */
export function RemoteControls({ top, nowPlaying, page = 0, onPageChange = () => {} }: RemoteControlsProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // A status that hasn't come yet counts as not paused, so until then the button shows the pause
  // icon.
  const isPaused = useAppSelector(({ remote }) => Boolean(remote.status.current_status?.IsPaused));
  const isSidebarOpen = useAppSelector(({ remote }) => Boolean(remote.status.current_status?.IsSidebarOpen));
  const isTizen = useAppSelector(({ remote }) => isTizenPlayer(remote.current));
  // A steered group is told from a single display by its devices. The sidebar button then shows no
  // pressed state, whatever the status says about the sidebar.
  const isGroup = useAppSelector(({ remote }) => Boolean(remote.current.devices));
  // Kept here and not in VolumeControl because the pager depends on it: while the bar is open, the
  // page is 0 and swiping is off.
  const [isVolumeOpen, setIsVolumeOpen] = useState(false);
  const texts = translate('controls');
  // Without a sidebar, the first small button gets a back icon and no pressed state, but its press
  // sends the same command.
  const hasSidebar = !isTizen;

  // VolumeControl calls this with true when the volume may be set, and with false when its bar
  // closes.
  const toggleVolume = (isOpen: boolean) => {
    setIsVolumeOpen(isOpen);
    // A work that started meanwhile has switched the page: back to the buttons.
    if (!isOpen) onPageChange(0);
  };

  // The pager gets the parent's page only if there is something playing and the volume bar is
  // closed: with page 1 and an open bar it gets 0, and so it does with page 1 and no nowPlaying.
  // Each page takes the width that the pager hands to renderPages. The play button acts on the
  // value that its press hands over, not on isPaused: a wasPaused of true calls
  // playOrPausePlayer(false).
  return (
    <View style={styles.panel}>
      {top}
      <View style={styles.rows}>
        <View style={styles.bigButtons}>
          <RemoteLockTouchable
            content
            aria-label={texts.previousArtwork}
            onPress={() => void stepPlayer('prevAW')}
            style={styles.bigButton}
          >
            <Icon name="play" size={34} color={colors.icon} style={styles.back} />
          </RemoteLockTouchable>
          <RemoteLockTouchable
            content
            aria-label={isPaused ? texts.playFilm : texts.pauseFilm}
            state={isPaused}
            onPress={(wasPaused) => void playOrPausePlayer(!wasPaused)}
            style={styles.play}
          >
            <Icon
              name={isPaused ? 'play' : 'pause'}
              size={34}
              color={colors.whiteText}
              style={isPaused && styles.playIcon}
            />
          </RemoteLockTouchable>
          <RemoteLockTouchable
            content
            aria-label={texts.nextArtwork}
            onPress={() => void stepPlayer('nextAW')}
            style={styles.bigButton}
          >
            <Icon name="play" size={34} color={colors.icon} />
          </RemoteLockTouchable>
        </View>
        <Pager
          page={nowPlaying && !isVolumeOpen ? page : 0}
          onPageChange={onPageChange}
          canSwipe={!isVolumeOpen && Boolean(nowPlaying)}
          style={styles.pager}
          renderPages={({ width }) => [
            <View key="controls" style={[styles.smallButtons, { width }]}>
              <RemoteLockTouchable
                content={isGroup}
                aria-label={texts.sidebar}
                aria-pressed={hasSidebar && !isGroup ? isSidebarOpen : undefined}
                onPress={() => void togglePlayerSidebar()}
                style={styles.smallButton}
              >
                <Icon
                  name={hasSidebar ? 'remote-sidebar' : 'rounded-back'}
                  size={28}
                  color={hasSidebar && !isGroup && isSidebarOpen ? accentColor : colors.icon}
                />
              </RemoteLockTouchable>
              <RemoteLockTouchable
                content
                aria-label={texts.previousChannel}
                onPress={() => void stepPlayer('prevCH')}
                style={styles.smallButton}
              >
                <Text style={styles.channel}>CH -</Text>
              </RemoteLockTouchable>
              <RemoteLockTouchable
                content
                aria-label={texts.nextChannel}
                onPress={() => void stepPlayer('nextCH')}
                style={styles.smallButton}
              >
                <Text style={styles.channel}>CH +</Text>
              </RemoteLockTouchable>
              <VolumeControl isOpen={isVolumeOpen} onToggle={toggleVolume} />
              {nowPlaying && (
                <PressableOpacity
                  aria-label={texts.nowPlaying}
                  onPress={() => onPageChange(1)}
                  style={styles.arrow}
                >
                  <Icon name="chevron-right" size={26} color={colors.icon} />
                </PressableOpacity>
              )}
              {/* The volume's slider passes under the finger while its editor opens. */}
              <ChoiceShield choice={isVolumeOpen} />
            </View>,
            nowPlaying && (
              <View key="now playing" style={{ width }}>
                {nowPlaying}
              </View>
            ),
          ]}
        />
        <SilentCover />
      </View>
    </View>
  );
}

/**
 * The rows are 158 high in total. The pager keeps its 58 because of flexGrow: 0, which leaves 100
 * for the big buttons with their flex: 1. The previous button is the play icon turned by 180
 * degrees. The margin of playIcon moves the triangle a little to the right within the round
 * button, and is left out for the pause icon.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    panel: {
      zIndex: 2,
      borderBottomLeftRadius: 19,
      borderBottomRightRadius: 19,
      backgroundColor: colors.extraBackground,
      boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.25)',
    },
    rows: { height: CONTROLS_HEIGHT, overflow: 'hidden', borderRadius: 19 },
    bigButtons: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    bigButton: { alignItems: 'center', justifyContent: 'center', width: 72, height: 72 },
    back: { transform: [{ rotate: '180deg' }] },
    play: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 62,
      height: 62,
      borderRadius: 31,
      backgroundColor: colors.accentColor,
    },
    playIcon: { marginLeft: 4 },
    pager: { flexGrow: 0, height: BOTTOM_CONTROLS_HEIGHT },
    smallButtons: { flexDirection: 'row', height: BOTTOM_CONTROLS_HEIGHT },
    smallButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    channel: { fontFamily: FONTS.bold, fontSize: 18, color: colors.icon },
    arrow: { justifyContent: 'center', paddingHorizontal: 8 },
  });
