import { useState } from 'react';

import { isUrlAvailable } from '@/api/account';
import { getSmallUrl } from '@/environment/environment';
import { useDidUpdate } from '@/hooks/use-did-update';
import { isUrlValid } from '@/models/validators';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { RegInput, type RegInputProps } from './reg-input';
import { type ReportVerdict, useServiceCheck } from './use-service-check';

interface RegUrlInputProps extends RegInputProps {
  /** Called on every edit, and when a suggestion of the service replaces the text. */
  setURLValid: ReportVerdict;
  initialValue?: string;
  /** Text set by the form. If it is taken, the service's first suggestion replaces it. */
  settedValue?: string;
  /** The person's current URL: always valid. */
  currentUrl?: string;
  /** Checks on every edit, not only on blur. */
  isFromEdit?: boolean;
}

/** Field for the personal part of a member's URL, after the service's prefix. */
export function RegUrlInput({
  setURLValid,
  initialValue = '',
  settedValue,
  currentUrl,
  isFromEdit = false,
  ...rest
}: RegUrlInputProps) {
  const texts = translate('screens').createAccount;
  const [url, setUrl] = useState(initialValue);
  const [error, setError] = useState(initialValue ? undefined : texts.fillUrl);
  const prefix = `${getSmallUrl()}/`;
  const service = useServiceCheck(initialValue, isUrlAvailable, setURLValid);

  const keep = (slug: string, isKnownFree = false) => {
    service.keep(slug, isKnownFree);
    setUrl(slug);
  };

  const check = (slug: string, takesSuggestion = false) => {
    const judge = (isValid: boolean, newError?: string) => {
      setError(newError);
      setURLValid(slug, isValid);
      return isValid;
    };
    if (slug === currentUrl || service.isFree(slug)) return judge(true);
    if (!slug) return judge(false);
    const { isValid, reason } = isUrlValid(slug);
    if (!isValid) return judge(false, reason === 'regex' ? texts.errors.wrongUrl : texts.errors.takenUrl);

    void service.check(slug, ({ available, suggestions }, isFormWaiting) => {
      if (available) return judge(true);
      // While the form waits to be sent, no suggestion is applied: people wouldn't see what they sign up with.
      const suggestion = takesSuggestion && !isFormWaiting && suggestions?.[0];
      if (!suggestion) return judge(false, texts.errors.takenUrl);
      keep(suggestion, true);
      setError(undefined);
      setURLValid(suggestion, true);
      return false;
    });
  };

  const change = (text: string) => {
    // Backspace in an empty field cuts off the end of the prefix.
    const slug = text === prefix.slice(0, -1) ? '' : text.replace(prefix, '');
    keep(slug);
    if (isFromEdit) check(slug);
    else setURLValid(slug, false);
  };

  useDidUpdate(() => {
    if (settedValue === undefined || !isUrlValid(settedValue).isValid) return;
    keep(settedValue);
    check(settedValue, !isFromEdit);
  }, [settedValue]);

  return (
    <RegInput
      placeholder={texts.urlPlaceholder}
      autoCapitalize="none"
      autoCorrect={false}
      {...rest}
      value={prefix + url}
      error={error ?? (url ? texts.fillUrl : undefined)}
      errorColor={error ? undefined : BASE_COLORS.mutedSilver}
      onChangeText={change}
      onFocus={() => setError(undefined)}
      onBlur={() => {
        service.endTyping();
        check(url);
      }}
    />
  );
}
