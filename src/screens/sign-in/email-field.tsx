import { useState } from 'react';

import { RegInput } from '@/components/forms/form/reg-input';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

interface EmailFieldProps {
  value: string;
  onChange: (text: string) => void;
  /** The person has pressed the keyboard's last key. */
  onSubmit: () => void;
  /** An empty field is an error too, once the person has left it. */
  required?: boolean;
}

/** The address of an existing account. */
export function EmailField({ value, onChange, onSubmit, required = false }: EmailFieldProps) {
  const [hasError, setHasError] = useState(false);
  const { emailPlaceholder, emailNotValid } = translate('screens.login');
  return (
    <RegInput
      label={emailPlaceholder}
      keyboardType="email-address"
      autoComplete="email"
      textContentType="emailAddress"
      autoCapitalize="none"
      autoCorrect={false}
      value={value}
      error={hasError ? emailNotValid : undefined}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      onFocus={() => setHasError(false)}
      onBlur={() => setHasError(value ? !isEmail(value) : required)}
    />
  );
}
