import { StyleSheet, type TextStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

/** "active" is for selected chips; selected chips of the second kind, "italic", are "grey". */
export type ChipLook = 'plain' | 'active' | 'italic' | 'grey';

interface ChipProps extends Pick<PressableOpacityProps, 'style' | 'onLayout'> {
  text: string;
  look: ChipLook;
  /** Shows that pressing the chip clears the selection. */
  isSelected?: boolean;
  /** Without it the chip can't be pressed. */
  onPress?: () => void;
}

/** One filter of a list. */
export function Chip({ text, look, isSelected = false, onPress, style, onLayout }: ChipProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const markOnGrey = isDarkTheme ? colors.inverse : colors.whiteText;
  return (
    <PressableOpacity
      aria-label={text}
      aria-pressed={isSelected || look === 'active'}
      disabled={!onPress}
      onPress={onPress}
      countsOnce
      onLayout={onLayout}
      style={[styles.chip, styles[look], style]}
    >
      {isSelected && (
        <Icon
          name="x"
          size={vs(24)}
          color={look === 'grey' ? markOnGrey : colors.background}
          style={styles.mark}
        />
      )}
      <Text style={[styles.text, styles[`${look}Text`]]}>{text}</Text>
    </PressableOpacity>
  );
}

const italic: TextStyle = { fontFamily: FONTS.mediumItalic };

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 40,
      marginHorizontal: hs(4),
      paddingHorizontal: hs(20),
      borderWidth: 0.5,
      borderRadius: 22,
      borderColor: colors.filterTabBorder,
    },
    plain: { backgroundColor: colors.filterTabBackground },
    active: { backgroundColor: colors.filterTabActiveBackground },
    italic: { backgroundColor: colors.background },
    grey: { backgroundColor: colors.grey },
    text: { fontFamily: FONTS.medium, fontSize: vs(16), letterSpacing: -0.1 },
    plainText: { color: colors.filterTabText },
    activeText: { color: colors.filterTabActiveText },
    italicText: { ...italic, color: colors.filterTabText },
    greyText: { ...italic, color: colors.whiteText },
    mark: { marginLeft: -hs(8), marginRight: hs(4) },
  });
