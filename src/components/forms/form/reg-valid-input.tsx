/*
 * Keeps the text of a name or title field and validates it against a minimum length, an optional
 * maximum and the permitted signs. Each edit updates the error and reports text and verdict to the
 * form. Focusing hides the error and leaving the field works it out again, but neither reports
 * anything, so the form's verdict always stems from the last edit.
 */
import { useState } from 'react';

import { isFieldValid } from '@/models/validators';
import { translate } from '@/strings/translate';

import { RegInput, type RegInputProps } from './reg-input';

const LABELS = {
  city: 'city',
  fname: 'fname',
  lname: 'lname',
  organization: 'organizationName',
  artistName: 'artistName',
  artworkTitle: 'artworkTitle',
} as const;

interface RegValidInputProps extends Omit<
  RegInputProps,
  'value' | 'onChangeText' | 'error' | 'onFocus' | 'onBlur'
> {
  /** Called on every edit, not for the initial text. */
  setFieldValid: (text: string, isValid: boolean) => void;
  /** Selects the label. */
  type?: keyof typeof LABELS;
  initialValue?: string;
  minLength?: number;
  /** Longer texts are invalid, but not cut. */
  maxLength?: number;
}

/** Field for a name or a title, validated on every edit. */
export function RegValidInput({
  setFieldValid,
  type,
  placeholder,
  initialValue = '',
  minLength = 3,
  maxLength,
  ...rest
}: RegValidInputProps) {
  const [text, setText] = useState(initialValue);
  const [error, setError] = useState<string>();
  const texts = translate('screens').createAccount;

  // Each entry is a message or a falsy value, so callers can chain them with `||` in their own
  // order. With a `minLength` of 3, "ab" is too short and "abc" is not; without `maxLength`,
  // nothing is too long.
  const getErrors = (value: string) => ({
    tooShort: value.length < minLength && `${texts.errors.fieldLength} ${minLength} characters`,
    tooLong: maxLength && value.length > maxLength && texts.errors.fieldMaxLength,
    refusedSign: !isFieldValid(value) && texts.errors.fieldNotValid,
  });

  const change = (value: string) => {
    const { tooShort, tooLong, refusedSign } = getErrors(value);
    // A refused sign goes before excess length here, while `judge` has them the other way round.
    const newError = tooShort || refusedSign || tooLong || undefined;
    setText(value);
    setError(newError);
    setFieldValid(value, !newError);
  };
  const judge = () => {
    const { tooShort, tooLong, refusedSign } = getErrors(text);
    // An empty text would also be too short, so the message for a required field has to come
    // first.
    setError((!text && texts.errors.requiredField) || tooShort || tooLong || refusedSign || undefined);
  };

  // With a `maxLength` of 50, the text "abc" adds "(3 / 50)" to the name.
  const name = type ? texts[LABELS[type]] : placeholder;
  return (
    <RegInput
      {...rest}
      placeholder={maxLength ? `${name} (${text.length} / ${maxLength})` : name}
      value={text}
      onChangeText={change}
      error={error}
      onFocus={() => setError(undefined)}
      onBlur={judge}
    />
  );
}
