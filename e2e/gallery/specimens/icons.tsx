/*
 * Draws every icon and every font face the theme declares, each beside its name. Both specimens
 * walk the tables themselves, so a new icon or face appears here without an edit.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { useAppearance } from '@/theme/appearance';
import { ICON_CODES, type IconName } from '@/theme/icon-names';

/**
 * `Object.keys` is typed as string[], hence the cast back to `IconName`. Names are held to one
 * line because a cell is only 69 wide and longer ones would break the even rows.
 */
export function AllIcons() {
  const { colors } = useAppearance();
  return (
    <View style={styles.grid}>
      {(Object.keys(ICON_CODES) as IconName[]).map((name) => (
        <View key={name} style={styles.cell}>
          <Icon name={name} size={26} color={colors.icon} />
          <Text numberOfLines={1} style={[styles.name, { color: colors.dark }]}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The family is set inline, since it differs for each line of the sample.
 */
export function Typeface() {
  const { colors } = useAppearance();
  return Object.entries(FONTS).map(([face, fontFamily]) => (
    <Text key={face} style={{ fontFamily, fontSize: 20, lineHeight: 30, color: colors.title }}>
      {face} Art for every screen, 0123456789
    </Text>
  ));
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  cell: { width: 69, height: 56, alignItems: 'center', gap: 6 },
  name: { fontFamily: FONTS.book, fontSize: 9 },
});
