/*
 * Draws a value inside the same frame as the text fields, but makes the whole of it pressable. It
 * never has the focused look; the label is raised as soon as there is a value.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { createFieldTextStyle, FieldFrame, type FieldLook, LINE_HEIGHT } from './field-frame';

interface FieldButtonProps extends FieldLook {
  value?: string;
  /**
   * Without a handler the button is disabled.
   */
  onPress?: (event: GestureResponderEvent) => void;
  /** Rendered at the right end. */
  icon?: ReactNode;
  style?: StyleProp<TextStyle>;
}

/** Looks like a text field, but is a button, e.g. to open a list of choices. */
export function FieldButton({ value, onPress, icon, style, ...look }: FieldButtonProps) {
  const [styles] = useStyles(createStyles);
  // Read from look rather than taken out of it, so the frame still gets both. They also form the
  // spoken name: label "Country" and value "France" give "Country, France", and missing parts
  // leave no stray comma.
  const { label, error } = look;
  return (
    <PressableOpacity
      aria-label={[label, value, error].filter(Boolean).join(', ')}
      onPress={onPress}
      disabled={!onPress}
    >
      <FieldFrame {...look} isFilled={Boolean(value)}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={[styles.text, style]}>
            {value}
          </Text>
          {icon}
        </View>
      </FieldFrame>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
    text: { ...createFieldTextStyle(colors), flex: 1, lineHeight: LINE_HEIGHT },
  });
