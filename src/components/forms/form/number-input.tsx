import { useState } from 'react';

import { readWholeNumber } from '@/models/typed-numbers';

import { RegInput, type RegInputProps } from './reg-input';

interface NumberInputProps extends RegInputProps {
  value: string;
  /** Hears of whole numbers only. */
  onChangeText: (number: string) => void;
}

/** A whole number. What follows a decimal sign counts for nothing, and goes when the person leaves the field. */
export function NumberInput({ value, onChangeText, ...rest }: NumberInputProps) {
  /** A text that holds more than its number: dropped at once, its sign would join the digits around it. */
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
      {...rest}
      value={typed?.number === value ? typed.text : value}
      onChangeText={change}
      onBlur={() => setTyped(undefined)}
    />
  );
}
