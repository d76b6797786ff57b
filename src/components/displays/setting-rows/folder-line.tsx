/*
 * Draws one folder as a selectable row, and the works of an expanded folder as smaller rows below
 * it. Both components hold no state: the parent passes in what is checked and expanded, and gets
 * the presses back through `onPress` and `setIsExpanded`. Selecting and expanding are separate
 * targets side by side, so one works without the other. Both take their styles from the same
 * `createStyles`, which keeps the accent colour of chosen texts alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteCollapseExpandButton } from '@/components/displays/remote-collapse-expand-button';
import type { ContentFolder } from '@/models/display';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

/**
 * Derived from the folder model, so a change of the works there reaches these rows without a
 * second definition.
 */
export type FolderArtwork = ContentFolder['artworks'][number];

interface FolderLineProps extends Pick<ContentFolder, 'name' | 'creator' | 'cover'> {
  /**
   * Empty hides the expand button. The first work also lends its thumbnail when the folder has no
   * cover path or an empty one.
   */
  works: FolderArtwork[];
  checked: boolean;
  /** The checkbox or radio button. */
  mark: ReactNode;
  /**
   * Called for a press on the mark, the picture or the texts, which form one touch target. The
   * expand button lies outside it.
   */
  onPress: () => void;
  /**
   * Blocks selection only; the expand button doesn't look at it. The veil doesn't follow from it
   * either, so a row can be disabled without looking greyed out.
   */
  disabled: boolean;
  /** Colour of the layer over folders that can't be shown on displays. */
  veilColor?: string;
  /**
   * Kept by the parent, because the works are rendered there, after this row and not inside it.
   */
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
}

/** A channel or a set to select for a display. Can be expanded if it has works. */
export function FolderLine({
  name,
  creator,
  cover,
  works,
  checked,
  mark,
  onPress,
  disabled,
  veilColor,
  isExpanded,
  setIsExpanded,
}: FolderLineProps) {
  const [styles] = useStyles(createStyles);
  // Either a style or `false`, which React Native skips in a style array. It comes last in those
  // arrays so that its colour wins over the text's own.
  const chosen = checked && styles.chosen;
  return (
    <View style={styles.row}>
      <PressableOpacity
        role="checkbox"
        aria-checked={checked}
        aria-label={name}
        disabled={disabled}
        onPress={onPress}
        style={styles.folder}
      >
        {mark}
        <Picture
          source={getArtworkImage(cover?.path || works[0]?.thumbnail_path)}
          contentFit="cover"
          style={styles.cover}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} ellipsizeMode="middle" style={[styles.name, chosen]}>
            {name}
          </Text>
          {creator?.display_name && (
            <Text numberOfLines={1} style={[styles.creator, chosen]}>
              {`${translate('placeholders').by} ${creator.display_name}`}
            </Text>
          )}
        </View>
      </PressableOpacity>
      {works.length > 0 && (
        <RemoteCollapseExpandButton black aria-label={name} expand={isExpanded} setExpand={setIsExpanded} />
      )}
      {veilColor && <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: veilColor }]} />}
    </View>
  );
}

/** A work in an expanded folder. */
export function SpecificContentAWCard({
  thumbnail_path,
  title,
  artist,
  checked,
}: Omit<FolderArtwork, 'id'> & { checked: boolean }) {
  // There is nothing to press here: a work can't be chosen alone, and `checked` only colours its
  // two lines of text.
  const [styles] = useStyles(createStyles);
  const chosen = checked && styles.chosen;
  return (
    <View style={styles.artwork}>
      <Picture source={getArtworkImage(thumbnail_path)} contentFit="cover" style={styles.thumbnail} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, chosen]}>
          {title}
        </Text>
        <Text numberOfLines={1} style={[styles.creator, chosen]}>
          {artist?.display_name}
        </Text>
      </View>
    </View>
  );
}

/**
 * The veil fills the row absolutely and is its last child, so it is painted over the picture and
 * texts. Moving it forward in the row would let later children show through at full strength.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(10),
      paddingHorizontal: hs(20),
      paddingVertical: vs(10),
    },
    folder: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: hs(12) },
    cover: { width: 60, height: 38, borderRadius: 6, backgroundColor: colors.imageBackground },
    texts: { flex: 1, gap: 2 },
    name: { fontFamily: FONTS.medium, fontSize: vs(16), color: colors.title },
    creator: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
    chosen: { color: colors.accentColor },
    artwork: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      paddingLeft: hs(58),
      paddingRight: hs(20),
      paddingVertical: vs(6),
    },
    thumbnail: { width: 58, height: 32, borderRadius: 4, backgroundColor: colors.imageBackground },
    title: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.title },
    // The folder can still be expanded.
    veil: { pointerEvents: 'none' },
  });
