import { useRef, useState } from 'react';

import { isUsernameAvailable } from '@/api/account';
import { blacklistUsername } from '@/models/reserved-names';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { RegInput, type RegInputProps } from './reg-input';
import { type ReportVerdict, useServiceCheck } from './use-service-check';

interface RegUsernameInputProps extends Omit<RegInputProps, 'defaultValue'> {
  /** Called on every edit. A name is valid once the service has confirmed that it is free. */
  setUsernameValid: ReportVerdict;
  defaultValue?: string;
}

/** Field for an artist's username. It is optional, so an empty field is valid. */
export function RegUsernameInput({ setUsernameValid, defaultValue = '', ...rest }: RegUsernameInputProps) {
  const currentUsername = useAppSelector(({ userData }) => userData.username);
  const [username, setUsername] = useState(defaultValue);
  // Forms pass what is typed as the next default.
  const [firstUsername] = useState(defaultValue);
  const [error, setError] = useState<string>();
  const hidesRefusal = useRef(false);
  const { check, keep, endTyping, isUnjudged } = useServiceCheck(
    defaultValue,
    isUsernameAvailable,
    setUsernameValid,
  );

  const judge = (text: string) => {
    const decide = (isValid: boolean, reason?: string) => {
      setError(reason);
      setUsernameValid(text, isValid);
      return isValid;
    };
    hidesRefusal.current = false;
    if (['', firstUsername, currentUsername].includes(text)) decide(true);
    else if (blacklistUsername.includes(text)) decide(false, translate('alerts').usernameIsNotAvailable);
    else {
      const { takenUsername } = translate('screens').createAccount.errors;
      void check(text, (isFree) => decide(isFree, isFree ? undefined : takenUsername));
    }
  };

  const change = (text: string) => {
    keep(text);
    setUsername(text);
    setError(undefined);
    judge(text);
  };
  const enter = () => {
    hidesRefusal.current = Boolean(error);
    setError(undefined);
  };
  // Edits are checked already, except when the request failed or focusing the field has hidden an error.
  const leave = () => {
    endTyping();
    if (hidesRefusal.current || isUnjudged(username)) judge(username);
  };

  return (
    <RegInput
      label={translate('screens').createAccount.username}
      autoCapitalize="none"
      autoCorrect={false}
      value={username}
      error={error}
      onChangeText={change}
      onFocus={enter}
      onBlur={leave}
      {...rest}
    />
  );
}
