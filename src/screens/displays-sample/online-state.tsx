/*
 * Shows a small coloured icon with a word beside it, green for online and red for offline.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

/**
 * The state is told in text as well as in colour, so it can be read without telling red from
 * green.
 */
export function OnlineState({ online }: { online: boolean }) {
  const { colors } = useAppearance();
  const texts = translate('screens.remote');
  return (
    <View style={styles.state}>
      <Icon name="info-Inverse" size={8} color={online ? colors.green : colors.red} />
      <Text style={[styles.text, { color: colors.text }]}>{online ? texts.online : texts.offline}</Text>
    </View>
  );
}

/**
 * Holds no colours, so it can be built once; those of the theme are added at render.
 */
const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontFamily: FONTS.book, fontSize: 11 },
});
