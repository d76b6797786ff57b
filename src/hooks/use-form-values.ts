import isEqual from 'fast-deep-equal';
import { useState } from 'react';

/**
 * The values of a form, which of them differ from the stored ones, and which of those are invalid. A stored value
 * that breaks today's rules blocks nothing until it is changed. `bases` are the stored values; after a save without
 * a reply there are several that may be stored.
 */
export function useFormValues<Values extends object>(bases: Values[]) {
  type Field = keyof Values;
  const [values, setValues] = useState(bases[0]);
  const [refused, setRefused] = useState<Partial<Record<Field, boolean>>>({});
  const [unjudged, setUnjudged] = useState<Partial<Record<Field, () => Promise<boolean>>>>({});

  /** For the fields of a form, which report a value and whether it is valid. */
  const set =
    <Name extends Field>(field: Name) =>
    (value: Values[Name], isValid = true, confirm?: () => Promise<boolean>) => {
      setValues((current) => ({ ...current, [field]: value }));
      setRefused((current) => ({ ...current, [field]: !isValid }));
      setUnjudged((current) => ({ ...current, [field]: confirm }));
    };

  const changed = (Object.keys(values) as Field[]).filter((field) =>
    bases.some((base) => !isEqual(values[field], base[field])),
  );
  /** Asks the service again about values that it hasn't validated yet; the fields show the result. */
  const confirm = async () =>
    (await Promise.all(changed.map((field) => unjudged[field]?.() ?? true))).every(Boolean);
  return { values, set, changed, invalid: changed.filter((field) => refused[field]), confirm };
}
