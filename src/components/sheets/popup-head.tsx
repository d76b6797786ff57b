/*
 * Puts a picture beside up to three texts: a chip, a title and a subtitle. The chip and the
 * subtitle take no room when they are missing, whereas the heading is rendered even without a
 * title.
 */
import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface PopupHeadProps {
  image: ImageProps['source'];
  /** Drawn over the picture. */
  cover?: ReactNode;
  /** The name of the channel that it belongs to. */
  chip?: string;
  title?: string;
  subtitle?: string;
}

/** The top of a context menu: shows the item that the menu is for. */
export function PopupHead({ image, cover, chip, title, subtitle }: PopupHeadProps) {
  const [styles] = useStyles(createStyles);
  // The picture fills a box that sets the size, and the cover comes after it so as to lie on top.
  // The conditions end in null because an empty string must not become a direct child of a View.
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <Picture source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
        {cover}
      </View>
      <View style={styles.texts}>
        {chip ? (
          <Text style={styles.chip} numberOfLines={2}>
            {chip}
          </Text>
        ) : null}
        <Text role="heading" style={styles.title} numberOfLines={3}>
          {title}
        </Text>
        {subtitle ? (
          <Text style={styles.subtitle} numberOfLines={2}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The box is 150 wide and, at a ratio of 1.5, 100 high; it clips the picture and the cover to its
 * round corners. The texts take the remaining width and line up with the bottom of the row.
 * Without alignSelf the chip's background would stretch across the whole column.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: { flexDirection: 'row', marginBottom: 13 },
    picture: {
      width: 150,
      aspectRatio: 1.5,
      overflow: 'hidden',
      borderRadius: 8,
      borderWidth: isDarkTheme ? 0.5 : 0,
      borderColor: colors.inverse,
      backgroundColor: colors.imageBackground,
    },
    texts: { flex: 1, justifyContent: 'flex-end', marginLeft: 14, gap: 4 },
    chip: {
      alignSelf: 'flex-start',
      overflow: 'hidden',
      paddingVertical: 3,
      paddingHorizontal: 6,
      borderRadius: 4,
      fontFamily: FONTS.bold,
      fontSize: 9,
      textTransform: 'uppercase',
      color: colors.whiteText,
      backgroundColor: colors.accentColor,
    },
    title: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    subtitle: { fontFamily: FONTS.bookItalic, fontSize: 14, color: colors.title },
  });
