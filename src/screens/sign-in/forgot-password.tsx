/*
 * Asks for a password reset e-mail and shows whether the request succeeded. The button, the return
 * key and the resend link all lead through reset, and the answer is stored with the address it was
 * requested for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { resetPassword, signOut } from '@/api/account';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthError } from '@/components/forms/account-form/auth-error';
import { AuthTitle } from '@/components/forms/account-form/auth-title';
import { FormPage } from '@/components/forms/account-form/form-page';
import { useOneRun } from '@/hooks/use-one-run';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { EmailField } from './email-field';

/** Requests an e-mail with a link to set a new password. */
export function ForgotPassword() {
  const [email, setEmail] = useState('');
  // The address is kept because an answer can arrive after an edit has already cleared the
  // outcome; comparing it with the field then hides the late result.
  const [outcome, setOutcome] = useState<{ email: string; isSent: boolean }>();
  const { isRunning: isLoading, run } = useOneRun();
  const texts = translate('screens.forgotPass');

  const changeEmail = (text: string) => {
    setEmail(text);
    setOutcome(undefined);
  };

  const request = async () => {
    // The return key gets here even while the button is inactive.
    if (!isEmail(email)) return;
    // Awaited first, so if signing out throws, no reset is requested.
    await signOut();
    // Both uses of email are the value at the time of the press, even if the field changes
    // meanwhile.
    setOutcome({ email, isSent: await resetPassword(email) });
  };

  const reset = () => run(request);

  // Hides the result if the address was edited since: it is about the old one.
  const answer = outcome?.email === email ? outcome : undefined;

  return (
    <FormPage title={texts.title}>
      <AuthTitle text={texts.forgotYourPassword} />
      {answer?.isSent && (
        <AuthError note text={texts.successNote} touchableText={texts.resend} onPress={reset} />
      )}
      {answer && !answer.isSent && <AuthError text={texts.failureNote} />}
      <View style={styles.field}>
        <EmailField required value={email} onChange={changeEmail} onSubmit={reset} />
      </View>
      <SubmitButton title={texts.reset} isActive={isEmail(email)} loading={isLoading} onPress={reset} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 20, marginBottom: 30 } });
