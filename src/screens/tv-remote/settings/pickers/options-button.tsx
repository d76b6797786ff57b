/*
 * Shows the current value of a setting and lets the user pick another from a list. Only the open
 * flag is kept here: the choice comes in as `selected` and leaves through `onSelect`.
 */
import { useState } from 'react';

import { translate } from '@/strings/translate';

import type { TvOption, OptionKey } from '../options';
import { OptionRow, OptionsFrame, type OptionsFrameProps } from './options-frame';

interface OptionsButtonProps<Key extends OptionKey> extends OptionsFrameProps {
  options: readonly TvOption<Key>[];
  selected: OptionKey;
  onSelect: (key: Key) => void;
}

/** Picks one of the given values. */
export function OptionsButton<Key extends OptionKey>({
  options,
  selected,
  onSelect,
  ...frame
}: OptionsButtonProps<Key>) {
  const [isOpen, setIsOpen] = useState(false);
  const current = options.find(({ key }) => key === selected);
  // A value missing from the options is shown as it is, so 7 becomes "7"; false, 0, an empty text
  // or undefined reads as not selected.
  const value = current?.name ?? (selected ? String(selected) : translate('placeholders').notSelected);
  return (
    <OptionsFrame {...frame} value={value} isOpen={isOpen} setIsOpen={setIsOpen}>
      {options.map((option) => (
        <OptionRow
          key={option.name}
          name={option.name}
          isChosen={option === current}
          onPress={() => {
            // The list closes without waiting for the outcome of `onSelect`.
            setIsOpen(false);
            onSelect(option.key);
          }}
        />
      ))}
    </OptionsFrame>
  );
}
