/*
 * Renders the playback controls of the TV and, beneath them, either what it plays or the reason it
 * can't be steered. Reported status, online flag and current artwork come from the store, and
 * useGuardedLoad tells whether a load is under way. Together they give isDisabled, which dims the
 * rows, holds back saves of sound and info mode and picks the line below. Shuffle, loop and
 * skipping send commands, while sound and info mode go through useAppearanceButtons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { playOrPause } from '@/actions/displays/play-or-pause';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { easeLayout } from '@/platform/eased-layout';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { sendTvCommand } from '../send-tv-command';
import { TvNowPlaying } from './now-playing';
import { StatusLine } from './status-line';
import { useAppearanceButtons } from './use-appearance-buttons';
import { useGuardedLoad } from './use-guarded-load';
import { usePlayingMenu } from './use-playing-menu';

interface AppleTVRemoteControlsProps {
  /**
   * Its result is ignored: what it loads is expected in the store, from where this component reads
   * it.
   */
  loadDeviceStatus: () => Promise<unknown>;
  scrollQueueToIndex: () => void;
  /**
   * Counts only until the TV has reported a status; from then on the status's currentArtwork
   * decides.
   */
  isQueueEmpty: boolean;
}

/** Controls of the TV, and what it plays. */
export function AppleTVRemoteControls({
  loadDeviceStatus,
  scrollQueueToIndex,
  isQueueEmpty,
}: AppleTVRemoteControlsProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The same load serves the automatic runs and the refresh button of StatusLine, so one guard
  // covers both.
  const { isLoading, load } = useGuardedLoad(loadDeviceStatus);
  const status = useAppSelector(({ remote }) => remote.status.current_status);
  // Without a status both are undefined: the play button then offers to pause, and shuffle and
  // loop look off.
  const { isPaused, repeatMode } = status ?? {};
  const isOnline = useAppSelector(({ remote }) => Boolean(remote.current.is_online));
  const hasArtwork = useAppSelector(({ aaTVPlayer }) => Boolean(aaTVPlayer.currentArtwork?.id));
  // Online, without an artwork but still loading gives false || (false && true) = false, so the
  // skeleton shows instead of an error that might vanish at once. If the load ends with no
  // artwork, this turns true and StatusLine takes over.
  const isDisabled = !isOnline || (!isLoading && !hasArtwork);
  const appearance = useAppearanceButtons(isDisabled);
  // The menu is rendered outside the choice between StatusLine and TvNowPlaying, so it stays
  // mounted when that choice changes.
  const { openMenu, menu } = usePlayingMenu();
  const [isExpanded, setIsExpanded] = useState(false);
  const texts = translate('controls');
  // Shuffle and loop are read from one field, so at most one of them is on. Any other value, or
  // none, shows both as off.
  const isShuffled = repeatMode === 'SHUFFLE';
  const isLooped = repeatMode === 'REPEAT';

  // Shared by the press area around the rows and the chevron.
  const toggleRow = () => {
    easeLayout();
    setIsExpanded(!isExpanded);
  };

  // The second row also dims while the settings hold no appearance, because info mode can't be
  // saved then. A status with currentArtwork 1003 makes the status line's isQueueEmpty false even
  // if the prop says true, so an online TV gets the text for a failure, not the one for an empty
  // queue.
  return (
    <View style={styles.block}>
      {/* Touch only: keyboards and screen readers use the chevron, which does the same. */}
      <PressableOpacity role="none" activeOpacity={1} onPress={toggleRow}>
        <View style={[styles.row, isDisabled && styles.dim]}>
          <Button
            icon={isShuffled ? 'shuffle-enabled' : 'shuffle'}
            label={texts.shuffle}
            isOn={isShuffled}
            state={isShuffled}
            onPress={(wasOn) => void sendTvCommand(wasOn ? 'PlayerShuffleOff' : 'PlayerShuffleOn')}
          />
          <Button
            icon="skip-back"
            label={texts.previousArtwork}
            onPress={() => void sendTvCommand('PlayerPrevAW')}
          />
          <RemoteLockTouchable
            content
            aria-label={isPaused ? texts.playFilm : texts.pauseFilm}
            state={Boolean(isPaused)}
            onPress={(wasPaused) => void playOrPause(store.getState().remote.current, !wasPaused)}
            style={styles.play}
          >
            <Icon name={isPaused ? 'play' : 'pause'} size={vs(30)} color={colors.whiteText} />
          </RemoteLockTouchable>
          <Button
            icon="skip-forward"
            label={texts.nextArtwork}
            onPress={() => void sendTvCommand('PlayerNextAW')}
          />
          <Button
            icon={appearance.muted ? 'volume-x' : 'volume-2'}
            label={appearance.muted ? texts.unmute : texts.mute}
            state={appearance.muted}
            onPress={appearance.toggleMuted}
          />
        </View>
        {isExpanded && (
          <View style={[styles.row, (isDisabled || !appearance.hasAppearance) && styles.dim]}>
            <Button
              icon={isLooped ? 'repeat-enabled' : 'repeat1'}
              label={texts.loopArtwork}
              isOn={isLooped}
              state={isLooped}
              onPress={(wasOn) => void sendTvCommand(wasOn ? 'PlayerLoopOff' : 'PlayerLoopOn')}
            />
            <Button
              icon={appearance.infoIcon}
              label={translate('appleTVRemote').settingsScreen.artworkPlaybackScreen.infoMode}
              state={appearance.nextInfoMode}
              onPress={appearance.switchInfoMode}
            />
          </View>
        )}
        <PressableOpacity
          aria-label={texts.moreControls}
          aria-expanded={isExpanded}
          hitSlop={10}
          onPress={toggleRow}
          style={styles.chevron}
        >
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={vs(22)} color={colors.icon} />
        </PressableOpacity>
      </PressableOpacity>
      {isDisabled ? (
        <StatusLine
          isOnline={isOnline}
          isQueueEmpty={status ? !status.currentArtwork : isQueueEmpty}
          load={load}
        />
      ) : (
        <TvNowPlaying isLoading={isLoading} scrollQueueToIndex={scrollQueueToIndex} openMenu={openMenu} />
      )}
      {menu}
    </View>
  );
}

