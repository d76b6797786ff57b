import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { Checkbox } from './checkbox';

interface ModalCheckboxProps {
  selected: boolean;
  onPress: () => void;
  text?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A check box with its text, one row of a list of choices. */
export function ModalCheckbox({ selected, onPress, text, containerStyles }: ModalCheckboxProps) {
  const [styles] = useStyles(createStyles);

  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={selected}
      aria-label={text}
      onPress={onPress}
      style={[styles.row, containerStyles]}
    >
      <View style={styles.box}>
        <Checkbox checked={selected} />
      </View>
      <Text style={[styles.text, selected && styles.selectedText]}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 35,
      marginVertical: 14,
    },
    box: { marginRight: 12 },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
    selectedText: { color: colors.accentColor },
  });
