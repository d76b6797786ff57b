/*
 * Sets a new password with the e-mail and code from the reset link, then leads to Login with the
 * address filled in. The update has to cope with two things that can happen while it waits: the
 * answer can get lost, and the user can leave the screen. A ref remembers a password whose answer
 * was lost, and a remembered place tells whether navigation is still wanted.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { logout } from '@/actions/account/sign-out';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { isPasswordInForce, updatePassword } from '@/api/account';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthError } from '@/components/forms/account-form/auth-error';
import { AuthTitle } from '@/components/forms/account-form/auth-title';
import { FormPage } from '@/components/forms/account-form/form-page';
import { PasswordChecker } from '@/components/forms/account-form/password-checker';
import { RegInput } from '@/components/forms/form/reg-input';
import { useOneRun } from '@/hooks/use-one-run';
import { isPasswordValid } from '@/models/validators';
import { forgetLaunchLink } from '@/platform/links';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

/**
 * The constant assertion keeps the literal types, which the field's props need when this is spread
 * into them.
 */
const PASSWORD_FIELD = {
  type: 'password',
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;

/** Opened by the link in the e-mail: sets a new password. */
export function UpdatePassword() {
  const navigation = useNavigation();
  const { accentColor, changeAccentColor } = useAppearance();
  const { email, code } = useParams('UpdatePass').resetParams;
  const [password, setPassword] = useState('');
  const [repetition, setRepetition] = useState('');
  // Judged when the second field loses focus and hidden when either gets it, so no error shows
  // while someone is still typing.
  const [isMismatchShown, setIsMismatchShown] = useState(false);
  const { isRunning: isLoading, run } = useOneRun();
  /** Sent, but the answer was lost. If it is set, the link is used up and would be refused. */
  const unanswered = useRef<string>(undefined);
  const texts = translate('screens.resetPass');

  // On unmount, however the page is left: a reload would open it again.
  useEffect(() => forgetLaunchLink, []);

  // Signed in, going back leads to Home: the landing screen lies below this one.
  const isSignedIn = useAppSelector(({ userData }) => userData.id !== undefined);
  usePreventRemove(isSignedIn, ({ data: { action } }) => {
    // Only the two ways back are redirected to Home. Other actions were held up by the same guard
    // and must be dispatched again, or they would be lost.
    if (action.type === 'GO_BACK' || action.type === 'POP') NavigationService.navigate('Home');
    else navigation.dispatch(action);
  });

  const hideMismatch = () => setIsMismatchShown(false);

  const isComplete = isPasswordValid(password) && repetition === password;
  const update = async () => {
    if (!isComplete) return;
    // Taken before the first await, as it must record the screen from which the update was
    // started.
    const here = rememberPlace();
    // Asks the service only if this very password was sent before without an answer. A different
    // password skips the question and goes straight to the update.
    const isInForce = unanswered.current === password && (await isPasswordInForce(email, password));
    const isUpdated = isInForce || (await updatePassword(email, password, code));
    // Undefined means no answer, unlike false, which is a refusal. Example: the first try yields
    // undefined and shows the alert; on the second, isPasswordInForce returns true, and the used
    // code isn't sent again.
    if (isUpdated === undefined) unanswered.current = password;
    if (!isUpdated) return void showSomeErrorHappenedAlert();
    // Comes before the check of the place, so the used link is dropped even if the user has moved
    // on.
    forgetLaunchLink();
    const way = here();
    // The toast stands in where the change would otherwise go unnoticed or came from an earlier
    // try.
    if (isInForce || !way) showShortToast(translate('toastMessages').passwordChanged);
    // People who have left this screen stay signed in.
    if (!way) return;
    // Replacing the screen keeps the way back from Login from leading to a used link.
    if (!isSignedIn) return way.replace('Login', { email });
    // Signs out first: the new password may belong to another account.
    void logout(accentColor, changeAccentColor);
    way.navigate('Login', { email });
  };

  return (
    <FormPage title={translate('screens.signup.title')}>
      <AuthTitle text={texts.title} />
      <AuthError text={isMismatchShown ? translate('screens.signup.passwordsNotSame') : undefined} />
      <View style={styles.fields}>
        <RegInput
          {...PASSWORD_FIELD}
          label={texts.passPlaceholder}
          value={password}
          onChangeText={setPassword}
          onFocus={hideMismatch}
        />
        <RegInput
          {...PASSWORD_FIELD}
          label={texts.passConfirmPlaceholder}
          value={repetition}
          onChangeText={setRepetition}
          onFocus={hideMismatch}
          onBlur={() => setIsMismatchShown(repetition !== password)}
          onSubmitEditing={() => run(update)}
        />
      </View>
      <PasswordChecker value={password} />
      <SubmitButton
        title={texts.change}
        isActive={isComplete}
        loading={isLoading}
        onPress={() => run(update)}
        style={styles.button}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 14 },
  button: { marginTop: 30, marginBottom: 68 },
});
