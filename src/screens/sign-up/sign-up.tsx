/*
 * Shows the landing page: a rotating background video under a scrollable column with the social
 * buttons, sign-up by e-mail, an optional link to the tour and the login button. The clip list is
 * loaded once after mounting, and the page is usable before it arrives or if it never does. The
 * text of the tour link comes from the store, and the link exists only while there is such a text.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLandngVideosURL, readPublishedFile } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { OrSeparator } from '@/components/forms/social-sign-in/or-separator';
import { SignInLoader } from '@/components/forms/social-sign-in/sign-in-loader';
import { SocialButtons } from '@/components/forms/social-sign-in/social-buttons';
import { WideButton } from '@/components/forms/social-sign-in/wide-button';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { logSignUp } from '@/messaging/analytics/account-events';
import { CONNECT_ORIGINS } from '@/messaging/analytics/names';
import { getShuffledArray } from '@/models/random-order';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { FORM_PADDING, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { BackgroundVideo } from './background-video';
import type { Clip } from './use-clip-rotation';

/** Empty if the file can't be loaded: the screen works without. */
async function getBackgroundContent(): Promise<Clip[]> {
  // Everything up to the shuffling is inside the try, so a failed download and malformed content
  // both end as an empty list. The caller can therefore use `then` without handling a rejection.
  try {
    // `videos` is optional in the file's type, hence the fallback to an empty list below.
    const { videos } = await readPublishedFile<{ videos?: Clip[] }>(getLandngVideosURL());
    return getShuffledArray(videos) ?? [];
  } catch {
    // The clip rotation takes an empty list as "no clip", so nothing further has to be told about
    // the failure.
    return [];
  }
}

/**
 * Needs nothing from the component, so it lives outside and stays the same function across
 * renders. The event is logged before the screen changes.
 */
function signUpWithEmail() {
  logSignUp();
  NavigationService.navigate('SignUpEmail');
}

/** The ways to sign up. */
export function SignUp() {
  const insets = useSafeAreaInsets();
  // Starts empty, so the first render already has a valid list for the background.
  const [videos, setVideos] = useState<Clip[]>([]);
  const guideText = useAppSelector(({ getStartedModal }) => getStartedModal.mobileLandingPageGuideButtonText);
  const texts = translate('screens.landing');

  // The empty dependency list makes this run on mount only. The order is thus shuffled once and
  // then stays, which matters because the rotation picks its clip by index: a new order would swap
  // the clip in the middle of a turn.
  useEffect(() => {
    // Local to this run of the effect. The cleanup flips it, and a download that finishes later is
    // then dropped instead of being put into the state of a closed screen.
    let isOpen = true;
    void getBackgroundContent().then((content) => {
      if (isOpen) setVideos(content);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  // Gets the guide text because that value decides whether the link's row takes up room in the
  // column.
  useEasedLayout(guideText);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <BackgroundVideo videos={videos} />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + 20, paddingBottom: insets.bottom + 24 },
        ]}
      >
        <View style={styles.column}>
          <View style={styles.header}>
            <Icon name="sign-up-orvo-logo" size={vs(64)} color={BASE_COLORS.whiteText} />
            <ScreenTitle numberOfLines={2} adjustsFontSizeToFit style={styles.intro}>
              {texts.intro}
            </ScreenTitle>
            <Text style={styles.free}>{translate('screens.signup.signUpFree')}</Text>
          </View>
          <View style={styles.buttons}>
            <SocialButtons providers={['google', 'apple', 'facebook']} origin={CONNECT_ORIGINS.INITIAL} />
            <WideButton
              title={translate('screens.signup.signUpWithEmail')}
              mark={<Icon name="mail" size={22} color={BASE_COLORS.black} />}
              onPress={signUpWithEmail}
            />
          </View>
          {guideText && (
            <PressableOpacity
              role="link"
              aria-label={guideText}
              onPress={() => NavigationService.navigate('Tour')}
              style={styles.guide}
            >
              <Text style={styles.guideText}>{guideText}</Text>
              <Icon name="chevron-right" size={18} color={BASE_COLORS.whiteText} />
            </PressableOpacity>
          )}
          <OrSeparator color={BASE_COLORS.whiteText} />
          <SubmitButton
            title={texts.login}
            titleStyle={styles.loginTitle}
            onPress={() => NavigationService.navigate('Login')}
          />
        </View>
      </ScrollView>
      <SignInLoader />
    </View>
  );
}

/**
 * The content, the column and the header all grow, so on a tall screen the header takes the spare
 * height and the buttons sit at the bottom. On a short screen nothing is left to grow into, and
 * the page scrolls. The column is capped at the maximum width and centred by its parent, which
 * keeps it narrow on tablets.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BASE_COLORS.blackBackground },
  content: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, paddingHorizontal: FORM_PADDING },
  header: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 32 },
  intro: {
    marginTop: 28,
    fontFamily: FONTS.bold,
    fontSize: vs(32),
    lineHeight: vs(40),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  free: { marginTop: 12, fontFamily: FONTS.medium, fontSize: vs(18), color: BASE_COLORS.whiteText },
  buttons: { gap: 10 },
  guide: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    marginTop: 14,
    paddingVertical: 6,
  },
  guideText: {
    fontFamily: FONTS.medium,
    fontSize: 16,
    textDecorationLine: 'underline',
    color: BASE_COLORS.whiteText,
  },
  loginTitle: { textTransform: 'none' },
});
