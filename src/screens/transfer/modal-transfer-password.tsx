/*
 * Guards a shared page with a password. Sending it first requests the link's actions, which also
 * shows whether the password is accepted, then loads the shared page, stores the password and
 * swaps this route for the result. The route's key ties these steps together: it tells whether
 * this very page is still open after the requests, and which page to close or replace.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getEntityPresetActions } from '@/api/transfers';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { RegInput } from '@/components/forms/form/reg-input';
import { BlurredBackground } from '@/components/sheets/bottom-modals/blurred-background';
import { createWindowStyle, TextButton } from '@/components/sheets/bottom-modals/window-parts';
import { useOneRun } from '@/hooks/use-one-run';
import { getSharedPage, sayLinkIsRefused } from '@/messaging/links/private-share';
import { useKeyboardHeight } from '@/platform/keyboard';
import { setItem } from '@/platform/storage';
import { closePage, isRouteOpen, replacePage } from '@/routes/close-routes';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

/** Asks for the password of a private link, and is replaced by the page behind it. */
export function ModalTransferPassword() {
  const [styles, , colors] = useStyles(createStyles);
  const navigation = useNavigation();
  // Identifies this instance of the route, not just its name, so another password page in the
  // stack isn't touched.
  const { key } = useRoute();
  const { transferParams, url } = useParams('TransferPassword');
  const [password, setPassword] = useState('');
  const [error, setError] = useState<string>();
  const { isRunning: isChecking, run } = useOneRun();
  const { top } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardHeight() > 0;

  // Closes the page once the app goes to the background, which also discards a half-typed
  // password. The "inactive" state, which iOS reports for brief interruptions, is left out on
  // purpose of the comparison and keeps the page open.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') closePage(key);
    });
    return () => subscription.remove();
  }, [key]);

  const open = async () => {
    const { transferArtworkID, publishUniqueSeq, channelUrlName } = transferParams;
    // There are three outcomes: a list means that the link may be opened, an object that isn't a
    // list is a refusal with a message, and a falsy value means that the request gave no result.
    const actions = await getEntityPresetActions(
      transferArtworkID,
      publishUniqueSeq,
      password,
      channelUrlName,
    );
    if (actions && !Array.isArray(actions)) {
      // The field shows a fixed text, while the alert shows the message from the reply, if it has
      // one.
      setError(translate('screens').signup.passwordsNotSame);
      return sayLinkIsRefused(actions.message?.text);
    }
    // Without actions the second request is skipped, and the falsy value leads to the general
    // alert below. The password is added to the params because the page behind the link needs it
    // as well.
    const shared = actions && (await getSharedPage({ ...transferParams, password }, actions));
    // Cancelling or leaving the app during the requests closes the page. Going on would then show
    // an alert or open a page that nobody is waiting for.
    if (!isRouteOpen(key)) return;
    if (!shared) return showSomeErrorHappenedAlert();
    // Stored while the page is open, so that the link opens again without asking.
    void setItem('transferPassword', password);
    // Replaces instead of pushing, so that going back from the shared page doesn't lead to the
    // password again.
    replacePage(key, shared.route, { ...shared.params, from: translate('buttons').back, url });
  };

  // Shared by the keyboard's submit and the send button, so both go through the same run.
  const send = () => void run(open);

  return (
    <View style={[styles.screen, isKeyboardShown && { paddingTop: top + 10 }]}>
      <Picture
        source={require('@/assets/landing-background.png')}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil} />
      <View style={styles.window}>
        <BlurredBackground />
        <View style={styles.content}>
          <ScreenTitle style={[styles.title, isKeyboardShown && styles.closeTitle]}>
            {translate('alerts').sharedLinkPassword}
          </ScreenTitle>
          <RegInput
            type="password"
            placeholder={translate('placeholders').enterPassword}
            labelColor={colors.title}
            activeLabelColor={colors.title}
            value={password}
            onChangeText={(text) => {
              // The error was about the former password, so typing removes it.
              setPassword(text);
              setError(undefined);
            }}
            onFocus={() => setError(undefined)}
            onSubmitEditing={send}
            error={error}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
          />
        </View>
        <View style={styles.buttons}>
          <TextButton
            text={translate('buttons').cancel}
            onPress={navigation.goBack}
            textStyle={styles.cancel}
          />
          <TextButton
            text={translate('buttons').send}
            onPress={send}
            textStyle={[styles.bold, isChecking && styles.busy]}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The window's maximum width leaves out the screen's side padding of 22 on both sides, so the two
 * numbers have to change together. With the keyboard up, the top padding of 100 becomes the safe
 * area plus 10, say 47 + 10 = 57, and the title's margin drops from 80 to 30, which keeps the
 * field and the buttons higher on the screen.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', paddingTop: 100, paddingHorizontal: 22 },
    veil: { position: 'absolute', inset: 0, backgroundColor: BASE_COLORS.black, opacity: 0.8 },
    window: { ...createWindowStyle(colors, isDarkTheme), maxWidth: MAX_SCREEN_WIDTH - 2 * 22 },
    content: { paddingTop: 30, paddingHorizontal: 20 },
    title: {
      marginBottom: 80,
      textAlign: 'center',
      textTransform: 'uppercase',
      fontFamily: FONTS.bold,
      fontSize: 18,
      color: colors.title,
    },
    closeTitle: { marginBottom: 30 },
    buttons: { flexDirection: 'row', marginTop: 40 },
    bold: { fontFamily: FONTS.bold },
    busy: { opacity: 0.5 },
    cancel: { fontFamily: FONTS.bold, color: colors.title },
  });
