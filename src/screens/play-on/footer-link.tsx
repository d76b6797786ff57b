/*
 * Draws a pressable row of an icon and a label, both in the accent colour, and leaves what a press
 * does to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useAppearance } from '@/theme/appearance';
import type { IconName } from '@/theme/icon-names';

interface FooterLinkProps {
  icon: IconName;
  text: string;
  onPress: () => void;
}

export function FooterLink({ icon, text, onPress }: FooterLinkProps) {
  // The accent colour is read on render, while the styles below are created once for the module,
  // so the colour has to be merged in beside them.
  const { accentColor } = useAppearance();
  return (
    <PressableOpacity onPress={onPress} style={styles.row}>
      <Icon name={icon} size={26} color={accentColor} />
      <Text style={[styles.text, { color: accentColor }]}>{text}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10, paddingVertical: 12 },
  text: { fontFamily: FONTS.medium, fontSize: 17 },
});
