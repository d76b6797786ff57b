/*
 * Shows a set's label, its name on at most two lines and its number of works, all taken from the
 * set passed in.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import type { PlaylistSet } from '@/models/display';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { KindLabel } from '../kind-label';

/** Heading of a set's works within a channel. */
export function SetHeader({ set }: { set: PlaylistSet }) {
  const [styles] = useStyles(createStyles);
  const texts = translate('screens.remote');
  // Hidden works count too, as nothing is filtered by checked. A set of 3 takes the plural text, a
  // set of 1 the singular.
  const count = set.artworks.length;
  return (
    <View style={styles.heading}>
      <KindLabel>{texts.set}</KindLabel>
      <Text numberOfLines={2} style={styles.name}>
        {set.name}
      </Text>
      <Text style={styles.count}>{`${count} ${count > 1 ? texts.artworks : texts.artwork}`}</Text>
    </View>
  );
}

/**
 * The margin of 10 equals the side padding of the card rows. Cards add 10 of their own, so the
 * separator starts 10 to the left of the first picture.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    heading: {
      gap: 2,
      marginHorizontal: 10,
      paddingTop: 14,
      paddingBottom: 8,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    name: { fontFamily: FONTS.bold, fontSize: 22, color: colors.title },
    count: { fontFamily: FONTS.book, fontSize: 14, color: colors.text },
  });
