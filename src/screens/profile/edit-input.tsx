/*
 * Draws one labelled value with an optional link at its right end. It holds no state: the parent
 * supplies the texts and decides what a press does.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface EditInputProps {
  /**
   * Also closes the label for screen readers, such as "Change: Email", so that rows with the same
   * button text can be told apart.
   */
  title: string;
  value?: string;
  /**
   * Without this text there is no button, even if onPress is set.
   */
  btnText?: string;
  onPress?: () => void;
  /** Shows the badge of a verified account instead of the button. */
  verified?: boolean;
  /** The value can't be changed here. */
  disabled?: boolean;
}

/** A value that is edited on another screen, with a link to it. */
export function EditInput({ title, value, btnText, onPress, verified, disabled }: EditInputProps) {
  const [styles] = useStyles(createStyles);
  // A verified value gets the badge and loses its button, whatever btnText says. Being disabled
  // only changes the colour, so a caller that wants no button has to leave out btnText as well.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.value, disabled && styles.disabled]}>
            {value}
          </Text>
          {verified && <Icon name="Verified" size={18} color={BASE_COLORS.verifyColor} />}
        </View>
      </View>
      {btnText && !verified ? (
        <PressableOpacity aria-label={`${btnText}: ${title}`} hitSlop={10} onPress={onPress}>
          <Text style={styles.button}>{btnText}</Text>
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The texts take the width that the button leaves. The value may shrink, so a long one is cut to a
 * single line and the badge beside it keeps its place.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: 12,
      paddingBottom: 6,
      borderBottomWidth: 1,
      borderBottomColor: colors.strokeColor,
    },
    texts: { flex: 1, gap: 6 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    title: { fontFamily: FONTS.medium, fontSize: 14.5, color: colors.mutedSilver },
    value: {
      flexShrink: 1,
      fontFamily: FONTS.medium,
      fontSize: 18,
      lineHeight: 24,
      color: colors.inputText,
    },
    disabled: { color: isDarkTheme ? colors.dark : colors.darkBackground },
    button: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 24, color: colors.accentColor },
  });
