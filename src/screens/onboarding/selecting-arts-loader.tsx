/*
 * Shows a loader for two seconds and then leaves for the welcome screen or Home. The wait is a
 * plain timer and follows no request. The timer only sets `isOver`; an effect navigates once the
 * screen also has the focus, and `goOn` picks the destination at that moment.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { replaceWith } from '@/routes/moves';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { handleInitialRouteAfterSignup, isWelcomeNext } from './home-after-sign-up';

/**
 * In milliseconds.
 */
const DURATION = 2000;
/**
 * Used for the loader and for the height of its box, so the texts below keep their place.
 */
const LOADER_SIZE = 250;

/** A short loader while the new member's art is prepared. */
export function SelectingArtsLoader() {
  const [styles] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const params = useParams('SelectingArtsLoader');
  const [isOver, setIsOver] = useState(false);
  const texts = translate('screens.signupSurvey');

  // Doesn't navigate itself, because the screen may be covered when the time is up. The cleanup
  // stops the timer if the screen goes away earlier.
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), DURATION);
    return () => clearTimeout(timer);
  }, []);

  // Asks again although the notifications screen has already asked. If the layout wasn't known
  // there and arrives during these two seconds, the person still gets the welcome screen instead
  // of Home.
  const goOn = useEffectEvent(() => {
    if (isWelcomeNext()) navigation.dispatch(replaceWith('Welcome', params));
    else void handleInitialRouteAfterSignup(navigation);
  });
  // Runs when either value changes, so the order doesn't matter: if the time ends while another
  // screen is on top, the move follows when the focus returns. As an effect event, `goOn` needs no
  // place in the dependencies.
  useEffect(() => {
    if (isOver && isFocused) goOn();
  }, [isOver, isFocused]);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + vs(20) }]}>
      <View style={styles.column}>
        <View style={styles.loader}>
          <Loader size={LOADER_SIZE} />
        </View>
        <ScreenTitle style={styles.title}>{texts.final1}</ScreenTitle>
        <Text style={styles.text}>{texts.final2}</Text>
      </View>
      <SubmitButton
        title={texts.howItWorks}
        disabled
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </View>
  );
}

/**
 * The button is permanently disabled and serves as a caption, so it gets the colours of a panel
 * here. It repeats the maximum width of `column` because it sits outside it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      paddingHorizontal: FORM_PADDING,
      backgroundColor: colors.background,
    },
    column: { flex: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH },
    loader: { height: LOADER_SIZE, marginTop: vs(30) },
    title: {
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: vs(30),
      lineHeight: vs(38),
      color: colors.title,
    },
    text: {
      marginTop: vs(16),
      textAlign: 'center',
      fontFamily: FONTS.book,
      fontSize: vs(18),
      lineHeight: vs(26),
      color: colors.text,
    },
    button: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      borderRadius: 10,
      backgroundColor: colors.componentBackground,
    },
    buttonTitle: { textTransform: 'none', color: colors.dark },
  });
