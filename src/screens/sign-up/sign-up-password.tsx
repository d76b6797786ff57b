/*
 * Lets the person choose a password by typing it twice, then passes it on together with the e-mail
 * address received from the previous step. Both fields feed one completeness check, which governs
 * the button and the keyboard's submit alike. The mismatch message has a state of its own, so that
 * it doesn't appear while the second field is still being typed.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { SubmitButton } from '@/components/controls/submit-button';
import { AuthError } from '@/components/forms/account-form/auth-error';
import { AuthTitle } from '@/components/forms/account-form/auth-title';
import { FormPage } from '@/components/forms/account-form/form-page';
import { PasswordChecker } from '@/components/forms/account-form/password-checker';
import { RegInput } from '@/components/forms/form/reg-input';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import { SIGN_UP_ACTIONS, SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import { isPasswordValid } from '@/models/validators';
import { useKeyboardHeight } from '@/platform/keyboard';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

/**
 * Spread into both fields, so that autofill treats each as a new password and the keyboard doesn't
 * alter what is typed.
 */
const NEW_PASSWORD: TextInputProps = {
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  autoCapitalize: 'none',
  autoCorrect: false,
};

/** The second step of signing up by e-mail. */
export function SignUpPassword() {
  const { email } = useParams('SignUpPassword');
  const log = useSignUpStep({ screenName: SIGN_UP_SCREENS.CREATE_PASSWORD });
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // Set when the second field loses focus and cleared when either field gains it.
  const [isMismatchShown, setIsMismatchShown] = useState(false);
  const isKeyboardShown = useKeyboardHeight() > 0;
  const texts = translate('screens').signup;

  // Both conditions count: "abc" and "abd" fail on the comparison, while two equal texts can still
  // fail the validator.
  const isComplete = isPasswordValid(password) && repeated === password;
  const proceed = () => {
    // Submitting from the keyboard bypasses the inactive button, so the check is repeated here.
    if (!isComplete) return;
    log(SIGN_UP_ACTIONS.NEXT);
    // The address is passed along unchanged, because the next step gets its data from its route
    // params.
    NavigationService.navigate('SignUpSurveyRoleType', { email, password });
  };

  return (
    <FormPage title={texts.title}>
      <AuthTitle text={texts.passTitle} />
      <AuthError text={isMismatchShown ? texts.passwordsNotSame : ''} />
      <RegInput
        {...NEW_PASSWORD}
        type="password"
        label={texts.passPlaceholder}
        value={password}
        onChangeText={setPassword}
        onFocus={() => setIsMismatchShown(false)}
      />
      <RegInput
        {...NEW_PASSWORD}
        type="password"
        label={texts.passConfirmPlaceholder}
        value={repeated}
        onChangeText={setRepeated}
        onFocus={() => setIsMismatchShown(false)}
        onBlur={() => setIsMismatchShown(password !== repeated)}
        onSubmitEditing={proceed}
        containerStyle={{ marginTop: 16 }}
      />
      <PasswordChecker value={password} />
      <SubmitButton
        title={translate('buttons').continueText}
        isActive={isComplete}
        onPress={proceed}
        style={{ marginTop: isKeyboardShown ? 16 : 80 }}
      />
    </FormPage>
  );
}
