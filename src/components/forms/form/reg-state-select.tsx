/*
 * Shows the chosen state in a field button and opens a searchable sheet to change it. The choice
 * is kept here and passed on through `onSelect`; the sheet gets it back as `selectedId` to mark
 * the matching row. An empty string stands for no choice and drives the accent colours of label,
 * border and icon.
 */
import { useState } from 'react';

import { Icon } from '@/components/basics/icon';
import { states } from '@/models/countries';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { FieldButton } from './field-button';
import { SearchSheet } from './search-sheet';

interface RegStateSelectProps {
  /** Called with the two-letter code. */
  onSelect: (state: string) => void;
  initialValue?: string;
  required?: boolean;
}

/**
 * The code serves as both id and text, so what the sheet reports can be shown in the field without
 * a lookup. Built once, outside the component, as it depends on no props.
 */
const CHOICES = states.map((state) => ({ id: state, text: state }));

/** Field for a state of the USA; highlighted until one is selected. */
export function RegStateSelect({ onSelect, initialValue = '', required }: RegStateSelectProps) {
  const { accentColor, colors } = useAppearance();
  const [state, setState] = useState(initialValue);
  const [isOpen, setIsOpen] = useState(false);
  const texts = translate('screens').createAccount;

  return (
    <>
      <FieldButton
        label={texts.state}
        value={state}
        required={required}
        onPress={() => setIsOpen(true)}
        labelColor={state ? undefined : accentColor}
        borderColor={state ? undefined : accentColor}
        requiredMarkColor={accentColor}
        icon={
          <Icon
            name="chevron-right"
            size={24}
            color={state ? colors.grey : accentColor}
            style={{ marginRight: -6 }}
          />
        }
      />
      <SearchSheet
        isOpen={isOpen}
        title={texts.selectState}
        choices={CHOICES}
        selectedId={state}
        onPick={(picked) => {
          // Nothing closes the sheet here, because SearchSheet calls `onClose` itself right after
          // `onPick`.
          onSelect(picked);
          setState(picked);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
