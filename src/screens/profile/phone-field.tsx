import { useEffect, useEffectEvent, useState } from 'react';

import { PhoneNumberInput } from '@/components/forms/form/phone-number-input';
import { translate } from '@/strings/translate';

interface PhoneFieldProps {
  stored: string;
  /** Hears of the stored text again when the person has put everything back. */
  onChange: (phone: string) => void;
}

/** A phone number that changes only when the person changes it, however it was written when it was stored. */
export function PhoneField({ stored: storedNow, onChange }: PhoneFieldProps) {
  const [stored] = useState(storedNow);
  const [code, setCode] = useState<string>();
  const [number, setNumber] = useState('');
  const [untouched, setUntouched] = useState<string>();
  const phone = number && `${code}${number}`;
  // The field first reports what it made of the stored text.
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
