/*
 * Lets a person choose an organization type: a field button shows the current choice and opens a
 * modal with one radio row per type. The selected id and the open state live here, and the parent
 * hears of a choice only through `onSelect`. Pressing a row reports, stores and closes in one go,
 * so there is no separate step to confirm.
 */
import { useState } from 'react';

import { Icon } from '@/components/basics/icon';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { organizationTypes } from '@/models/registration';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { FieldButton } from './field-button';
import { RegModalRadioButton } from './reg-modal-radio-button';

interface RegOrgTypeSelectProps {
  /** Called when a type is selected, not for the initial one. */
  onSelect?: (typeId: string) => void;
  defaultValue?: string | null;
  /** Opens the list on mount. */
  openModal?: boolean;
  required?: boolean;
}

export function RegOrgTypeSelect({
  onSelect,
  defaultValue,
  openModal = false,
  required,
}: RegOrgTypeSelectProps) {
  const { accentColor, colors } = useAppearance();
  // `defaultValue` only seeds the state: a different value on a later render doesn't change the
  // selection.
  const [selectedId, setSelectedId] = useState(defaultValue);
  const [isOpen, setIsOpen] = useState(openModal);
  const texts = translate('screens').createAccount;
  // Undefined for a null, missing or unknown id; the button then shows the `selectType` label and
  // no value.
  const selected = organizationTypes.find(({ id }) => id === selectedId);

  // Picking the row that is already selected still calls `onSelect`.
  const pick = (id: string) => {
    onSelect?.(id);
    setSelectedId(id);
    setIsOpen(false);
  };

  return (
    <>
      <FieldButton
        label={selected ? texts.type : texts.selectType}
        value={selected?.name}
        required={required}
        requiredMarkColor={accentColor}
        onPress={() => setIsOpen(true)}
        icon={<Icon name="chevron-right" size={24} color={colors.grey} style={{ marginRight: -6 }} />}
      />
      <CustomModal
        isOpen={isOpen}
        title={texts.selectType}
        applyText={translate('modal').cancelButton}
        onClose={() => setIsOpen(false)}
      >
        {organizationTypes.map(({ id, name }) => (
          <RegModalRadioButton
            key={id}
            text={name}
            selected={id === selectedId}
            onPress={() => pick(id)}
            style={{ marginVertical: 14 }}
          />
        ))}
      </CustomModal>
    </>
  );
}
