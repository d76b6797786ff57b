import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BUSINESS_ONBOARDING_CAROUSEL_URL, readPublishedFile } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { ArtTourHints } from '@/components/cards/art-tour-hints';
import { SubmitButton } from '@/components/controls/submit-button';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useOneRun } from '@/hooks/use-one-run';
import { easeLayout } from '@/platform/eased-layout';
import { blockWayBack } from '@/platform/way-back';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { handleInitialRouteAfterSignup } from './home-after-sign-up';
import { waitInSignUp } from './wait-in-sign-up';
import { subscribeToOnboardingArtcasts } from './subscribe-to-onboarding-artcasts';
import { useNoSwipeBack } from './use-no-swipe-back';
import type { WelcomeFile, WelcomeSlideContent as Slide } from './welcome-file';
import { WelcomeSlide } from './welcome-slide';

const CURATION_TIME = 5000;

const loadSlides = (): Promise<Slide[]> =>
  readPublishedFile<WelcomeFile>(BUSINESS_ONBOARDING_CAROUSEL_URL).then(
    ({ data }) => data ?? [],
    () => [],
  );

/** Presents the service while the new member's art is prepared. Leads to Home only. */
export function Welcome() {
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useDebouncedWindowDimensions();
  const navigation = useNavigation();
  const [slides, setSlides] = useState<Slide[]>();
  const [isCurated, setIsCurated] = useState(false);
  const { isRunning: isLeaving, run } = useOneRun();
  const texts = translate('placeholders');
  useNoSwipeBack();

  useEffect(() => {
    void loadSlides().then((loaded) => {
      easeLayout();
      setSlides(loaded);
    });
    const timer = setTimeout(() => {
      setIsCurated(true);
      // Stops waiting for the slides; they still appear if they load later.
      setSlides((loaded) => loaded ?? []);
    }, CURATION_TIME);
    return () => clearTimeout(timer);
  }, []);

  useFocusEffect(blockWayBack);

  const leave = async () => {
    await waitInSignUp(subscribeToOnboardingArtcasts());
    if (navigation.isFocused()) await handleInitialRouteAfterSignup(navigation);
  };

  const column = Math.min(width, MAX_SCREEN_WIDTH);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <StatusBar barStyle="light-content" backgroundColor={BACKGROUND} />
      <ScreenTitle isUnseen>{translate('tour').slide1Title}</ScreenTitle>
      {slides ? (
        <>
          <View style={styles.body}>
            <ScrollView
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.slides, { width: column, paddingBottom: 40 + height * 0.12 }]}
            >
              {slides.map((slide, index) => (
                <WelcomeSlide key={index} slide={slide} width={column} />
              ))}
            </ScrollView>
          </View>
          <LinearGradient
            colors={['rgba(0,0,0,0)', '#000000', '#000000']}
            locations={[0, 0.61, 1]}
            style={styles.shade}
          />
          <View style={[styles.footer, { width: column, paddingBottom: bottom + 20 }]}>
            <Text aria-live="polite" style={styles.note}>
              {isCurated ? texts.curatingArtForYouComplite : texts.curatingArtForYou}
            </Text>
            <SubmitButton
              title={translate('buttons').continue}
              loading={isLeaving}
              onPress={() => void run(leave)}
              indicatorColor={BASE_COLORS.black}
              style={styles.button}
              titleStyle={styles.buttonTitle}
            />
          </View>
          {slides.length > 1 && (
            <View style={[styles.hints, { bottom: bottom + 60 }]}>
              <ArtTourHints withZoomHint={false} scrollHintText={texts.scrollHint} />
            </View>
          )}
        </>
      ) : (
        <Loader loaderColor={BASE_COLORS.whiteText} />
      )}
    </View>
  );
}

const BACKGROUND = '#6F91E7';

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND },
  body: { flex: 1 },
  slides: { alignSelf: 'center', alignItems: 'center' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%', pointerEvents: 'none' },
  footer: { alignSelf: 'center', gap: 16, paddingTop: 12, paddingHorizontal: 20 },
  note: {
    textAlign: 'center',
    fontFamily: FONTS.medium,
    fontSize: 16,
    lineHeight: 22,
    color: BASE_COLORS.whiteText,
  },
  button: { borderRadius: 10, backgroundColor: BASE_COLORS.whiteBackground },
  buttonTitle: { textTransform: 'none', color: BASE_COLORS.realBlackText },
  hints: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
