/*
 * Shows one entry of the layout as a pressable card, with its width computed from the window. A
 * thumbnail URL selects the picture variant; without one, an icon in a circle stands beside two
 * texts. Both variants share the card, its label and the open handler, which prefers the caller's
 * onPress to the entry's own target.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { BannerEntry } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import { LANGUAGE } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { MAX_BANNER_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

/**
 * Subtracted from the window width as a total for both sides, before the scale is applied.
 */
const SIDE_MARGINS = 40;

interface BannerProps {
  data: BannerEntry;
  /** Label of the back button on the page that opens. */
  from?: string;
  /** Replaces the banner's own action. */
  onPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  /** Fraction of the available width. */
  bannerWidthScale?: number;
  /** Shows a loading indicator, on banners with a picture only. */
  loading?: boolean;
}

/** A banner from the published layout: a picture, or an icon with a text. */
export function Banner({
  data,
  from,
  onPress,
  containerStyles,
  bannerWidthScale = 1,
  loading = false,
}: BannerProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { width } = useDebouncedWindowDimensions();
  // A window of 390 gives (390 - 40) * 1 = 350, or 175 at a scale of 0.5, provided that 390
  // doesn't exceed MAX_SCREEN_WIDTH. Beyond that limit the width is fixed and bannerWidthScale has
  // no effect.
  const cardWidth = width > MAX_SCREEN_WIDTH ? MAX_BANNER_WIDTH : (width - SIDE_MARGINS) * bannerWidthScale;
  // Either text may be missing in the current language; the label below then uses the other one,
  // or is undefined if both are missing.
  const text = data.text?.[LANGUAGE];
  const buttonText = data.buttonText?.[LANGUAGE];

  const open = () => {
    // The order matters: a given onPress suppresses navigation entirely. Otherwise 'collect' opens
    // the artworks page, and the remaining types go to the inner browser.
    if (onPress) onPress();
    else if (data.bannerType === 'collect') NavigationService.navigate('CollectArtworks');
    else NavigationService.navigate('InnerBrowser', { url: data.url ?? '', from });
  };

  // The styles of the caller come last in the array, so they can override even the computed width.
  return (
    <PressableOpacity
      aria-label={[text, buttonText].filter(Boolean).join(' ') || undefined}
      aria-busy={loading}
      onPress={open}
      style={[styles.card, { width: cardWidth }, containerStyles]}
    >
      {data.thumbnailURL ? (
        <>
          <Picture source={data.thumbnailURL} contentFit="cover" style={styles.picture} />
          {loading && (
            <View style={styles.veil}>
              <Loader size="small" loaderColor={BASE_COLORS.whiteText} />
            </View>
          )}
        </>
      ) : (
        <View style={styles.row}>
          <View style={styles.circle}>
            {isIconName(data.icon) && <Icon name={data.icon} size={48} color={accentColor} />}
          </View>
          <View style={styles.texts}>
            <Text style={styles.text} numberOfLines={2} adjustsFontSizeToFit>
              {text}
            </Text>
            <Text style={styles.buttonText} numberOfLines={1} adjustsFontSizeToFit>
              {buttonText}
            </Text>
          </View>
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * The height follows from aspectRatio: a card 350 wide is about 106 high, which leaves 86 between
 * the vertical paddings of 10, just the size of the circle. Changing one of these numbers means
 * checking the others.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      aspectRatio: 3.3,
      marginTop: 40,
      borderRadius: 10,
      backgroundColor: isDarkTheme ? colors.previewBackground : colors.whiteBackground,
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
    },
    picture: { flex: 1, borderRadius: 10, backgroundColor: colors.imageBackground },
    veil: {
      position: 'absolute',
      inset: 0,
      borderRadius: 10,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
    },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 20 },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 86,
      height: 86,
      borderRadius: 43,
      backgroundColor: '#F8F2F1',
    },
    texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-around', marginLeft: 20 },
    text: { fontFamily: FONTS.book, fontSize: 16, color: colors.text },
    buttonText: { fontFamily: FONTS.bold, fontSize: 18, color: colors.accentColor },
  });
