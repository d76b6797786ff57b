/*
 * Opens a volume editor over the row of small buttons and closes it again. VolumeBar takes care of
 * place, size and motion, and mounts VolumeEditor only while it is open, so the editor's component
 * state ends with each closing. Buttons and slider change just a draft; applying it goes through
 * saveVolume, and the bar closes by itself only after an accepted save.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteCloseApplyButton } from '@/components/displays/remote-close-apply-button';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useDraft } from '@/hooks/use-draft';
import { Slider } from '@/platform/slider';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { BOTTOM_CONTROLS_HEIGHT } from './layout';
import { saveVolume } from './save-volume';

/**
 * One press of the quieter or louder button. The result is held within 0 and LOUDEST: from 3 down
 * gives 0, and from 98 up gives 100.
 */
const STEP = 5;
const LOUDEST = 100;

interface VolumeBarProps {
  isOpen: boolean;
  isGroup: boolean;
  /**
   * Used by the close button as well as after an accepted save, so it must not save anything
   * itself.
   */
  close: () => void;
  saved: SavedVolume;
}

/**
 * The draft is compared with these two values, and counts as changed as long as either differs.
 */
interface SavedVolume {
  volume: number;
  isMute: boolean;
}

/** Expands over the small buttons. */
export function VolumeBar({ isOpen, isGroup, saved, ...rest }: VolumeBarProps) {
  const [styles] = useStyles(createStyles);
  // In a window 400 wide, the bar of a single display opens to 352 and ends 44 before the right
  // edge of the row, which leaves the arrow free. For a group it opens to 368, if MAX_SCREEN_WIDTH
  // allows that, and ends 20 before the edge.
  const { width } = useDebouncedWindowDimensions();
  // The remote of a single display is as wide as the window, and has an arrow at the right end of the row.
  const [right, openWidth] = isGroup ? [20, Math.min(width, MAX_SCREEN_WIDTH) - 32] : [44, width - 48];
  // The closed bar stays mounted with a width of 0, so that both opening and closing can be
  // animated. Its content is gone at once on closing, while the empty bar still shrinks.
  return (
    <Animated.View
      style={[styles.bar, { right }, motion.bar, isOpen ? { width: openWidth, opacity: 1 } : styles.closed]}
    >
      {isOpen && <VolumeEditor saved={saved} {...rest} />}
    </Animated.View>
  );
}

function VolumeEditor({ saved, close }: Omit<VolumeBarProps, 'isOpen' | 'isGroup'>) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { draft, change, rememberDraft } = useDraft(saved);
  const { volume, isMute } = draft;
  const isChanged = volume !== saved.volume || isMute !== saved.isMute;
  const color = isChanged && !isMute ? accentColor : colors.softGrey;
  const texts = translate('controls');

  // Rounds to whole numbers, and ends the mute, since whoever moves the slider wants to hear
  // something.
  const move = (value: number) => change({ volume: Math.round(value), isMute: false });
  const save = async () => {
    // Taken before the wait and asked after it, so that an accepted save alone doesn't close the
    // bar. After a refused save, the editor stays open.
    const isDone = rememberDraft();
    if ((await saveVolume(volume, isMute)) && isDone()) close();
  };

  return (
    <>
      <Button icon="volume-x" label={texts.mute} isOn={isMute} onPress={() => change({ isMute: !isMute })} />
      <Button
        icon="volume"
        label={texts.volumeDown}
        onPress={() => change({ volume: Math.max(0, volume - STEP) })}
      />
      <View style={styles.slider}>
        <Text aria-hidden style={[styles.value, { color }]}>
          {volume}
        </Text>
        <Slider
          minimum={0}
          maximum={LOUDEST}
          step={1}
          value={volume}
          color={color}
          restColor={colors.menuSeparator}
          label={texts.volume}
          onMove={move}
        />
      </View>
      <Button
        icon="volume-2"
        label={texts.volumeUp}
        onPress={() => change({ volume: Math.min(LOUDEST, volume + STEP) })}
      />
      <View style={styles.button}>
        <RemoteCloseApplyButton setExpand={close} onApply={() => void save()} isChanged={isChanged} />
      </View>
    </>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  /**
   * Left out by the buttons that don't switch anything, which then have no pressed state.
   */
  isOn?: boolean;
  onPress: () => void;
}

function Button({ icon, label, isOn, onPress }: ButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <PressableOpacity aria-label={label} aria-pressed={isOn} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={28} color={isOn ? accentColor : colors.icon} />
    </PressableOpacity>
  );
}

/**
 * Four buttons with flex: 1 share the bar with the slider's 2.5, so at a width of 352 each button
 * gets about 54 and the slider about 135. The number above the slider ignores touches, so it can't
 * take them from the slider.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: BOTTOM_CONTROLS_HEIGHT,
      overflow: 'hidden',
      borderBottomLeftRadius: 19,
      borderBottomRightRadius: 19,
      backgroundColor: colors.extraBackground,
    },
    closed: { width: 0, opacity: 0 },
    button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: BOTTOM_CONTROLS_HEIGHT },
    slider: { flex: 2.5, justifyContent: 'center' },
    value: {
      position: 'absolute',
      top: -8,
      alignSelf: 'center',
      fontFamily: FONTS.medium,
      fontSize: 12,
      pointerEvents: 'none',
    },
  });

/**
 * Times are matched to properties by position: the width takes 300ms and the opacity 150ms, so a
 * closing bar has faded out before it has finished shrinking.
 */
const motion = css.create({
  bar: { transitionProperty: ['width', 'opacity'], transitionDuration: ['300ms', '150ms'] },
});
