/*
 * A themed pill for a single tag, used as the building block of tag lists. It knows nothing of
 * what a press does: the parent passes a handler without arguments that has already captured the
 * tag. Presses go through the debounce of PressableOpacity.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { Tag } from '@/models/artwork';
import { toHashtag } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface TagChipProps {
  tag: Tag;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One tag, as people write them: "#light". */
export function TagChip({ tag, onPress, style }: TagChipProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity withDebounce activeOpacity={0.7} onPress={onPress} style={[styles.chip, style]}>
      <Text style={styles.text}>{toHashtag(tag.text)}</Text>
    </PressableOpacity>
  );
}

/**
 * The radius is half the fixed height, 32 / 2 = 16, so the ends stay round; a change to one needs
 * the same change to the other.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    chip: {
      justifyContent: 'center',
      height: 32,
      paddingHorizontal: 14,
      borderRadius: 16,
      backgroundColor: colors.filterTabBackground,
    },
    text: { fontFamily: FONTS.medium, fontSize: 14, color: colors.filterTabText },
  });
