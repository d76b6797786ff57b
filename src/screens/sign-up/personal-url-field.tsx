import { useEffect, useState } from 'react';

import { RegUrlInput } from '@/components/forms/form/reg-url-input';

import { type Entry, toUrlName } from './account-draft';

interface PersonalUrlFieldProps {
  /** The member's name. */
  name: string;
  onChange: (url: Entry) => void;
}

/** In ms, from the last change of the name to a new suggestion. */
const REST_TIME = 1000;

/** The new member's personal URL, suggested from the name. */
export function PersonalUrlField({ name, onChange }: PersonalUrlFieldProps) {
  const [proposal, setProposal] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setProposal(toUrlName(name)), REST_TIME);
    return () => clearTimeout(timer);
  }, [name]);

  return (
    <RegUrlInput
      required
      settedValue={proposal}
      setURLValid={(text, isValid, confirm) => onChange({ text, isValid, confirm })}
    />
  );
}
