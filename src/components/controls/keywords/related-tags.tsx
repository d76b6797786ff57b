/*
 * Lays out a heading and a wrapping block of tag chips, each of which opens an art tour for its
 * tag. A press goes through one local handler that first reports the reason for leaving and then
 * starts the tour. The chips bring their own shape and text; this component only replaces their
 * colours and adds a border.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { openArtTourWithTag } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { LEAVE_ORIGINS } from '@/messaging/analytics/names';
import type { Tag } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { TagChip } from './tag-chip';

interface RelatedTagsProps {
  tags: Tag[];
  /** Tells the page below why it is left, for analytics. */
  setLeaveOrigin?: (origin: string) => void;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

/** All tags under a title, wrapped onto several lines. */
export function RelatedTags({ tags, setLeaveOrigin, containerStyles, titleStyles }: RelatedTagsProps) {
  const [styles] = useStyles(createStyles);
  // The origin is set before the tour opens, so that it is already in place when the page is left.
  // Without a setLeaveOrigin the first step is skipped and the tour opens all the same.
  const openTour = ({ text }: Tag) => {
    setLeaveOrigin?.(LEAVE_ORIGINS.RELATED_TAGS);
    openArtTourWithTag(text);
  };
  return (
    <View style={containerStyles}>
      <Text role="heading" style={[styles.title, titleStyles]}>
        {translate('titles').relatedTags}
      </Text>
      <View style={styles.tags}>
        {tags.map((tag, index) => (
          <TagChip key={`tag-${index}`} tag={tag} onPress={() => openTour(tag)} style={styles.outlined} />
        ))}
      </View>
    </View>
  );
}

/**
 * The outlined style reaches TagChip as its style prop, which is applied last there, so this
 * background replaces the chip's usual fill.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { marginBottom: 16, fontFamily: FONTS.bold, fontSize: 18, color: colors.title },
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    outlined: { borderWidth: 1, borderColor: colors.filterTabBorder, backgroundColor: colors.background },
  });
