import { useEffect, useEffectEvent, useState } from 'react';

import { PhoneNumberInput } from '@/components/forms/form/phone-number-input';
import { translate } from '@/strings/translate';

interface PhoneFieldProps {
  stored: string;
  /** Called with the stored text again if the person undoes the edit. */
  onChange: (phone: string) => void;
}

/** A phone number that keeps its stored format until the person edits it. */
export function PhoneField({ stored: storedNow, onChange }: PhoneFieldProps) {
  const [stored] = useState(storedNow);
  const [code, setCode] = useState<string>();
  const [number, setNumber] = useState('');
  const [untouched, setUntouched] = useState<string>();
  const phone = number && `${code}${number}`;
  // The first value is the field's own formatting of the stored text.
  if (code !== undefined && untouched === undefined) setUntouched(phone);

  const report = useEffectEvent((text: string) => onChange(text === untouched ? stored : text));
  useEffect(() => {
    if (untouched !== undefined) report(phone);
  }, [phone, untouched]);

  return (
    <PhoneNumberInput
      title={translate('editProfile').phoneNumber}
      initialPhoneNumber={stored}
      value={number}
      onValueChange={setNumber}
      onCountryCollingCodeChange={setCode}
    />
  );
}
