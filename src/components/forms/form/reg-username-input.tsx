import { useRef, useState } from 'react';

import { isUsernameAvailable } from '@/api/account';
import { blacklistUsername } from '@/models/reserved-names';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { RegInput, type RegInputProps } from './reg-input';

interface RegUsernameInputProps extends Omit<RegInputProps, 'defaultValue'> {
  /** Hears of every edit; a name is valid once the service calls it free. */
  setUsernameValid: (username: string, isValid: boolean) => void;
  defaultValue?: string;
}

/** An artist's username. Nobody has to have one, so an empty field is valid. */
export function RegUsernameInput({ setUsernameValid, defaultValue = '', ...rest }: RegUsernameInputProps) {
  const currentUsername = useAppSelector(({ userData }) => userData.username);
  const [username, setUsername] = useState(defaultValue);
  const [error, setError] = useState<string>();
  const newestText = useRef(defaultValue);
  const hidesRefusal = useRef(false);

  const refuse = (text: string, reason: string) => {
    setError(reason);
    setUsernameValid(text, false);
  };

  const check = async (text: string) => {
    hidesRefusal.current = false;
    if (['', defaultValue, currentUsername].includes(text)) return setUsernameValid(text, true);
    if (blacklistUsername.includes(text)) return refuse(text, translate('alerts').usernameIsNotAvailable);

    setUsernameValid(text, false);
    const isAvailable = await isUsernameAvailable(text);
    if (newestText.current !== text) return;
    if (isAvailable) setUsernameValid(text, true);
    else if (isAvailable === false) refuse(text, translate('screens').createAccount.errors.takenUsername);
  };

  const change = (text: string) => {
    newestText.current = text;
    setUsername(text);
    setError(undefined);
    void check(text);
  };
  const enter = () => {
    hidesRefusal.current = Boolean(error);
    setError(undefined);
  };
  // Every edit has been judged already; only a refusal that the entry wiped away has to come back.
  const leave = () => {
    if (hidesRefusal.current) void check(username);
  };

  return (
    <RegInput
      label={translate('screens').createAccount.username}
      autoCapitalize="none"
      value={username}
      error={error}
      onChangeText={change}
      onFocus={enter}
      onBlur={leave}
      {...rest}
    />
  );
}
