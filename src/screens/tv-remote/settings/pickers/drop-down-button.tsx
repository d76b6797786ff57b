/*
 * Draws a header that shows or hides the settings below it. The open state belongs to the parent,
 * which passes `isOpened` and flips it in `onPress`, so it can also arrange other content by it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { easeLayout } from '@/platform/eased-layout';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface DropDownButtonProps {
  title: string;
  isOpened: boolean;
  /** Shown while the section is closed. */
  selectedValue?: string;
  /**
   * Has to change `isOpened` in the parent; otherwise a press has no visible effect.
   */
  onPress: () => void;
  children: ReactNode;
}

/** A collapsible section of settings. */
export function DropDownButton({ title, isOpened, selectedValue, onPress, children }: DropDownButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  const toggle = () => {
    // Called before `onPress`, so that it precedes the state change that adds or removes the
    // children.
    easeLayout();
    onPress();
  };
  // Closing unmounts the children, so state held inside them, such as an open picker, is lost. An
  // empty `selectedValue` gives null, because React Native does not allow a bare string outside a
  // text element.
  return (
    <View>
      <PressableOpacity aria-expanded={isOpened} onPress={toggle} style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        {!isOpened && selectedValue ? <Text style={styles.value}>{selectedValue}</Text> : null}
        <Icon name={isOpened ? 'chevron-up' : 'chevron-down'} size={vs(22)} color={colors.text} />
      </PressableOpacity>
      {isOpened && children}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(10),
      minHeight: vs(66),
      paddingHorizontal: hs(20),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: vs(18), color: colors.title },
    value: { fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
  });
