/*
 * Collects an e-mail address, asks the server whether it is free and hands it to the password
 * step. The typed text is kept twice: in state for rendering, and in a ref for the check after the
 * request. The keyboard's submit and the button start the same `proceed` through one shared `run`,
 * whose running flag drives the button's loading state.
 */
import { useRef, useState } from 'react';

import { isEmailAvailable } from '@/api/account';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthError } from '@/components/forms/account-form/auth-error';
import { AuthTitle } from '@/components/forms/account-form/auth-title';
import { FormPage } from '@/components/forms/account-form/form-page';
import { RegInput } from '@/components/forms/form/reg-input';
import { useOneRun } from '@/hooks/use-one-run';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import { SIGN_UP_ACTIONS, SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import { isEmail } from '@/models/validators';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { translate } from '@/strings/translate';

import { PageFooter } from './page-footer';

/** The first step of signing up by e-mail. */
export function SignUpEmail() {
  const log = useSignUpStep({ screenName: SIGN_UP_SCREENS.ENTER_EMAIL });
  const [email, setEmail] = useState('');
  const [isTaken, setIsTaken] = useState(false);
  const { isRunning: isAsking, run } = useOneRun();
  const [error, setError] = useState<string>();
  // A running `proceed` keeps seeing the `email` of the render that started it, so only a ref can
  // tell it that the text has changed since.
  const newestEmail = useRef('');
  const texts = translate('screens').signup;
  const isValid = isEmail(email);

  const change = (text: string) => {
    newestEmail.current = text;
    setEmail(text);
    // The verdict belonged to the former text, so any edit withdraws it.
    setIsTaken(false);
  };

  const proceed = async () => {
    // The keyboard can submit while the button is inactive, so validity is checked here too.
    if (!isValid) return;
    // Taken before the await, so that it stands for the screen as it was when the request began.
    const here = rememberPlace();
    const isAvailable = await isEmailAvailable(email);
    // The address may have been edited during the request, or the screen left.
    if (newestEmail.current !== email || !here()) return;
    // Only a definite false is shown as taken. Another falsy answer, such as undefined, keeps the
    // person on this step without that message.
    if (!isAvailable) return setIsTaken(isAvailable === false);
    log(SIGN_UP_ACTIONS.NEXT);
    here()?.navigate('SignUpPassword', { email });
  };

  return (
    <FormPage title={texts.title}>
      <AuthTitle text={texts.whatsEmail} />
      <AuthError
        text={isTaken ? texts.emailIsNotAvailable : ''}
        touchableText={texts.emailIsNotAvailableLogin}
        onPress={() => NavigationService.navigate('Login')}
      />
      <RegInput
        label={texts.emailPlaceholder}
        value={email}
        onChangeText={change}
        onSubmitEditing={() => run(proceed)}
        error={error}
        onFocus={() => setError(undefined)}
        onBlur={() => setError(email && !isValid ? translate('screens').login.emailNotValid : undefined)}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <PageFooter>
        <SubmitButton
          title={translate('buttons').continueText}
          isActive={isValid}
          loading={isAsking}
          onPress={() => run(proceed)}
        />
      </PageFooter>
    </FormPage>
  );
}
