import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { PixelRatio, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { MAX_TEXT_SCALE, Text } from '@/components/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const LINE_HEIGHT = 22;
const FADES = {
  dark: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)'],
  light: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
} as const;

interface ExpandingDescriptionProps {
  description?: string;
  /** Longer texts fold to this many. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** A text that folds when it is long. Give it a key with the text's own, so that another text starts folded. */
export function ExpandingDescription({ description, numberOfLines = 5, style }: ExpandingDescriptionProps) {
  const [styles, accentColor, , isDarkTheme] = useStyles(createStyles);
  const [height, setHeight] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  if (!description) return null;

  const foldedHeight = numberOfLines * LINE_HEIGHT * Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);
  const isLong = height > foldedHeight + 1;
  const isFolded = isLong && !isExpanded;
  const toggle = () => setIsExpanded(!isExpanded);
  const { readMore, readLess } = translate('buttons');

  return (
    <View style={style}>
      {/* For the finger only: the button below does the same and can be heard. */}
      <Pressable role="none" accessible={false} tabIndex={-1} disabled={!isLong} onPress={toggle}>
        <View style={[styles.window, (isFolded || !height) && { maxHeight: foldedHeight }]}>
          <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.whole}>
            <Text style={styles.text}>{description}</Text>
          </View>
          {isFolded && <LinearGradient colors={FADES[isDarkTheme ? 'dark' : 'light']} style={styles.fade} />}
        </View>
      </Pressable>
      {isLong && (
        <PressableOpacity
          aria-label={isExpanded ? readLess : readMore}
          aria-expanded={isExpanded}
          hitSlop={10}
          onPress={toggle}
          style={styles.toggle}
        >
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={26} color={accentColor} />
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    window: { overflow: 'hidden' },
    // Else the folded window would press the text together, and nobody could tell how long it is.
    whole: { flexShrink: 0 },
    text: { fontFamily: 'CentraNo2-Book', fontSize: 16, lineHeight: LINE_HEIGHT, color: colors.text },
    fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 * LINE_HEIGHT },
    toggle: { alignSelf: 'flex-end' },
  });
