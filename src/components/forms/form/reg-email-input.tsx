import { useRef, useState } from 'react';

import { isEmailAvailable } from '@/api/account';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { RegInput, type RegInputProps } from './reg-input';

interface RegEmailInputProps extends RegInputProps {
  /** Hears of every edit; only an address that the service calls free is valid. */
  setEmailValid: (email: string, isValid: boolean) => void;
  initialValue?: string;
}

/** The e-mail address of a new account. */
export function RegEmailInput({ setEmailValid, initialValue = '', ...rest }: RegEmailInputProps) {
  const [email, setEmail] = useState(initialValue);
  const [error, setError] = useState<string>();
  const newestText = useRef(initialValue);

  const change = (text: string) => {
    newestText.current = text;
    setEmail(text);
    setEmailValid(text, false);
  };

  const check = async () => {
    setEmailValid(email, false);
    if (!isEmail(email)) {
      setError(translate('screens').login.emailNotValid);
      return;
    }
    const isAvailable = await isEmailAvailable(email);
    if (newestText.current !== email) return;
    if (isAvailable) setEmailValid(email, true);
    else if (isAvailable === false) setError(translate('screens').signup.emailIsNotAvailable);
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
      onBlur={check}
    />
  );
}
