/*
 * Provides the parts of a help text that opens and closes below a field. The hook holds the open
 * state, the button toggles it, and the box draws the text. The field that uses them calls the
 * hook once and places button and box where its layout needs them.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { easeLayout } from '@/platform/eased-layout';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Help text that can be opened below a field. */
export function useFieldHelp() {
  const [isShown, setIsShown] = useState(false);
  const toggle = () => {
    // Called before the state change that opens or closes the text, as the editor of long texts
    // does too.
    easeLayout();
    setIsShown(!isShown);
  };
  return { isShown, toggle };
}

/**
 * Takes over the hook's result, so a field can spread it into the button. Anything added to that
 * result becomes a prop here.
 */
interface HelpButtonProps extends ReturnType<typeof useFieldHelp> {
  size: number;
  style?: StyleProp<ViewStyle>;
}

export function HelpButton({ isShown, toggle, size, style }: HelpButtonProps) {
  const [, , colors] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={isShown ? translate('controls').hideHelp : translate('controls').showHelp}
      aria-expanded={isShown}
      onPress={toggle}
      hitSlop={10}
      style={style}
    >
      <Icon name={isShown ? 'x-circle' : 'help'} size={size} color={colors.easyGrey} />
    </PressableOpacity>
  );
}

/**
 * Doesn't look at the open state: the field must render it only while isShown is true.
 */
export function HelpText({ text }: { text: string }) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    box: {
      marginTop: 10,
      padding: 10,
      borderWidth: 1,
      borderColor: colors.strokeColor,
      borderRadius: 10,
      backgroundColor: colors.extraBackground,
      opacity: 0.8,
    },
    text: { fontFamily: FONTS.medium, fontSize: 14, lineHeight: 20, color: colors.title },
  });
