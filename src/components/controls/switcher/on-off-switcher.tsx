/*
 * Builds a settings line from a title and whatever control stands at its end, plus a ready-made
 * variant with an on/off switch. The variant passes the title on twice: as the visible text and as
 * the switch's label for screen readers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { Switcher } from './switcher';

interface SwitchRowProps {
  title?: string;
  containerStyles?: StyleProp<ViewStyle>;
  /** The switch. */
  children: ReactNode;
}

/**
 * A disabled Switcher adds its veil directly to this View, beside the title, so the veil dims and
 * blocks the whole row.
 */
export function SwitchRow({ title, containerStyles, children }: SwitchRowProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={[styles.row, containerStyles]}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * The row holds no value of its own. onChange gets no new value either, so the owner has to flip
 * value itself.
 */
interface OnOffSwitcherProps extends Omit<SwitchRowProps, 'children'> {
  value?: boolean;
  onChange?: () => void;
  disabled?: boolean;
}

/** A settings row with a switch at its end. */
export const OnOffSwitcher = ({ value, onChange, disabled, ...row }: OnOffSwitcherProps) => (
  <SwitchRow {...row}>
    <Switcher value={value} onChange={onChange} disabled={disabled} aria-label={row.title} />
  </SwitchRow>
);

/**
 * With flex 1 the title takes all the free width and wraps before it can push the control off the
 * row.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: hs(20),
      paddingVertical: vs(20),
      borderTopWidth: 1,
      borderTopColor: colors.separator,
    },
    title: {
      flex: 1,
      fontFamily: FONTS.medium,
      fontSize: vs(18),
      lineHeight: vs(26),
      color: colors.text,
    },
  });
