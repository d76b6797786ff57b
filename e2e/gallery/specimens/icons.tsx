import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { useAppearance } from '@/theme/appearance';
import { ICON_CODES, type IconName } from '@/theme/icon-names';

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

const FACES = [
  'Light',
  'LightItalic',
  'Book',
  'BookItalic',
  'Medium',
  'MediumItalic',
  'Bold',
  'BoldItalic',
  'Extrabold',
];

export function Typeface() {
  const { colors } = useAppearance();
  return FACES.map((face) => (
    <Text
      key={face}
      style={{ fontFamily: `CentraNo2-${face}`, fontSize: 20, lineHeight: 30, color: colors.title }}
    >
      {face} Art for every screen, 0123456789
    </Text>
  ));
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  cell: { width: 69, height: 56, alignItems: 'center', gap: 6 },
  name: { fontFamily: 'CentraNo2-Book', fontSize: 9 },
});
