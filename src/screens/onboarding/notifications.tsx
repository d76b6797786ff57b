/*
 * Asks once for the notification permission and then leads on to the welcome screen or the short
 * loader. There are three ways through: the button, the skip link, and a return to the app with
 * the permission already granted. The button and the return both go through `enable`, which hands
 * the device token to `register` and then calls `goOn`; skipping calls `goOn` directly. Since
 * these ways can overlap, `goOn` acts only while this screen has the focus, and `run` keeps a
 * second request from starting beside the first.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOneRun } from '@/hooks/use-one-run';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import { SIGN_UP_ACTIONS, SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import {
  askForNotificationsPermission,
  isNotificationPermissionsGranted,
  subscibeToNotificationsForUser,
} from '@/messaging/push/registration';
import { replaceWith } from '@/routes/moves';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { isWelcomeNext } from './home-after-sign-up';

/** Asks for permission to send notifications, which displays use to reach the phone. */
export function Notifications() {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { provider = '' } = useParams('Notifications');
  // Gives the logger for this step; `goOn` uses it to record that the person moved on, whether
  // they allowed notifications or skipped them.
  const log = useSignUpStep({
    screenName: SIGN_UP_SCREENS.ENABLE_NOTIFICATIONS,
    provider,
    logsPrevious: false,
  });
  const { isRunning: isBusy, run } = useOneRun();
  const texts = translate('screens.notifications');

  // The focus check makes a late call harmless. If the person skips while the permission is still
  // being settled, the callback in `enable` calls this again after the screen has changed, and
  // without the check it would log and navigate twice.
  const goOn = () => {
    if (!navigation.isFocused()) return;
    log(SIGN_UP_ACTIONS.NEXT);
    // Decided at the moment of leaving and not during render, so a layout that arrived while this
    // screen was open still counts.
    const next = isWelcomeNext() ? 'Welcome' : 'SelectingArtsLoader';
    navigation.dispatch(replaceWith(next, { provider, fromSignup: true }));
  };

  // The token can be missing, and then nothing is registered. The subscription isn't awaited, so a
  // slow request doesn't hold the person on this screen.
  const register = (token?: string) => {
    if (token) void subscibeToNotificationsForUser(token);
  };

  // The system's dialog causes an app state change, which calls this again: `run` ignores that.
  const enable = () =>
    run(() =>
      askForNotificationsPermission((token) => {
        // Registers before navigating, though `goOn` runs even without a token. The second
        // callback, `register` alone, never moves the person on.
        register(token);
        goOn();
      }, register),
    );

  // As an effect event it sees the current `enable` although the listener below is added only
  // once. The focus is checked first, so the permission isn't even read while another screen is on
  // top.
  const enableIfGranted = useEffectEvent(async () => {
    if (navigation.isFocused() && (await isNotificationPermissionsGranted())) await enable();
  });
  // The empty dependency list keeps one listener for as long as the screen is mounted. It hears
  // each change of state, to the background as well as back, and leaves the decision to
  // `enableIfGranted`.
  useEffect(() => {
    // The permission may have been granted in the system's settings.
    const subscription = AppState.addEventListener('change', () => void enableIfGranted());
    // Without this the listener would outlive the screen and go on checking the permission.
    return () => subscription.remove();
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + vs(16) }]}>
      <StatusBar barStyle={isDarkTheme ? 'light-content' : 'dark-content'} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.circle}>
          <Icon name="bell-notification" size={vs(110)} color={accentColor} />
        </View>
        <ScreenTitle style={styles.title}>{texts.oneThing}</ScreenTitle>
        <Text style={styles.text}>{texts.description}</Text>
      </ScrollView>
      <View style={styles.buttons}>
        <SubmitButton
          title={texts.enable}
          loading={isBusy}
          onPress={enable}
          titleStyle={styles.enable}
          style={styles.button}
        />
        <PressableOpacity aria-label={texts.skip} onPress={goOn} style={styles.skip}>
          <Text style={styles.skipText}>{texts.skip}</Text>
          <Icon name="chevron-right" size={20} color={colors.softGrey} />
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * `flexGrow` with centring puts short content in the middle of the scroll view, while content
 * taller than the screen can still scroll. The radius of `circle` is half its side, 100 to 200
 * before scaling; change them together or it stops being round.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', backgroundColor: colors.background },
    scroll: { width: '100%' },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: FORM_PADDING,
      paddingVertical: 20,
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(200),
      height: vs(200),
      marginBottom: vs(40),
      borderRadius: vs(100),
      backgroundColor: colors.componentBackground,
    },
    title: {
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: vs(30),
      lineHeight: vs(38),
      color: colors.title,
    },
    text: {
      marginTop: vs(20),
      textAlign: 'center',
      fontFamily: FONTS.book,
      fontSize: vs(18),
      lineHeight: vs(26),
      color: colors.text,
    },
    buttons: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, paddingHorizontal: FORM_PADDING },
    button: { borderRadius: 10 },
    enable: { textTransform: 'none' },
    skip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 2, padding: vs(18) },
    skipText: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.title,
    },
  });
