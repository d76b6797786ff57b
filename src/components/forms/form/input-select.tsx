/*
 * Shows the selected item's text in a read-only field and opens a list of radio buttons on press.
 * A pick closes the list, reports the item's key to the parent and remembers it here, so the field
 * shows the choice without the parent's help. Items that are disabled lead to an alert instead and
 * change nothing.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { ModalRadioButton } from '@/components/controls/radio-button/modal-radio-button';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { HelpButton, HelpText, useFieldHelp } from './field-help';
import { RegInput } from './reg-input';

type Key = string | number;

/**
 * The resulting key must be unique within the list: it identifies the selection and is the React
 * key of the row.
 */
export interface SelectItem {
  id?: Key;
  /** Used as the key when there is no `id`. */
  value?: Key;
  text?: string;
  /** Shown when there is no `text`. */
  view?: string;
  /** Can't be selected; a press shows an alert with the reason. */
  disabled?: boolean;
}

interface InputSelectProps {
  data: readonly SelectItem[];
  onSelect: (key: Key) => void;
  label?: string;
  /**
   * Read on the first render only; a later change doesn't move the selection. Compared strictly,
   * so "5" doesn't select an item with the id 5.
   */
  defaultId?: Key | null;
  /** Shown until something is selected. */
  placeholder?: string;
  modalTitle?: string;
  /** Help text that can be opened below the field. */
  info?: string;
  /**
   * Stops the list from opening and veils the field; the help button still works.
   */
  disabled?: boolean;
  /**
   * Title of the alert for a disabled item, not for a disabled field.
   */
  disabledAlertTitle?: string;
  disabledAlertSubtitle?: string;
  inputStyles?: StyleProp<TextStyle>;
  modalButtonStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Phones can't open an alert while the list is still closing. */
const CLOSING_TIME = 350;

const textOf = ({ text, view }: SelectItem) => text ?? view ?? '';
/**
 * The id wins over the value: an item with id "A" and value "x" has the key "A", one with only the
 * value "male" has the key "male".
 */
const keyOf = ({ id, value }: SelectItem): Key => (id === undefined || id === '' ? (value ?? '') : id);

/** A field to select one of a few values. */
export function InputSelect({
  data,
  onSelect,
  label,
  defaultId,
  placeholder,
  modalTitle = label,
  info,
  disabled = false,
  disabledAlertTitle = '',
  disabledAlertSubtitle,
  inputStyles,
  modalButtonStyles,
  containerStyles,
}: InputSelectProps) {
  const [styles, , colors] = useStyles(createStyles);
  const [selectedKey, setSelectedKey] = useState(defaultId);
  const [isOpen, setIsOpen] = useState(false);
  const help = useFieldHelp();
  // Undefined when no item has the key, for instance after the data changed; the field then shows
  // the placeholder.
  const selected = data.find((item) => keyOf(item) === selectedKey);

  const pick = (item: SelectItem) => {
    setIsOpen(false);
    if (item.disabled) {
      // The list was told to close just above, and the alert waits until it is gone. Nothing is
      // reported or selected on this path.
      setTimeout(() => systemAlert(disabledAlertTitle, disabledAlertSubtitle), CLOSING_TIME);
      return;
    }
    // Also runs when the selected item is picked again, so the parent may get the same key twice
    // in a row.
    onSelect(keyOf(item));
    setSelectedKey(keyOf(item));
  };

  return (
    <View style={containerStyles}>
      <RegInput
        disabled
        label={label}
        value={selected ? textOf(selected) : placeholder}
        onPress={disabled ? undefined : () => setIsOpen(true)}
        icon={<Icon name="chevron-right" size={26} color={colors.text} style={styles.chevron} />}
        style={[info && styles.besideHelp, inputStyles]}
      />
      {info && help.isShown && <HelpText text={info} />}
      {disabled && <View style={styles.veil} />}
      {info && <HelpButton {...help} size={20} style={styles.help} />}
      <CustomModal
        isOpen={isOpen}
        title={modalTitle}
        applyText={translate('buttons').close}
        onClose={() => setIsOpen(false)}
      >
        {data.map((item) => (
          <ModalRadioButton
            key={keyOf(item)}
            text={textOf(item)}
            selected={keyOf(item) === selectedKey}
            disabled={item.disabled}
            onPress={() => pick(item)}
            additionalStyles={[styles.choice, modalButtonStyles]}
          />
        ))}
      </CustomModal>
    </View>
  );
}

/**
 * The veil is a translucent black or white that fades the field into the theme's background. The
 * help button is rendered after it and so lies on top, unfaded; besideHelp keeps the field clear
 * of that button.
 */
const createStyles = (_colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    veil: { position: 'absolute', inset: 0, backgroundColor: isDarkTheme ? '#00000099' : '#ffffff99' },
    chevron: { marginRight: -7 },
    besideHelp: { marginRight: 30 },
    help: { position: 'absolute', top: 30, right: 32 },
    choice: { height: 28 },
  });
