/*
 * Draws a horizontally scrolling row of tag buttons for one work of an art tour. Each button shows
 * its text as a hashtag, but a press hands the plain text to `openArtTourWithTag`. The row keeps a
 * different distance from what is below it when it sits above a notice.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { openArtTourWithTag } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { TourWork } from '@/models/art-tour-params';
import { toHashtag } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { NOTICE_ROOM, SIDE, TAG_HEIGHT } from './layout';

const TAGS_OF_UNTAGGED = ['VR', 'Motion', 'Abstract', 'Winter'];

/** The work's tags, each of which opens an art tour. */
export function WorkTags({ work, isAboveNotice }: { work: TourWork; isAboveNotice: boolean }) {
  // Only a missing `tags` field brings in the defaults. An empty array passes `??` unchanged, has
  // length 0 and renders nothing.
  const tags = work.tags?.map(({ text }) => text) ?? TAGS_OF_UNTAGGED;
  if (!tags.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.tags, isAboveNotice && styles.aboveNotice]}
      contentContainerStyle={styles.row}
    >
      {tags.map((text, position) => (
        <PressableOpacity key={`${position}`} onPress={() => openArtTourWithTag(text)} style={styles.tag}>
          <Text style={styles.text}>{toHashtag(text)}</Text>
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` undoes the growth that a ScrollView has by default. `aboveNotice` comes later in
 * the style array, so its bottom margin replaces the one in `tags`.
 */
const styles = StyleSheet.create({
  tags: { flexGrow: 0, height: TAG_HEIGHT, marginBottom: vs(15), marginRight: hs(90) },
  aboveNotice: { marginBottom: NOTICE_ROOM + vs(12) },
  row: { gap: vs(10), paddingLeft: SIDE },
  tag: {
    height: TAG_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: hs(16),
    borderRadius: TAG_HEIGHT / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { fontFamily: FONTS.medium, fontSize: 14, color: BASE_COLORS.whiteText },
});
