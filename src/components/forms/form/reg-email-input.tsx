import { useState } from 'react';

import { isEmailAvailable } from '@/api/account';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { RegInput, type RegInputProps } from './reg-input';
import { type ReportVerdict, useServiceCheck } from './use-service-check';

interface RegEmailInputProps extends RegInputProps {
  /** Called on every edit. An address is valid once the service has confirmed that it is free. */
  setEmailValid: ReportVerdict;
  initialValue?: string;
}

/** The e-mail address of a new account. */
export function RegEmailInput({ setEmailValid, initialValue = '', ...rest }: RegEmailInputProps) {
  const [email, setEmail] = useState(initialValue);
  const [error, setError] = useState<string>();
  const { check, keep, endTyping, isFree } = useServiceCheck(initialValue, isEmailAvailable, setEmailValid);

  const change = (text: string) => {
    keep(text);
    setEmail(text);
    setEmailValid(text, false);
  };

  const leave = () => {
    endTyping();
    if (!isEmail(email)) {
      setError(translate('screens').login.emailNotValid);
      return setEmailValid(email, false);
    }
    if (isFree(email)) return setEmailValid(email, true);
    void check(email, (isAvailable) => {
      setEmailValid(email, isAvailable);
      if (!isAvailable) setError(translate('screens').signup.emailIsNotAvailable);
      return isAvailable;
    });
  };

  return (
    <RegInput
      label={translate('screens').signup.emailPlaceholder}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      textContentType="emailAddress"
      {...rest}
      value={email}
      error={error}
      onChangeText={change}
      onFocus={() => setError(undefined)}
      onBlur={leave}
    />
  );
}
