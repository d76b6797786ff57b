/*
 * Enlarges a card's picture and lays buttons over it for info, showing or hiding, and playing. The
 * parent owns isOpen; WorkOverlay only delays the unmounting, so that Overlay can still animate
 * back after isOpen has turned false. In Overlay one shared value running between 0 and 1 drives
 * the size of the picture and the place of the corner buttons. A timer calls the parent's close,
 * but it is suspended while a lock code is asked for and has no effect while a screen reader is
 * on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { CHILDREN_ONLY } from '@/components/basics/children-only';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import type { PlaylistArtwork } from '@/models/display';
import { useScreenReader } from '@/platform/screen-reader';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

import { WorkPicture } from '../work-picture';

/** In ms; then it closes by itself. */
const OPEN_TIME = 5000;
/**
 * In ms, how long the overlay stays mounted after isOpen has turned false.
 */
const CLOSING_TIME = 200;
/**
 * A damping ratio below 1 lets the spring overshoot a little, so for a moment the picture is
 * larger than its final size.
 */
const SPRING = { duration: 300, dampingRatio: 0.8 };
/** How much the picture grows to each side and upwards. */
const GROWTH = 13;
/**
 * Moves the top edge up by 8; the rest of the added height goes downwards.
 */
const RISE = 8;

interface WorkOverlayProps {
  isOpen: boolean;
  close: () => void;
  work: PlaylistArtwork;
  /** Width of the picture below. */
  width: number;
  /**
   * Switches the parent to its info part, which also turns isOpen false, so the overlay shrinks
   * while the popup opens.
   */
  openInfo: () => void;
  /** Undefined while the work is playing. */
  play?: () => void;
  /** Undefined if the work can't be hidden. */
  toggleShown?: (wasShown: boolean) => void;
}

