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
  /** Hears of every edit, and of a suggestion of the service that took the text's place. */
  setURLValid: ReportVerdict;
  initialValue?: string;
  /** A proposal of the form; when it is taken, the service's first suggestion takes its place. */
  settedValue?: string;
  /** The person's own present address: always accepted. */
  currentUrl?: string;
  /** Checks every edit at once, not only when the person leaves the field. */
  isFromEdit?: boolean;
}

/** The personal part of a member's web address, behind the service's own part. */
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
      // Nobody is to join under an address that they haven't seen.
      const suggestion = takesSuggestion && !isFormWaiting && suggestions?.[0];
      if (!suggestion) return judge(false, texts.errors.takenUrl);
      keep(suggestion, true);
      setError(undefined);
      setURLValid(suggestion, true);
      return false;
    });
  };

  const change = (text: string) => {
    // Whoever deletes backwards from an empty name only bites into the service's own part.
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
      onBlur={() => check(url)}
    />
  );
}
