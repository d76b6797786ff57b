import { useState } from 'react';

import { readWholeNumber } from '@/models/typed-numbers';

import { RegInput, type RegInputProps } from './reg-input';

interface NumberInputProps extends RegInputProps {
  value: string;
  /** Called with whole numbers only. */
  onChangeText: (number: string) => void;
}

/** Field for a whole number. Decimals and leading zeros are ignored, and removed on blur. */
export function NumberInput({ value, onChangeText, ...rest }: NumberInputProps) {
  /**
   * Text with decimals or leading zeros, kept until blur: without its sign the decimals would join the number, and
   * "1000" would lose its zeros while its first digit is replaced.
   */
  const [typed, setTyped] = useState<{ text: string; number: string }>();

  const change = (text: string) => {
    const read = readWholeNumber(text);
    if (!read) return;
    const number = read.number.replace(/^0+(?=\d)/, '');
    setTyped(read.hasFraction || number !== read.number ? { text, number } : undefined);
    onChangeText(number);
  };

  return (
    <RegInput
      keyboardType="number-pad"
      returnKeyType="done"
      {...rest}
      value={typed?.number === value ? typed.text : value}
      onChangeText={change}
      onBlur={() => setTyped(undefined)}
    />
  );
}
