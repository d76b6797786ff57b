/*
 * Lies over the bottom of the landing pages and holds what stays in place while they change. It
 * keeps no state: the parent passes in the tour and the current page, and learns of presses
 * through the two callbacks. A shade behind the content darkens towards the bottom, which keeps
 * the white texts readable on pictures.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Shade } from '@/components/basics/shade';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { PagerDots } from '@/components/lists/pager/pager-dots';
import type { LandingTour } from '@/models/landing-tour';
import { LANGUAGE, translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { FORM_PADDING, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

interface FooterProps {
  /**
   * While this is undefined, the dots get a count of 0 and the texts are left out, but both
   * buttons still work.
   */
  tour: LandingTour | undefined;
  /**
   * Counted from 0.
   */
  page: number;
  onJoin: () => void;
  onLogin: () => void;
}

/** The page indicator, the tour's texts, and the buttons to join and to log in. */
export function Footer({ tour, page, onJoin, onLogin }: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  const texts = translate('screens.landing');
  // Either text can be missing in the current language. With both missing, their container goes
  // too, so that its margin leaves no empty space above the buttons.
  const title = tour?.title?.[LANGUAGE];
  const subtitle = tour?.subtitle?.[LANGUAGE];
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
      <Shade
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.18)', 'rgba(0,0,0,0.72)', '#000000']}
        locations={[0, 0.18, 0.5, 1]}
        style={StyleSheet.absoluteFill}
      />
      <PagerDots count={tour?.data.length ?? 0} page={page} />
      <View style={styles.column}>
        {(title || subtitle) && (
          <View style={styles.texts}>
            {title && <ScreenTitle style={styles.title}>{title}</ScreenTitle>}
            {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
          </View>
        )}
        <SubmitButton title={texts.join} onPress={onJoin} titleStyle={styles.buttonTitle} />
        <SubmitButton
          title={texts.haveAccount}
          onPress={onLogin}
          style={styles.bareButton}
          titleStyle={styles.buttonTitle}
        />
      </View>
    </View>
  );
}

/**
 * With `box-none`, the footer and its column take no touches themselves, though their children
 * can; the texts take none at all. Without this, the empty areas between the buttons would keep
 * taps from the pages underneath.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 22,
    paddingTop: vs(120),
    pointerEvents: 'box-none',
  },
  column: {
    width: '100%',
    maxWidth: MAX_SCREEN_WIDTH,
    paddingHorizontal: FORM_PADDING,
    gap: 6,
    pointerEvents: 'box-none',
  },
  texts: { gap: 8, marginBottom: 22, pointerEvents: 'none' },
  title: {
    fontFamily: FONTS.bold,
    fontSize: vs(32),
    lineHeight: vs(38),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  subtitle: {
    fontFamily: FONTS.book,
    fontSize: vs(17),
    lineHeight: vs(24),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  buttonTitle: { textTransform: 'none' },
  bareButton: { backgroundColor: 'transparent' },
});
