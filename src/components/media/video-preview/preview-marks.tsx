/*
 * Draws the mark of a preview along the top of its container: a thin bar across the full width
 * and, hanging from it, a badge with the translated word. Both are absolute, so they take no room
 * from other things laid over the work.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

/** Marks a work that is shown in reduced quality until somebody has bought it. */
export function PreviewMarks({ scale }: { scale: number }) {
  const { accentColor } = useAppearance();
  // Sizes grow with `scale`: at 2 the side padding is 10. The top corners stay square because the
  // badge starts at the bar's own edge.
  const badge = {
    paddingHorizontal: 5 * scale,
    paddingVertical: scale,
    borderBottomLeftRadius: 3 * scale,
    borderBottomRightRadius: 3 * scale,
    backgroundColor: accentColor,
  };
  return (
    <>
      <View style={[styles.line, { height: 2 * scale, backgroundColor: accentColor }]} />
      <View style={[styles.badge, badge]}>
        <Text style={[styles.text, { fontSize: 10 * scale }]}>{translate('videoPlayer').preview}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, right: 0, left: 0 },
  badge: { position: 'absolute', top: 0, right: 18 },
  text: { fontFamily: FONTS.medium, textTransform: 'uppercase', color: BASE_COLORS.whiteText },
});
