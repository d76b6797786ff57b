/*
 * Draws the panel of an audio guide: the title and a close button above, the play button, slider
 * and time below. All playback state comes from useGuide, which owns the sound; this component
 * turns its phase into a view: a loader while loading, a play or pause button otherwise, and a
 * grey, disabled slider unless the guide is ready. Presses and slider drags go back through toggle
 * and seek, and the new position returns with the next render.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { MarqueeText } from '@/components/basics/marquee-text';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Slider } from '@/platform/slider';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { getAudioTimeString } from './audio-time';
import { useGuide } from './use-guide';

/**
 * Multiplied by the number of characters in the title, so a longer title gets more time: 20
 * characters give 3000, an empty name gives 0.
 */
const MS_PER_LETTER = 150;

interface AudioPlayerProps {
  fileUrl: string;
  fileName?: string;
  /** The sound stops when this becomes false. */
  isActive?: boolean;
  /** While closed, it shows nothing and keeps its position; opened again, it plays on. */
  isOpen?: boolean;
  /**
   * Only reports the press on the close button; the panel goes when the parent then sets isOpen to
   * false.
   */
  onClose?: () => void;
  /** For pages that are dark in both themes. */
  isDarkTheme?: boolean;
}

/** Plays a work's audio guide. */
export function AudioPlayer({
  fileUrl,
  fileName = '',
  isActive = true,
  isOpen = true,
  onClose,
  isDarkTheme = false,
}: AudioPlayerProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // Called even while the panel is closed: it has to see isOpen change to pause the guide and to
  // play it again.
  const { phase, isPlaying, position, duration, toggle, seek } = useGuide(fileUrl, isActive, isOpen);
  const textColor = isDarkTheme ? BASE_COLORS.whiteText : colors.text;
  const controlColor = isDarkTheme ? BASE_COLORS.whiteText : accentColor;
  // The label is renamed because position already holds the seconds.
  const { playFilm, pauseFilm, position: positionLabel } = translate('controls');
  // Serves both as the visible text and as the slider's valueText, so the two can't differ.
  const time = getAudioTimeString(position);
  // Must stay below the hooks, because React needs the same hooks in each render. Returning null
  // keeps the component mounted, so the sound and its position in useGuide survive.
  if (!isOpen) return null;

  return (
    <View
      role="group"
      aria-label={translate('actionButtons').audioGuide}
      style={[styles.panel, isDarkTheme && styles.darkPanel]}
    >
      <View style={styles.row}>
        <Icon name="headphones" size={vs(18)} color={textColor} />
        <View style={styles.title}>
          <MarqueeText duration={MS_PER_LETTER * fileName.length}>
            <Text numberOfLines={1} style={[styles.text, { color: textColor }]}>
              {fileName}
            </Text>
          </MarqueeText>
        </View>
        <PressableOpacity aria-label={translate('buttons').close} hitSlop={10} onPress={onClose}>
          <Icon name="x" size={vs(26)} color={textColor} />
        </PressableOpacity>
      </View>
      <View style={styles.row}>
        {phase === 'loading' ? (
          <Loader size={vs(26)} loaderColor={controlColor} />
        ) : (
          <PressableOpacity aria-label={isPlaying ? pauseFilm : playFilm} hitSlop={10} onPress={toggle}>
            <Icon name={isPlaying ? 'pause' : 'play'} size={vs(26)} color={controlColor} />
          </PressableOpacity>
        )}
        <Slider
          value={Math.min(position, duration)}
          maximum={duration}
          disabled={phase !== 'ready'}
          color={phase === 'ready' ? controlColor : BASE_COLORS.greyText}
          restColor={isDarkTheme ? BASE_COLORS.greyText : colors.menuSeparator}
          label={positionLabel}
          valueText={time}
          claimsTouch
          onGrab={seek.grab}
          onMove={seek.move}
          onRelease={seek.release}
          style={styles.slider}
        />
        <Text style={[styles.text, styles.time, { color: textColor }]}>{time}</Text>
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    panel: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: colors.componentBackground,
    },
    darkPanel: { backgroundColor: 'rgba(255, 255, 255, 0.15)' },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    title: { flex: 1 },
    text: { fontFamily: FONTS.medium, fontSize: 14 },
    slider: { flex: 1, minWidth: 0 },
    // The changing digits must not move the slider.
    time: { minWidth: 42, textAlign: 'right', fontVariant: ['tabular-nums'] },
  });
