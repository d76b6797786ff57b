/*
 * Shows a labelled swatch that opens a colour dialog, and translates between the two notations of
 * a colour. The swatch and the dialog need "#", while `onChange` gives the digits without it. The
 * swatch sits behind the display's settings lock, so `open` is reached only through that
 * touchable.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

/**
 * The import stands inside a function, so this module doesn't load the dialog's module along with
 * itself.
 */
const ColorWindow = lazyDialog(async () => (await import('./color-window')).ColorWindow);

interface MyColorPickerProps {
  label: string;
  /** Hexadecimal, with or without "#". */
  value: string;
  /** Six capital digits without "#". */
  onChange: (hex: string) => void;
  /** Indents the row, as a part of the one above. */
  nested?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

/** A colour among the settings of a display. */
export function MyColorPicker({
  label,
  value,
  onChange,
  nested = false,
  containerStyles,
  titleStyles,
}: MyColorPickerProps) {
  const [styles] = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Counts openings to serve as the dialog's React key. The first opening moves it from 0 to 1,
  // which remounts the dialog and resets its picked colour.
  const [openings, setOpenings] = useState(0);
  // Both "AABBCC" and "#AABBCC" become "#AABBCC", so what `onChange` reported can come straight
  // back as `value`.
  const color = value.includes('#') ? value : `#${value}`;
  const open = () => {
    setIsOpen(true);
    setOpenings(openings + 1);
  };
  // Leaves `openings` alone: a new key here would remount the dialog at the moment it closes.
  const close = () => setIsOpen(false);
  return (
    <View style={[styles.row, nested && styles.nested, containerStyles]}>
      <Text style={[styles.title, titleStyles]}>{label}</Text>
      <RemoteLockTouchable
        setting
        aria-label={`${label}, ${color}`}
        onPress={open}
        style={[styles.swatch, { backgroundColor: color }]}
      />
      <ColorWindow
        // Each opening starts from the current colour, not from one that was picked and dropped.
        key={openings}
        isOpen={isOpen}
        onClose={close}
        color={color}
        onPick={(picked) => {
          // Applying closes the dialog from here. Then "#aabbcc" is reported as "AABBCC".
          close();
          onChange(picked.slice(1).toUpperCase());
        }}
      />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: hs(20),
      paddingVertical: vs(12),
    },
    nested: { paddingLeft: hs(60) },
    title: { fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    swatch: { width: 40, height: 40, borderWidth: 1, borderRadius: 4, borderColor: colors.easyGrey },
  });
