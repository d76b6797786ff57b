import type { ReactNode } from 'react';
import {
  type ColorValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { MAX_TEXT_SCALE, Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** Props shared by all fields of a form, text fields as well as buttons. */
export interface FieldLook {
  /** Shown inside the empty field, above the text otherwise. */
  label?: string;
  /** Adds a mark to the label. */
  required?: boolean;
  /** The line below the field: an error or a hint. */
  error?: string | null;
  errorColor?: ColorValue;
  errorStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  labelColor?: ColorValue;
  activeLabelColor?: ColorValue;
  borderColor?: ColorValue;
  activeBorderColor?: ColorValue;
  activeBorderHeight?: number;
  requiredMarkColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
}

interface FieldFrameProps extends FieldLook {
  isFocused?: boolean;
  isFilled: boolean;
  /** Id of the error line, for `aria-describedby`. */
  errorId?: string;
  children: ReactNode;
}

/** Distance that the label moves up. */
const LABEL_SHIFT = 22;
const TEXT_MARGIN = 5;
export const LINE_HEIGHT = 26;
/** Browsers on iPhones zoom into fields with a font size below 16, and don't zoom out again. */
const FONT_SIZE = Platform.OS === 'web' ? Math.max(16, vs(18)) : vs(18);

/** Style of a field's text. */
export const createFieldTextStyle = (colors: ThemeColors): TextStyle => ({
  minHeight: LINE_HEIGHT + 2 * TEXT_MARGIN,
  paddingHorizontal: 0,
  paddingVertical: TEXT_MARGIN,
  fontFamily: FONTS.medium,
  fontSize: FONT_SIZE,
  color: colors.inputText,
});

export function FieldFrame({
  label,
  required = false,
  error,
  errorColor,
  errorStyle,
  labelStyle,
  labelColor,
  activeLabelColor,
  borderColor,
  activeBorderColor,
  activeBorderHeight = 2,
  requiredMarkColor,
  containerStyle,
  isFocused = false,
  isFilled,
  errorId,
  children,
}: FieldFrameProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const restingLabel = labelColor ?? colors.inputLabel;
  const ownLabelColor = isFocused ? (activeLabelColor ?? colors.inputActiveLabel) : restingLabel;
  const lineColor = errorColor ?? accentColor;

  return (
    <View style={containerStyle}>
      <View style={styles.field}>
        <Animated.Text
          // The control has the label in its `aria-label`.
          aria-hidden
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          style={[
            styles.label,
            { color: error ? lineColor : ownLabelColor },
            motion.label,
            (isFocused || isFilled) && styles.raisedLabel,
            labelStyle,
          ]}
        >
          {label}
          {required && <Text style={{ color: requiredMarkColor ?? colors.red }}> *</Text>}
        </Animated.Text>
        {children}
        <View
          style={[
            styles.border,
            isFocused
              ? { height: activeBorderHeight, backgroundColor: activeBorderColor ?? colors.inputActiveBorder }
              : { height: 1, backgroundColor: borderColor ?? colors.inputBorder },
          ]}
        />
      </View>
      {error ? (
        <Text
          nativeID={errorId}
          // Hints, which set `errorColor`, aren't announced.
          aria-live={errorColor ? 'off' : 'polite'}
          style={[styles.error, { color: lineColor }, errorStyle]}
        >
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    field: { paddingTop: LABEL_SHIFT },
    label: {
      position: 'absolute',
      top: LABEL_SHIFT + TEXT_MARGIN,
      left: 0,
      right: 0,
      pointerEvents: 'none',
      fontFamily: FONTS.medium,
      fontSize: FONT_SIZE,
      lineHeight: LINE_HEIGHT,
      transformOrigin: 'left center',
      transform: [{ translateY: 0 }, { scale: 1 }],
    },
    raisedLabel: { transform: [{ translateY: -LABEL_SHIFT }, { scale: 0.8 }] },
    border: { position: 'absolute', left: 0, right: 0, bottom: 0 },
    error: {
      marginTop: 6,
      fontFamily: FONTS.book,
      fontSize: 13,
      lineHeight: 18,
      color: colors.accentColor,
    },
  });

const motion = css.create({ label: { transitionProperty: 'transform', transitionDuration: '200ms' } });
