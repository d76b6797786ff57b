/*
 * Shows a box with an explanation and a link to more, or nothing at all if there is no
 * explanation.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { BASE_COLORS } from '@/theme/colors';

interface FormNoteProps {
  text?: string;
  /** Label of the link below the note. */
  touchableText: string;
  onPress: () => void;
  /**
   * Applied after the box's own style, so it can override the margin or padding.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** Explains the choice above it. */
export function FormNote({ text, touchableText, onPress, containerStyles }: FormNoteProps) {
  // A missing and an empty text are treated alike. The link goes too, as it has no meaning without
  // the note.
  if (!text) return null;
  return (
    <View style={[styles.box, containerStyles]}>
      <Text style={styles.text}>{text}</Text>
      <PressableOpacity onPress={onPress} hitSlop={10} style={styles.link}>
        <Text style={styles.linkText}>{touchableText}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * Uses the base palette directly, so the box keeps its dark background and white text in either
 * theme.
 */
const styles = StyleSheet.create({
  box: {
    marginBottom: 20,
    paddingHorizontal: 13,
    paddingVertical: 10,
    borderRadius: 5,
    backgroundColor: BASE_COLORS.charcoalGray,
  },
  text: { fontFamily: FONTS.book, fontSize: 13, lineHeight: 19, color: BASE_COLORS.whiteText },
  link: { alignSelf: 'flex-end', marginTop: 4, marginRight: 10 },
  linkText: { fontFamily: FONTS.medium, fontSize: 13, color: BASE_COLORS.whiteText },
});
