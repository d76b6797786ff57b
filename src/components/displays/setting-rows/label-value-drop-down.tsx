/*
 * Renders a setting as a row that unfolds a list of radio options, or an explanation, beneath
 * itself. One piece of state says which of the two parts is open, and `toggle` is the only place
 * that changes it. The chosen value isn't stored here: `selected` and `selectedText` come from the
 * owner, and a pressed option goes out through `onChange`. The row therefore shows a new value
 * only after the owner has passed it back in.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { easeLayout } from '@/platform/eased-layout';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { HintButton } from './hint-button';
import { createRowStyles } from './row-styles';

/**
 * The key is compared with `selected` and also serves as the React key, so it has to be unique
 * within one list.
 */
export interface Option<Key> {
  key: Key;
  label: string;
}

interface LabelValueDropDownProps<Key> {
  /**
   * Without it the value takes the full width in the medium font, instead of at most 60% beside
   * the label. Screen readers then need `aria-label`, as the spoken name falls back to `label`
   * alone.
   */
  label?: string;
  /** For screen readers, when there is no `label`. */
  'aria-label'?: string;
  /**
   * Given apart from `options`, so the row can show a text that is no option's label. Undefined
   * shows as an empty value.
   */
  selectedText: string | undefined;
  /** Shown below the value. */
  description?: string;
  options: readonly Option<Key>[];
  /**
   * Undefined marks no option as active, and neither does a key that isn't among the options.
   */
  selected: Key | undefined;
  /**
   * Called for a press on any option, including the one already selected.
   */
  onChange: (key: Key) => void;
  /**
   * An empty or absent hint leaves out the help button, and with it the way to open the
   * explanation.
   */
  hint?: string;
  leftAlign?: boolean;
  /** Indents the row, as a part of the one above. */
  nested?: boolean;
  /** Rendered before the label. */
  children?: ReactNode;
}

/** A setting with a few values; a press opens the list of values below the row. */
export function LabelValueDropDown<Key extends string | number>({
  label,
  'aria-label': spokenLabel = label,
  selectedText = '',
  description,
  options,
  selected,
  onChange,
  hint,
  leftAlign = false,
  nested = false,
  children,
}: LabelValueDropDownProps<Key>) {
  const [rowStyles] = useStyles(createRowStyles);
  const [styles, , colors] = useStyles(createStyles);
  // The list and the hint never show together.
  const [open, setOpen] = useState<'list' | 'hint'>();
  // Opens a part, or closes it if it is the open one. With the list open, `toggle('hint')` swaps
  // the list for the hint, while `toggle('list')` leaves nothing open.
  const toggle = (part: typeof open) => {
    easeLayout();
    setOpen(open === part ? undefined : part);
  };
  const isOpen = open === 'list';

  return (
    <View>
      <View style={[rowStyles.row, nested && rowStyles.nested]}>
        <PressableOpacity
          aria-label={`${spokenLabel}: ${selectedText}`}
          aria-expanded={isOpen}
          onPress={() => toggle('list')}
          style={styles.button}
        >
          {children}
          {label && <Text style={[rowStyles.label, styles.label]}>{label}</Text>}
          <View style={[styles.values, !label && styles.alone]}>
            <Text numberOfLines={1} style={[styles.value, !label && styles.medium, leftAlign && styles.left]}>
              {selectedText}
            </Text>
            {description ? (
              <Text style={[rowStyles.details, !leftAlign && styles.right]}>{description}</Text>
            ) : null}
          </View>
          <View style={styles.circle}>
            <Icon name={isOpen ? 'x' : 'chevron-down'} size={22} color={colors.icon} />
          </View>
        </PressableOpacity>
        {hint ? <HintButton isShown={open === 'hint'} toggle={() => toggle('hint')} /> : null}
      </View>
      {open === 'hint' && <Text style={rowStyles.hint}>{hint}</Text>}
      {isOpen && (
        <View role="radiogroup" aria-label={spokenLabel} style={styles.list}>
          {options.map((option) => (
            <OptionRow
              key={option.key}
              label={option.label}
              isActive={option.key === selected}
              leftAlign={leftAlign}
              onPress={() => {
                // An option can be pressed only while the list is open, so this toggle closes it.
                // That happens before `onChange`, whatever the owner then does with the key.
                toggle('list');
                onChange(option.key);
              }}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * One line of the open list. It knows neither its key nor the list's state; the parent binds both
 * into `onPress`.
 */
interface OptionRowProps {
  label: string;
  isActive: boolean;
  leftAlign: boolean;
  onPress: () => void;
}

function OptionRow({ label, isActive, leftAlign, onPress }: OptionRowProps) {
  // The accent colour is the second item that `useStyles` returns, used here for both the text and
  // the check mark.
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isActive}
      aria-label={label}
      onPress={onPress}
      style={styles.option}
    >
      <Text
        numberOfLines={1}
        style={[
          styles.optionText,
          leftAlign && styles.left,
          isActive && [styles.medium, { color: accentColor }],
        ]}
      >
        {label}
      </Text>
      <View style={styles.check}>{isActive && <Icon name="check" size={28} color={accentColor} />}</View>
    </PressableOpacity>
  );
}

/**
 * The check mark's box has a fixed width and is rendered for inactive options too, so the texts
 * stay aligned when the selection moves.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
    label: { flex: 1 },
    values: { flexShrink: 1, maxWidth: '60%', gap: 4 },
    alone: { flex: 1, maxWidth: '100%' },
    value: { fontFamily: FONTS.book, fontSize: 16, textAlign: 'right', color: colors.text },
    medium: { fontFamily: FONTS.medium },
    left: { textAlign: 'left' },
    right: { textAlign: 'right' },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorColor,
    },
    list: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.separator },
    option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 60, paddingRight: 20 },
    optionText: {
      flex: 1,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'right',
      color: colors.text,
    },
    check: { width: 34, alignItems: 'flex-end' },
  });
