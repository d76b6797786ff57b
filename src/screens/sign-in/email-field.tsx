import { useState } from 'react';

import { RegInput } from '@/components/forms/form/reg-input';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

interface EmailFieldProps {
  value: string;
  onChange: (text: string) => void;
  /** Called on the keyboard's return key. */
  onSubmit: () => void;
  /** An empty field also counts as an error on blur. */
  required?: boolean;
}

/** The e-mail address of an existing account. */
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
