/*
 * Wraps RegInput with e-mail keyboard settings and a validity message that waits until the person
 * has left the field.
 */
import { useState } from 'react';

import { RegInput, type RegInputProps } from '@/components/forms/form/reg-input';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

/**
 * Makes both props mandatory, since the check needs the current value.
 */
interface EmailFieldProps extends RegInputProps {
  value: string;
  onChangeText: (email: string) => void;
}

/** An e-mail address. If it is invalid, the field says so on blur. */
export function RequestEmailField({ value, ...rest }: EmailFieldProps) {
  // Focus resets this, so the message vanishes while the person corrects the address.
  const [isJudged, setIsJudged] = useState(false);
  // An empty field is never reported, even a required one; the forms keep their button inactive
  // instead.
  const isWrong = isJudged && value !== '' && !isEmail(value);
  // Props after the spread win: a caller may change the keyboard, but its onFocus, onBlur or error
  // would be replaced.
  return (
    <RegInput
      keyboardType="email-address"
      autoComplete="email"
      textContentType="emailAddress"
      autoCapitalize="none"
      autoCorrect={false}
      {...rest}
      value={value}
      onFocus={() => setIsJudged(false)}
      onBlur={() => setIsJudged(true)}
      error={isWrong ? translate('screens').login.emailNotValid : undefined}
    />
  );
}
