/*
 * Puts a work's artist and title in a column, with a price beside them when there is one. The
 * price text comes from a hook, and the styles are built from the theme's colours.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useShownPrice } from '@/hooks/use-shown-price';
import type { Artwork } from '@/models/artwork';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Shown below a work's tile. */
export function ArtworkCardFooter({ artwork }: { artwork: Artwork }) {
  const [styles] = useStyles(createStyles);
  // A falsy result leaves the price out of the row, and the names then take its full width.
  const price = useShownPrice(artwork);
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.artist}>
          {artwork.artist.display_name}
        </Text>
        <Text numberOfLines={2} style={styles.title}>
          {artwork.title}
        </Text>
      </View>
      {price && <Text style={styles.price}>{price}</Text>}
    </View>
  );
}

/**
 * With flex 1 the names get what the price leaves, so long names are cut at their line limits.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 12, marginTop: 8, marginBottom: 14, paddingHorizontal: 10 },
    names: { flex: 1 },
    artist: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    title: { fontFamily: FONTS.lightItalic, fontSize: 16, color: colors.subtitle },
    price: { fontFamily: FONTS.book, fontSize: 16, color: colors.subtitle },
  });
