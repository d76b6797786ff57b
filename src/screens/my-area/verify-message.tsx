/*
 * Asks the user to confirm their e-mail address in a coloured strip and sends the mail again on
 * request. useVerifyMessage works out the visibility from two store values and a local refusal,
 * and VerifyMessage draws the strip and reports a press on its close button. The two also meet in
 * the store: a successful send sets the flag that makes isVisible false, with no call to decline.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { resendVerificationEmail } from '@/api/profile';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useOneRun } from '@/hooks/use-one-run';
import { easeLayout } from '@/platform/eased-layout';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { toggleVerificationEmailSent } from '@/store/settings';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

/**
 * Whether to ask the user to confirm their e-mail address: until it is confirmed, a mail was sent, or they
 * decline.
 */
export function useVerifyMessage() {
  // Held in component state, so a refusal is forgotten when the component that uses the hook
  // unmounts.
  const [isDeclined, setIsDeclined] = useState(false);
  const isVerified = useAppSelector(({ userData }) => userData.verified);
  const isMailSent = useAppSelector(({ settings }) => settings.isVerificationEmailSent);
  const decline = () => {
    // Comes before the state change, because it is the layout after that change which is to be
    // eased.
    easeLayout();
    setIsDeclined(true);
  };
  return { isVisible: !isVerified && !isMailSent && !isDeclined, decline };
}

/** Offers to send the confirmation mail again. */
export function VerifyMessage({ onClosePress }: { onClosePress: () => void }) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // A screen can stay mounted while another covers it. The status bar is therefore coloured only
  // in focus; when the StatusBar element unmounts, React Native goes back to the values of those
  // still mounted.
  const isFocused = useIsFocused();
  const email = useAppSelector(({ userData }) => userData.email);
  // Until send settles, isSending disables the button, dims it and marks it as busy.
  const { isRunning: isSending, run } = useOneRun();
  const texts = translate('emailVerification');

  const send = async () => {
    if (!email) return;
    const isSent = await resendVerificationEmail(email);
    // The flag stays untouched here, so the strip remains and the user can press again after the
    // toast.
    if (!isSent) return showShortToast(translate('alerts').someErrorHappened);
    easeLayout();
    // The action is a toggle: dispatched while the flag is already true, it would clear it and
    // bring the strip back. The flag is read from the store at this moment, since the value from
    // the last render may have changed during the request.
    if (!store.getState().settings.isVerificationEmailSent) store.dispatch(toggleVerificationEmailSent());
  };

  return (
    <View style={styles.strip}>
      {isFocused && <StatusBar backgroundColor={accentColor} barStyle="light-content" />}
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {texts.verifyYourAccount}
        </Text>
        <PressableOpacity
          aria-label={translate('buttons').close}
          hitSlop={10}
          onPress={onClosePress}
          style={styles.close}
        >
          <Icon name="x" size={vs(22)} color={colors.whiteText} />
        </PressableOpacity>
      </View>
      <Text style={styles.text}>{texts.verifyText}</Text>
      <Text style={styles.text}>{email}</Text>
      <PressableOpacity
        disabled={isSending}
        aria-busy={isSending}
        hitSlop={10}
        onPress={() => run(send)}
        style={[styles.send, isSending && styles.waiting]}
      >
        <Text style={styles.sendText}>{texts.sendEmail}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * The strip has the accent colour as its background, like the status bar above it, hence the white
 * text throughout.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    strip: { paddingHorizontal: hs(20), paddingVertical: vs(20), backgroundColor: colors.accentColor },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: {
      fontFamily: FONTS.extrabold,
      fontSize: vs(16),
      lineHeight: vs(22),
      color: colors.whiteText,
    },
    close: { marginRight: -4 },
    text: {
      width: '90%',
      fontFamily: FONTS.medium,
      fontSize: vs(14),
      lineHeight: vs(22),
      color: colors.whiteText,
    },
    send: { alignSelf: 'flex-start', marginTop: vs(20) },
    waiting: { opacity: 0.5 },
    sendText: {
      fontFamily: FONTS.bold,
      fontSize: vs(14),
      textDecorationLine: 'underline',
      color: colors.whiteText,
    },
  });
