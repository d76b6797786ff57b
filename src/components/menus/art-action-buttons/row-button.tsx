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
  /** Greyed out while its action is running; still reacts to presses. */
  isGrey?: boolean;
}

/** An icon above its name. All buttons of a row have the same width. */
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
    // Fixed height: the animated icon is taller and would push its name down.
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