/**
 * State ties the shown value to the argument of onPress: shuffle and mute take a boolean, info
 * mode takes the mode to switch to. The skip buttons need no value and leave it out.
 */
interface ButtonProps<State> {
  icon: IconName;
  label: string;
  /**
   * Left undefined, it sets no aria-pressed, so skip buttons aren't announced as toggles. Mute
   * leaves it out too and changes its label instead.
   */
  isOn?: boolean;
  state?: State;
  onPress: (state: State) => void;
}

/**
 * Keeps size, icon colour and lock handling the same for the small buttons. The play button uses
 * RemoteLockTouchable directly because it has its own look.
 */
function Button<State>({ icon, label, isOn, state, onPress }: ButtonProps<State>) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <RemoteLockTouchable
      content
      aria-label={label}
      aria-pressed={isOn}
      state={state}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={vs(26)} color={colors.icon} />
    </RemoteLockTouchable>
  );
}

/**
 * The play button is a circle because its radius, 32, is half of its side, 64; change them
 * together.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: { alignSelf: 'center', width: '100%', maxWidth: MAX_SCREEN_WIDTH, paddingTop: vs(12) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      paddingVertical: vs(6),
    },
    dim: { opacity: 0.6 },
    button: { alignItems: 'center', justifyContent: 'center', width: vs(50), height: vs(50) },
    play: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(64),
      height: vs(64),
      borderRadius: vs(32),
      backgroundColor: colors.accentColor,
    },
    chevron: { alignSelf: 'flex-end', marginRight: hs(30), padding: vs(4) },
  });
