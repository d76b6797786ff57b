import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { openArtTourWithTag } from '@/actions/open-art-tour';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Tag } from '@/models/artwork';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { TagChip } from './tag-chip';

interface KeywordsProps {
  data?: Tag[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  isUserAuthorized?: boolean;
}

/** The tags of a work or a channel in one row; each opens an art tour of the works with that tag. */
export function Keywords({ data, contentContainerStyle, isUserAuthorized = true }: KeywordsProps) {
  const { width } = useDebouncedWindowDimensions();
  if (!data?.length) return null;
  // The row runs to the edges of the screen, but begins where the page's centred column does.
  const inset = Math.max(0, (width - MAX_SCREEN_WIDTH) / 2) + 20;
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.content, { paddingHorizontal: inset }, contentContainerStyle]}
    >
      {data.map((tag, index) => (
        <TagChip
          key={`tag-${tag.text}-${index}`}
          tag={tag}
          onPress={() => (isUserAuthorized ? openArtTourWithTag(tag.text) : showNeedToLoginAlert())}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: 8 },
});
