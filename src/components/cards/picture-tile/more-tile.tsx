/*
 * Draws a square, pressable tile with a centred label, and leaves the action to the caller's
 * `onPress`. The theme supplies the colours, while size and corner radius come from the props.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface MoreTileProps {
  text?: string;
  /**
   * Also used as the height, which keeps the tile square.
   */
  width: number;
  /** Half the width gives a circle. */
  borderRadius?: number;
  onPress: () => void;
}

/** Last tile of a carousel of square or round pictures: opens the full list. */
export function MoreTile({
  text = translate('buttons').showMore,
  width,
  borderRadius = 10,
  onPress,
}: MoreTileProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      onPress={onPress}
      activeOpacity={0.8}
      style={[styles.tile, { width, height: width, borderRadius }]}
    >
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

/**
 * Holds only what doesn't depend on props. The side padding takes 60 of the width, so a tile 150
 * wide leaves 90 for the label.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 30,
      backgroundColor: colors.previewBackground,
    },
    text: { fontFamily: FONTS.bold, fontSize: 18, textAlign: 'center', color: colors.whiteText },
  });
