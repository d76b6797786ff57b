/*
 * Draws the given picture as a pressable cover, sized by the window's width; a press only shows a
 * short notice.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Shows the channel's future cover. Another one can't be chosen yet. */
export function ChannelCover({ source }: { source: ImageSourcePropType }) {
  const [styles, accentColor] = useStyles(createStyles);
  // The picture takes 0.42 of this width and gets its height from the aspect ratio: a window 400
  // wide gives 168 by about 94.
  const { width } = useDebouncedWindowDimensions();
  return (
    <PressableOpacity onPress={() => showShortToast(translate('alerts').comingSoon)} style={styles.cover}>
      <Picture source={source} contentFit="cover" style={[styles.picture, { width: width * 0.42 }]} />
      <Text style={[styles.change, { color: accentColor }]}>{translate('createChannel').changeCover}</Text>
    </PressableOpacity>
  );
}

/**
 * The theme flag decides the border's width: 1 on the dark theme, and 0 on the light one, where
 * the border color then has no effect.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    cover: { alignSelf: 'center', alignItems: 'center', gap: 10 },
    picture: {
      aspectRatio: 1.78,
      borderRadius: 6,
      borderWidth: isDarkTheme ? 1 : 0,
      borderColor: colors.separator,
      backgroundColor: colors.imageBackground,
    },
    change: { fontFamily: FONTS.medium, fontSize: 15 },
  });
