/*
 * Shows a labelled slider with its value as text, and keeps the thumb's position in its own state
 * while it is dragged. Moves update that state and go to `onMove`; the release goes to `onChange`.
 * The owner can thus wait for the release without the slider jumping back in between.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { Slider } from '@/platform/slider';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface PercentSliderProps {
  /**
   * A string is converted with `Number`, so "40" puts the slider at 40.
   */
  value: number | string;
  label: string;
  /** Called on release. */
  onChange: (value: number) => void;
  /**
   * Called for each reported move, after the position shown here was updated.
   */
  onMove?: (value: number) => void;
  /** Indents the row, as a part of the one above. */
  nested?: boolean;
  minValue?: number;
  maxValue?: number;
  step?: number;
  /**
   * Drops the "%" from the text, for ranges that aren't percentages.
   */
  noPercent?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
}

export function PercentSlider({
  value,
  label,
  onChange,
  onMove,
  nested = false,
  minValue = 0,
  maxValue = 100,
  step = 1,
  noPercent = false,
  containerStyles,
  labelStyles,
}: PercentSliderProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // `given` is the last `value` from outside and `shown` the position on screen. Dragging from 40
  // to 55 makes them 40 and 55; once the owner passes 55, both are 55. If the owner keeps passing
  // 40, the slider stays at 55, because nothing new has come in.
  const [{ given, shown }, setValue] = useState({ given: value, shown: Number(value) });
  // A new `value` from outside replaces the slider's own.
  if (given !== value) setValue({ given: value, shown: Number(value) });
  // Used twice, beside the slider and as its `valueText`, so the two can't differ.
  const text = `${shown}${noPercent ? '' : '%'}`;

  return (
    <View style={[styles.row, containerStyles]}>
      <Text style={[styles.label, nested && styles.nested, labelStyles]}>{label}</Text>
      <Slider
        value={shown}
        minimum={minValue}
        maximum={maxValue}
        step={step}
        color={accentColor}
        restColor={colors.easyGrey}
        label={label}
        valueText={text}
        onMove={(moved) => {
          // `given` has to stay as it is: storing the moved value there would look like a change
          // from outside on the next render and undo the move.
          setValue({ given, shown: moved });
          onMove?.(moved);
        }}
        onRelease={onChange}
        style={styles.slider}
      />
      <Text style={styles.value}>{text}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(10),
      minHeight: vs(66),
      paddingHorizontal: hs(20),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    label: { flexBasis: '32%', fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    nested: { paddingLeft: hs(40) },
    slider: { flex: 1 },
    value: {
      minWidth: hs(46),
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      textAlign: 'right',
      color: colors.text,
    },
  });
