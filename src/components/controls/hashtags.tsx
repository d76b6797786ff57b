/*
 * Draws tags as a sideways-scrolling strip of small pills; each shows the hashtag form but hands
 * the tag's raw text to the press handler. The backdrop depends on the platform: a blur laid under
 * the text on iOS, a half-transparent fill elsewhere. The index is part of each key, so a tag that
 * occurs twice still gets two distinct keys.
 */
import { BlurView } from 'expo-blur';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { openArtTourWithTag } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { Tag } from '@/models/artwork';
import { toHashtag } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

interface HashtagsProps {
  tags: Tag[];
  /** By default, opens an art tour of the works with this tag. */
  onPress?: (tag: string) => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A row of tags over a picture. */
export function Hashtags({
  tags,
  onPress = openArtTourWithTag,
  style,
  contentContainerStyle,
}: HashtagsProps) {
  // With no tags nothing is mounted, so the caller's own style can't leave an empty strip on the
  // picture.
  if (!tags.length) return null;
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {tags.map(({ text }, index) => (
        <PressableOpacity
          key={`${text}-${index}`}
          activeOpacity={0.7}
          onPress={() => onPress(text)}
          style={[styles.tag, !isIOS && styles.plain]}
        >
          {isIOS && <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />}
          <Text style={styles.text}>{toHashtag(text)}</Text>
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * A horizontal ScrollView grows by default, so flexGrow 0 keeps the strip as tall as its pills
 * inside a column. At normal text size a pill is 16 + 2 * 6 = 28 high, which makes the radius of
 * 14 exactly half; overflow hidden cuts the blur to that shape.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: 8 },
  tag: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14, overflow: 'hidden' },
  plain: { backgroundColor: BASE_COLORS.semiTransparent },
  text: { fontFamily: FONTS.medium, fontSize: 14, lineHeight: 16, color: BASE_COLORS.whiteText },
});
