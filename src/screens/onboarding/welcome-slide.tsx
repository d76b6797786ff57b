/*
 * Draws one slide of the welcome screen from its published content: title, subtitle, a picture or
 * film, and optionally a row of logos and a closing text. `WelcomeSlide` lays out the texts in the
 * app's language and leaves the choice of medium to `Media`. Content may be incomplete, so a
 * missing part is left empty or out instead of failing.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Film } from '@/components/basics/film';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useReducedMotion } from '@/platform/reduced-motion';
import { LANGUAGE } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import type { WelcomeSlideContent as Slide } from './welcome-file';

/**
 * Shared by both components, though only a large picture uses `width`; the other media take their
 * width from the styles.
 */
interface WelcomeSlideProps {
  slide: Slide;
  /** Width of the column with the slides. */
  width: number;
}

function Media({ slide: { type, uri }, width }: WelcomeSlideProps) {
  // Has to stay above the early return, as hooks must run in each render. With reduced motion the
  // film is shown paused.
  const isCalm = useReducedMotion();
  if (!uri) return null;
  switch (type) {
    case 'large-image':
      // The width goes past the column and the aspect ratio is the same number, so the height
      // equals the column's width. In a column of 400 the picture is 620 wide and 620 / 1.55 = 400
      // high, and centring lets it stick out by 110 on either side.
      return (
        <Picture
          source={uri}
          contentFit="cover"
          style={[styles.rounded, styles.largeImage, { width: width * LARGE }]}
        />
      );
    case 'image':
      return <Picture source={uri} contentFit="contain" style={[styles.rounded, styles.image]} />;
    case 'video':
      // Plays without sound and starts over at the end, like a moving picture.
      return (
        <Film
          uri={uri}
          retries={5}
          muted
          loop
          paused={isCalm}
          fit="cover"
          style={[styles.rounded, styles.video]}
        />
      );
    default:
      return null;
  }
}

export function WelcomeSlide({ slide, width }: WelcomeSlideProps) {
  // Looked up first so that an absent text takes its margin with it. The title and subtitle keep
  // their elements even when empty.
  const additionalText = slide.additionalText?.[LANGUAGE];
  return (
    <View style={styles.slide}>
      <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
        {slide.title?.[LANGUAGE]}
      </Text>
      <Text numberOfLines={3} adjustsFontSizeToFit style={styles.subtitle}>
        {slide.subtitle?.[LANGUAGE]}
      </Text>
      <Media slide={slide} width={width} />
      {slide.isPartnersLogosVisible && (
        <Picture source={require('@/assets/partners-logos.png')} contentFit="contain" style={styles.logos} />
      )}
      {additionalText && <Text style={styles.additionalText}>{additionalText}</Text>}
    </View>
  );
}

/** Width of a large picture relative to the column: it extends past both edges. */
const LARGE = 1.55;

/**
 * `alignItems` in `slide` is what centres the oversized picture; without it the excess would all
 * go to one side. `rounded` needs `overflow` for the corners to clip what is inside.
 */
const styles = StyleSheet.create({
  slide: { width: '100%', paddingTop: vs(48), alignItems: 'center' },
  title: {
    paddingHorizontal: 20,
    textAlign: 'center',
    fontFamily: FONTS.bold,
    fontSize: vs(38),
    lineHeight: vs(44),
    color: BASE_COLORS.whiteText,
  },
  subtitle: {
    marginTop: 12,
    marginBottom: 24,
    paddingHorizontal: 28,
    textAlign: 'center',
    fontFamily: FONTS.medium,
    fontSize: vs(18),
    lineHeight: vs(25),
    color: BASE_COLORS.whiteText,
  },
  rounded: { borderRadius: 15, overflow: 'hidden' },
  largeImage: { aspectRatio: LARGE },
  image: { width: '100%', aspectRatio: 1.5 },
  video: { width: '100%', aspectRatio: 1.55 },
  logos: { width: '100%', aspectRatio: 4.93, marginTop: 16 },
  additionalText: {
    marginTop: 16,
    paddingHorizontal: 28,
    textAlign: 'center',
    fontFamily: FONTS.medium,
    fontSize: vs(18),
    lineHeight: vs(25),
    color: BASE_COLORS.whiteText,
  },
});
