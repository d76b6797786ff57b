import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { Text } from '../text/text';
import { Switcher } from './switcher';

interface OnOffSwitcherProps {
  title?: string;
  value?: boolean;
  onChange?: () => void;
  disabled?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A settings row with a switch at its end. */
export function OnOffSwitcher({ title, value, onChange, disabled, containerStyles }: OnOffSwitcherProps) {
  const [styles] = useStyles(createStyles);

  return (
    <View style={[styles.row, containerStyles]}>
      <Text style={styles.title}>{title}</Text>
      <Switcher value={value} onChange={onChange} disabled={disabled} aria-label={title} />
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
      paddingVertical: vs(20),
      borderTopWidth: 1,
      borderTopColor: colors.separator,
    },
    title: {
      flex: 1,
      fontFamily: 'CentraNo2-Medium',
      fontSize: vs(18),
      lineHeight: vs(26),
      color: colors.text,
    },
  });
