/*
 * Draws a pressable row with a title, optional content under it and an icon in a circle at the
 * right. It keeps no state and knows nothing of where it leads: the whole row is one press target,
 * and the caller decides in onPress what happens.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface SectionButtonProps {
  title: string;
  /**
   * A right chevron if left out.
   */
  icon?: IconName;
  onPress: () => void;
  /** Shown under the title. */
  children?: ReactNode;
}

/** A row of the settings menu. */
export function SectionButton({ title, icon = 'chevron-right', onPress, children }: SectionButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
      <View style={styles.circle}>
        <Icon name={icon} size={vs(18)} color={colors.text} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The top border, vs(8) thick, works as the gap between rows, so a list of them needs no
 * separators. The texts take all the free width, which keeps the circle at the right edge. The
 * height is only a minimum: the row grows with its children.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      minHeight: vs(70),
      paddingHorizontal: hs(20),
      paddingVertical: vs(14),
      borderTopWidth: vs(8),
      borderColor: colors.separator,
    },
    texts: { flex: 1 },
    title: { fontFamily: FONTS.medium, fontSize: vs(18), color: colors.title },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(32),
      height: vs(32),
      borderRadius: vs(16),
      backgroundColor: colors.componentBackground,
    },
  });
