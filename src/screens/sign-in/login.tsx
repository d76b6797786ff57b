/*
 * Signs a member in with e-mail and password, and with a one-time code if the account asks for
 * one. Each submit goes through signIn, whose result either marks the pair as refused or reveals
 * the code field for another attempt. Editing the address or the password takes the refusal back.
 * While the keyboard is up, the social buttons make way for the fields.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { login } from '@/actions/account/sign-in';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthError } from '@/components/forms/account-form/auth-error';
import { FormPage } from '@/components/forms/account-form/form-page';
import { RegInput } from '@/components/forms/form/reg-input';
import { OrSeparator } from '@/components/forms/social-sign-in/or-separator';
import { SignInLoader } from '@/components/forms/social-sign-in/sign-in-loader';
import { SocialButtons } from '@/components/forms/social-sign-in/social-buttons';
import { MenuEnvSelect } from '@/components/pages/menu-env-select/menu-env-select';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { useOneRun } from '@/hooks/use-one-run';
import { CONNECT_ORIGINS } from '@/messaging/analytics/names';
import { toLatinDigits } from '@/models/typed-numbers';
import { isEmail, isPasswordValid } from '@/models/validators';
import { useKeyboardHeight } from '@/platform/keyboard';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { EmailField } from './email-field';

/**
 * Used by both the error message and the link at the bottom.
 */
const openSignUp = () => NavigationService.navigate('SignUpEmail');

export function Login() {
  const [styles] = useStyles(createStyles);
  // Optional: it is set only if the screen that led here passed an address.
  const { email: knownEmail } = useParams('Login');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [code, setCode] = useState('');
  // Nothing sets this back, so once asked for, the code field stays until the screen unmounts.
  const [isCodeWanted, setIsCodeWanted] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const { isRunning: isLoading, run } = useOneRun();
  // Any height above 0 counts as shown. The value both removes the social block and takes part in
  // easing the layout change.
  const isKeyboardShown = useKeyboardHeight() > 0;
  // Not on the way back: the fields would slide over the white buttons, which are there at once.
  useEasedLayout(isKeyboardShown, useIsFocused() && isKeyboardShown);
  const texts = translate('screens.login');

  // The refusal concerned the old combination, so it goes with the first change to either half of
  // it.
  const changeEmail = (text: string) => {
    setEmail(text);
    setIsRefused(false);
  };
  const changePassword = (text: string) => {
    setPassword(text);
    setIsRefused(false);
  };

  // Another screen can pass the address, for example after a password reset.
  useFocusEffect(
    useCallback(() => {
      // Runs on each focus, and also when the parameter changes while the screen is focused; a
      // passed address then replaces what was typed. Without useCallback the effect would run
      // again after every render and undo each keystroke in the e-mail field.
      if (!knownEmail) return;
      setEmail(knownEmail);
      setIsRefused(false);
    }, [knownEmail]),
  );

  // The code is left out on purpose of this check: the first attempt has to go out without one,
  // since only its result tells whether a code is needed.
  const isComplete = isEmail(email) && isPasswordValid(password);
  const signIn = async () => {
    // The return key of each field submits too, without regard to the state of the button.
    if (!isComplete) return;
    // Keyboards and senders put spaces between and after the digits.
    const tfa_code = toLatinDigits(code).replace(/\s/g, '') || undefined;
    // A code typed as "123 456 " is sent as "123456", and an empty or blank one as undefined
    // rather than an empty string.
    const result = await login({ email, password, tfa_code });
    // The spelling has to match the value that login returns. Results other than the two tested
    // here change nothing on this screen.
    if (result === 'missmatch') setIsRefused(true);
    // The password and address stay in place, so the member only adds the code and submits again.
    if (result === '2FA') setIsCodeWanted(true);
  };
  const submit = () => run(signIn);

  return (
    <View style={styles.screen}>
      <FormPage title={texts.login}>
        {!isKeyboardShown && (
          <View style={styles.social}>
            <SocialButtons providers={['apple', 'google', 'facebook']} origin={CONNECT_ORIGINS.LOGIN} />
            <OrSeparator />
          </View>
        )}
        <AuthError
          text={isRefused ? texts.loginEmailPassError : undefined}
          touchableText={texts.errorSignUp}
          onPress={openSignUp}
        />
        <View style={styles.fields}>
          <EmailField value={email} onChange={changeEmail} onSubmit={submit} />
          <RegInput
            type="password"
            label={texts.passwordPlaceholder}
            autoComplete="current-password"
            textContentType="password"
            autoCapitalize="none"
            autoCorrect={false}
            value={password}
            onChangeText={changePassword}
            onSubmitEditing={submit}
          />
          {isCodeWanted && (
            <RegInput
              label={texts.twoFAplaceholder}
              keyboardType="numeric"
              returnKeyType="done"
              autoComplete="one-time-code"
              textContentType="oneTimeCode"
              autoFocus
              value={code}
              onChangeText={setCode}
              onSubmitEditing={submit}
            />
          )}
        </View>
        <SubmitButton title={texts.login} isActive={isComplete} loading={isLoading} onPress={submit} />
        <PressableOpacity
          role="link"
          onPress={() => NavigationService.navigate('ForgotPass')}
          style={styles.link}
        >
          <Text style={styles.forgotten}>{texts.forgotPassword}</Text>
        </PressableOpacity>
        <PressableOpacity role="link" onPress={openSignUp} style={styles.link}>
          <Text style={styles.join}>{texts.joinUs}</Text>
        </PressableOpacity>
        <View style={styles.version}>
          <MenuEnvSelect />
        </View>
      </FormPage>
      <SignInLoader />
    </View>
  );
}

/**
 * Defined outside the component, so useStyles receives the same function on every render.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1 },
    social: { marginTop: 20 },
    fields: { gap: 14, marginBottom: 28 },
    link: { alignSelf: 'center', marginTop: 8, paddingVertical: 8 },
    forgotten: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
    version: { marginTop: 24 },
    join: { fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
  });
