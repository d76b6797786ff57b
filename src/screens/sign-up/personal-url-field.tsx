import { useEffect, useState } from 'react';

import { RegUrlInput } from '@/components/forms/form/reg-url-input';

import { type Entry, toUrlName } from './account-draft';

interface PersonalUrlFieldProps {
  /** Whose address it is. */
  name: string;
  onChange: (url: Entry) => void;
}

/** How long a name must rest before an address is made of it. */
const REST_TIME = 1000;

/** The new member's own web address, proposed from the name as soon as that stands. */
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
