import { useState } from 'react';

import { readWholeNumber } from '@/models/typed-numbers';

import { RegInput, type RegInputProps } from './reg-input';

interface NumberInputProps extends RegInputProps {
  value: string;
  /** Called with whole numbers only. */
  onChangeText: (number: string) => void;
}

/** Field for a whole number. Decimals are ignored, and removed on blur. */
export function NumberInput({ value, onChangeText, ...rest }: NumberInputProps) {
  /** Text with decimals, kept until blur: removing the decimal sign during typing would join the digits around it. */
  const [typed, setTyped] = useState<{ text: string; number: string }>();

  const change = (text: string) => {
    const read = readWholeNumber(text);
    if (!read) return;
    setTyped(read.hasFraction ? { text, number: read.number } : undefined);
    onChangeText(read.number);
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
