/*
 * Fills its parent with a warning icon in the accent colour and the caller's text beneath it. The
 * text is shown as given, so it has to be translated already.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Replaces a web page that failed to load. */
export function BrowserErrorPage({ errorText }: { errorText: string }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Icon name="alert-triangle" size={50} color={accentColor} />
      <Text style={styles.text}>{errorText}</Text>
    </View>
  );
}

/**
 * Centring counts margins too: the 80 below the text lifts icon and text about 40 above the true
 * middle.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 28,
      backgroundColor: colors.background,
    },
    text: {
      marginTop: 18,
      marginBottom: 80,
      textAlign: 'center',
      fontFamily: FONTS.medium,
      fontSize: 18,
      color: colors.text,
    },
  });
