/*
 * Passes each edit up together with its validity, and holds back the error until the field loses
 * focus, so nobody is corrected while still typing.
 */
import { useState } from 'react';

import { RegInput, type RegInputProps } from '@/components/forms/form/reg-input';
import { translate } from '@/strings/translate';

interface UrlInputProps extends RegInputProps {
  url: string;
  /** Called at every edit. */
  setUrl: (url: string, isValid: boolean) => void;
}

export const isLink = (text: string) => !text || /^(https?|ftp):\/\/[^\s/$.?#]./i.test(text);

/** An optional link to another site. */
export function UrlInput({ url, setUrl, ...rest }: UrlInputProps) {
  const [isJudged, setIsJudged] = useState(false);
  return (
    <RegInput
      keyboardType="url"
      autoCorrect={false}
      autoCapitalize="none"
      {...rest}
      value={url}
      onChangeText={(text) => setUrl(text, isLink(text))}
      onFocus={() => setIsJudged(false)}
      onBlur={() => setIsJudged(true)}
      error={isJudged && !isLink(url) ? translate('errors').enterValidUrl : undefined}
    />
  );
}