/** Mounted while open, and until the closing animation has ended. */
export function WorkOverlay({ isOpen, ...rest }: WorkOverlayProps) {
  const [isThere, setIsThere] = useState(isOpen);
  // Set while rendering, so React renders again at once and the overlay is there without a frame
  // of delay. The test of isThere keeps this from looping.
  if (isOpen && !isThere) setIsThere(true);
  useEffect(() => {
    if (isOpen) return;
    // Reopening within the 200 ms clears this timer, and the mounted overlay grows again from the
    // size it has.
    const timer = setTimeout(() => setIsThere(false), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isThere ? <Overlay isOpen={isOpen} {...rest} /> : null;
}

function Overlay({ isOpen, close, work, width, openInfo, play, toggleShown }: WorkOverlayProps) {
  const [styles] = useStyles(createStyles);
  const { checked = false } = work;
  const texts = translate('screens.remote');
  // While the lock code is asked for.
  const [isHeld, setIsHeld] = useState(false);
  const screenReader = useScreenReader();
  // An effect event reads the newest close and screen reader state when the timer fires, so a new
  // close function from the parent's render doesn't restart the 5 seconds.
  const closeUnlessRead = useEffectEvent(() => {
    if (!screenReader.current) close();
  });
  // Each hold drops the timer and its end starts a full one: if the code is asked for after 3 s,
  // the overlay stays another 5 s after that, not 2.
  useEffect(() => {
    if (!isOpen || isHeld) return;
    const timer = setTimeout(closeUnlessRead, OPEN_TIME);
    return () => clearTimeout(timer);
  }, [isOpen, isHeld]);

  // Starts at 0 even though the overlay mounts open, so the first effect has something to animate:
  // 0 is the card's own picture, 1 the enlarged one.
  const growth = useSharedValue(0);
  useEffect(() => {
    growth.set(withSpring(isOpen ? 1 : 0, SPRING));
  }, [isOpen, growth]);

  // For a width of 160 the full width is 160 + 2 * 13 = 186 and the full height 0.6 * 186 + 2 =
  // 113.6, up from 96.
  const fullWidth = width + 2 * GROWTH;
  const fullHeight = 0.6 * fullWidth + 2;
  const picture = useAnimatedStyle(() => ({
    top: interpolate(growth.get(), [0, 1], [0, -RISE]),
    left: interpolate(growth.get(), [0, 1], [0, -GROWTH]),
    width: interpolate(growth.get(), [0, 1], [width, fullWidth]),
    height: interpolate(growth.get(), [0, 1], [0.6 * width, fullHeight]),
  }));
  // The buttons move out from the middle while fading in. With a width of 160, left and right go
  // from 186 / 2 - 16 = 77 to 8, and top from 113.6 / 2 - 22 = 34.8 to 8.
  const corners = useAnimatedStyle(() => ({
    opacity: growth.get(),
    top: interpolate(growth.get(), [0, 1], [fullHeight / 2 - 22, 8]),
    left: interpolate(growth.get(), [0, 1], [fullWidth / 2 - 16, 8]),
    right: interpolate(growth.get(), [0, 1], [fullWidth / 2 - 16, 8]),
  }));

  // Closes without waiting for the player's answer.
  const toggleAndClose = (wasShown: boolean) => {
    toggleShown?.(wasShown);
    close();
  };

  // The picture itself is the close button and lies beneath the others. The layers above it let
  // touches between their buttons through, so a press beside a button closes the overlay.
  return (
    <Animated.View style={[styles.picture, picture]}>
      <PressableOpacity
        aria-label={translate('buttons').close}
        activeOpacity={1}
        onPress={close}
        style={StyleSheet.absoluteFill}
      >
        <WorkPicture thumb={work.thumb} style={StyleSheet.absoluteFill} />
        {!checked && <View style={styles.veil} />}
      </PressableOpacity>
      <Animated.View style={[styles.corners, corners]}>
        <PressableOpacity onPress={openInfo}>
          <ButtonFace icon="info" label={texts.info} isShown={checked} />
        </PressableOpacity>
        {toggleShown && (
          <RemoteLockTouchable content onHold={setIsHeld} state={checked} onPress={toggleAndClose}>
            <ButtonFace
              icon={checked ? 'eye-off' : 'eye'}
              label={checked ? texts.hide : texts.show}
              isShown={checked}
            />
          </RemoteLockTouchable>
        )}
      </Animated.View>
      {play && (
        <View style={styles.middle}>
          <RemoteLockTouchable content onHold={setIsHeld} onPress={play}>
            <ButtonFace isLarge icon="display" label={texts.display} isShown={checked} />
          </RemoteLockTouchable>
        </View>
      )}
    </Animated.View>
  );
}

interface ButtonFaceProps {
  icon: IconName;
  label: string;
  /**
   * Affects only the label's colour, which must stay readable on the veil of a hidden work.
   */
  isShown: boolean;
  isLarge?: boolean;
}

function ButtonFace({ icon, label, isShown, isLarge = false }: ButtonFaceProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <View style={styles.button}>
      <View style={[styles.circle, isLarge && styles.largeCircle]}>
        <Icon name={icon} size={isLarge ? 34 : 20} color={isLarge ? accentColor : colors.grey} />
      </View>
      <Text style={[styles.label, !isShown && styles.hiddenLabel]}>{label}</Text>
    </View>
  );
}

/**
 * Button sets its pointer events to auto because its containers don't take touches themselves.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    picture: { position: 'absolute', zIndex: 1, overflow: 'hidden', borderRadius: 7 },
    veil: {
      position: 'absolute',
      inset: 0,
      backgroundColor: isDarkTheme ? '#00000070' : colors.opacityWhiteBackground,
    },
    corners: {
      position: 'absolute',
      flexDirection: 'row',
      justifyContent: 'space-between',
      // Taps between the buttons close the work.
      pointerEvents: CHILDREN_ONLY,
    },
    middle: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'box-none',
    },
    button: { alignItems: 'center', gap: 2, pointerEvents: 'auto' },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: colors.whiteBackground,
    },
    largeCircle: { width: 54, height: 54, borderRadius: 27 },
    label: {
      fontFamily: FONTS.bold,
      fontSize: 10,
      color: colors.whiteText,
      textShadowColor: colors.shadowColor,
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 4,
    },
    hiddenLabel: { color: isDarkTheme ? colors.lightGrey : colors.grey, textShadowRadius: 0 },
  });
