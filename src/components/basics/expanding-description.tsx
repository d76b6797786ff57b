import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { PixelRatio, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { MAX_TEXT_SCALE, Text } from '@/components/basics/text/text';
import { useReadAloud } from '@/hooks/use-read-aloud';
import { easeLayout } from '@/platform/eased-layout';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

import { Icon } from './icon';

const LINE_HEIGHT = 22;
const ICON = 26;
const STRIP_MARGIN = 4;
const FADES = {
  dark: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)'],
  light: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
} as const;

interface ExpandingDescriptionProps {
  description?: string;
  /** Longer texts are folded to this many lines. */
  numberOfLines?: number;
  /** Whether this page is in front, if there are several side by side. */
  isActive?: boolean;
  /** White text without a background. */
  isOnPicture?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A text that folds when it is long and can be read aloud. Needs a `key` that changes with the text, so that a new
 * text starts folded.
 */
export function ExpandingDescription({ description, ...rest }: ExpandingDescriptionProps) {
  return description ? <FoldingText description={description} {...rest} /> : null;
}

function FoldingText({
  description,
  numberOfLines = 5,
  isActive = true,
  isOnPicture = false,
  style,
}: ExpandingDescriptionProps & { description: string }) {
  const [styles, accentColor, , isDarkTheme] = useStyles(createStyles);
  const [height, setHeight] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const isFocused = useIsFocused();
  const { isReading, toggle: toggleReading } = useReadAloud(description, isActive && isFocused);

  const foldedHeight = numberOfLines * LINE_HEIGHT * Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);
  const isLong = height > foldedHeight + 1;
  const isFolded = isLong && !isExpanded;
  const toggle = () => {
    easeLayout();
    setIsExpanded(!isExpanded);
  };
  const { readMore, readLess, speak, stop } = translate('buttons');
  const white = isOnPicture && { color: BASE_COLORS.whiteText };
  const iconColor = isOnPicture ? BASE_COLORS.whiteText : accentColor;

  return (
    <View style={style}>
      <View>
        {/* For touch only: the button below does the same for keyboards and screen readers. */}
        <PressableOpacity role="none" activeOpacity={1} disabled={!isLong} onPress={toggle}>
          <View style={[styles.window, (isFolded || !height) && { maxHeight: foldedHeight }]}>
            <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.whole}>
              <Text style={[styles.text, white]}>{description}</Text>
            </View>
            {isFolded && !isOnPicture && (
              <LinearGradient
                colors={FADES[isDarkTheme ? 'dark' : 'light']}
                locations={[0.4, 1]}
                style={styles.fade}
              />
            )}
          </View>
        </PressableOpacity>
        <View style={[styles.strip, isOnPicture ? styles.clear : isFolded && styles.overText]}>
          <PressableOpacity hitSlop={10} onPress={toggleReading} style={styles.speak}>
            <Icon name={isReading ? 'volume-x' : 'volume-text'} size={ICON} color={iconColor} />
            <Text style={[styles.speakText, white]}>{isReading ? stop : speak}</Text>
          </PressableOpacity>
          {isLong && (
            <PressableOpacity
              aria-label={isExpanded ? readLess : readMore}
              aria-expanded={isExpanded}
              hitSlop={10}
              onPress={toggle}
            >
              <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={ICON} color={iconColor} />
            </PressableOpacity>
          )}
        </View>
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    // On phones, a box that hides what overflows also limits the text in it, whose height couldn't be measured.
    window: { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' },
    // Otherwise the folded window would shrink the text, and its full height couldn't be measured.
    whole: { flexShrink: 0 },
    text: {
      fontFamily: FONTS.book,
      fontSize: 16,
      lineHeight: LINE_HEIGHT,
      // Long texts start where their script does.
      textAlign: 'auto',
      color: colors.text,
    },
    // Fades out the last visible line completely where the strip begins.
    fade: { position: 'absolute', top: 0, right: 0, bottom: ICON + STRIP_MARGIN, left: 0 },
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: STRIP_MARGIN,
      backgroundColor: colors.background,
    },
    clear: { backgroundColor: 'transparent' },
    overText: { position: 'absolute', right: 0, bottom: 0, left: 0 },
    speak: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    speakText: { fontFamily: FONTS.medium, fontSize: 14, color: colors.accentColor },
  });
