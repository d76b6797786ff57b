/*
 * Lays out a picture with a title and an optional subtitle beside it. It keeps no state and
 * handles no presses, so the menu around it decides what happens.
 */
import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { Text } from '@/components/text/text';

interface PopupHeadProps {
  image: ImageProps['source'];
  title?: string;
  /**
   * Undefined or empty leaves the line out. The ternary matters: with `&&` an empty string would
   * itself be rendered outside a `Text`.
   */
  subtitle?: string;
}

/** The top of a context menu: what it is about. */
export function PopupHead({ image, title, subtitle }: PopupHeadProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Image source={image} contentFit="cover" transition={250} style={styles.picture} />
      <View style={styles.texts}>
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
 * The picture is 150 wide and, at a ratio of 1.5, 100 high. The texts are aligned to the bottom of
 * the row, so a short title ends level with the picture's lower edge. Only the dark theme draws a
 * border.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: { flexDirection: 'row', marginBottom: 13 },
    picture: {
      width: 150,
      aspectRatio: 1.5,
      borderRadius: 8,
      borderWidth: isDarkTheme ? 0.5 : 0,
      borderColor: colors.inverse,
      backgroundColor: colors.imageBackground,
    },
    texts: { flex: 1, justifyContent: 'flex-end', marginLeft: 14, gap: 4 },
    title: { fontFamily: 'CentraNo2-Bold', fontSize: 16, color: colors.title },
    subtitle: { fontFamily: 'CentraNo2-Book', fontStyle: 'italic', fontSize: 14, color: colors.title },
  });
