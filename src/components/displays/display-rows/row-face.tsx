import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface RowFaceProps {
  icon: IconName;
  title: string;
  /** Rendered between the title and the mark at the end. */
  children?: ReactNode;
  isSelected?: boolean;
}

/** Content of a list row for a display, a group or another place to play on. */
export function RowFace({ icon, title, children, isSelected = false }: RowFaceProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Icon name={icon} size={28} color={colors.icon} />
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      {children}
      <Icon
        name={isSelected ? 'check' : 'chevron-right'}
        size={22}
        color={isSelected ? accentColor : colors.icon}
      />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 56 },
    title: { flex: 1, fontFamily: FONTS.medium, fontSize: 17, color: colors.text },
  });
