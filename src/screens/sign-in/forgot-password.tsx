import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { resetPassword, signOut } from '@/api/account';
import { AuthError } from '@/components/account-form/auth-error';
import { AuthTitle } from '@/components/account-form/auth-title';
import { FormPage } from '@/components/account-form/form-page';
import { SubmitButton } from '@/components/submit-button/submit-button';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { EmailField } from './email-field';

/** Asks the service to mail a link that sets a new password. */
export function ForgotPassword() {
  const [email, setEmail] = useState('');
  const [outcome, setOutcome] = useState<'sent' | 'failed'>();
  const [isLoading, setIsLoading] = useState(false);
  const texts = translate('screens.forgotPass');

  const changeEmail = (text: string) => {
    setEmail(text);
    setOutcome(undefined);
  };

  const reset = async () => {
    setIsLoading(true);
    await signOut();
    setOutcome((await resetPassword(email)) ? 'sent' : 'failed');
    setIsLoading(false);
  };

  return (
    <FormPage title={texts.title}>
      <AuthTitle text={texts.forgotYourPassword} />
      {outcome === 'sent' && (
        <AuthError
          note
          text={texts.successNote}
          touchableText={texts.resend}
          onPress={() => {
            if (!isLoading) void reset();
          }}
        />
      )}
      {outcome === 'failed' && <AuthError text={texts.failureNote} />}
      <View style={styles.field}>
        <EmailField required value={email} onChange={changeEmail} />
      </View>
      <SubmitButton
        title={texts.reset}
        isActive={isEmail(email)}
        loading={isLoading}
        onPress={() => void reset()}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 20, marginBottom: 30 } });
