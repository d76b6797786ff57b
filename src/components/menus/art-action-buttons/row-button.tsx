import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

export const ROW_ICON_SIZE = 28;

interface RowButtonProps {
  icon: IconName | ReactElement;
  text: string;
  onPress?: () => void;
  /** What it starts runs already; a press still works. */
  isGrey?: boolean;
}

/** An icon over its name; all buttons of a row are equally wide. */
export function RowButton({ icon, text, onPress, isGrey = false }: RowButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <PressableOpacity aria-label={text} onPress={onPress} style={styles.button}>
      <View style={styles.icon}>
        {typeof icon === 'string' ? (
          <Icon name={icon} size={ROW_ICON_SIZE} color={isGrey ? colors.disabledGrey : accentColor} />
        ) : (
          icon
        )}
      </View>
      <Text style={[styles.text, isGrey && styles.grey]}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { flex: 1, alignItems: 'center' },
    // The animated icon has a frame of its own, which must not push its name down.
    icon: { alignItems: 'center', justifyContent: 'center', height: ROW_ICON_SIZE },
    text: {
      marginTop: 10,
      fontFamily: FONTS.medium,
      fontSize: 10,
      textAlign: 'center',
      color: colors.subtitle,
    },
    grey: { color: colors.disabledGrey },
  });
