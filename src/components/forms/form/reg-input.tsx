import { type ReactNode, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { TextInput, type TextInputHandle } from '@/components/basics/text/text-input';
import { getSmallUrl } from '@/environment/environment';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { keepCaret } from '@/platform/caret';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { FieldButton } from './field-button';
import { createFieldTextStyle, FieldFrame, type FieldLook } from './field-frame';

export interface RegInputProps extends FieldLook, TextInputProps {
  ref?: React.Ref<TextInputHandle>;
  /** Used as the label when there is no `label`. */
  placeholder?: string;
  /** Called for presses on the icon or, in a disabled field, anywhere. */
  onPress?: TextInputProps['onPress'];
  /** "password" masks the text and adds a button to show it. */
  type?: string;
  /** No typing; a press can still open something, such as a list. */
  disabled?: boolean;
  /** Placeholder value for an existing password, which can't be shown. */
  defaultPassword?: string;
  /** Shows the password's eye icon even without focus. */
  alwaysOnIcon?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Rendered at the right end. */
  icon?: ReactNode;
  /** Accessible name of the icon's button. */
  iconLabel?: string;
}

/** In browsers a press on the icon would blur the input, which closes a phone's keyboard. */
export const KEEPS_FOCUS = { onMouseDown: (event: React.MouseEvent) => event.preventDefault() };

/** The text field of every form. */
export function RegInput({ ref, placeholder, disabled, contentContainerStyle, ...props }: RegInputProps) {
  const { label = placeholder, value, error, required } = props;
  const { accentColor } = useAppearance();
  useEasedLayout(error);

  // A personal URL always contains the service's prefix, which doesn't count as input.
  const isEmpty = !value || value === `${getSmallUrl()}/`;
  const missing = required && isEmpty ? { labelColor: accentColor, borderColor: accentColor } : undefined;
  const field = { ...missing, ...props, label };
  return (
    <View style={contentContainerStyle}>
      {disabled ? <FieldButton {...field} /> : <TextField {...field} ref={ref} />}
    </View>
  );
}

function TextField({
  ref,
  value,
  onChangeText,
  onPress,
  onFocus,
  onBlur,
  type,
  defaultPassword,
  alwaysOnIcon = false,
  icon,
  iconLabel,
  style,
  ...rest
}: Omit<RegInputProps, 'placeholder' | 'disabled' | 'contentContainerStyle'>) {
  const [styles, , colors] = useStyles(createStyles);
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => input.current!);
  const errorId = useId();

  const isPassword = type === 'password';
  const [isTextVisible, setIsTextVisible] = useState(!isPassword);
  const [isFocused, setIsFocused] = useState(false);
  const [isIconFocused, setIsIconFocused] = useState(false);

  // Keyboards add a space after a suggested address, and copied ones often contain some.
  const change = (text: string) => onChangeText?.(rest.keyboardType === 'email-address' ? text.trim() : text);

  const toggleText = () => {
    if (defaultPassword && !isTextVisible && value === defaultPassword) {
      input.current?.focus();
      onChangeText?.('');
    }
    if (defaultPassword && isTextVisible && !value?.trim()) onChangeText?.(defaultPassword);
    setIsTextVisible(!isTextVisible);
  };

  const { eye, eyeLabel } = isTextVisible
    ? ({ eye: 'eye', eyeLabel: translate('controls').hidePassword } as const)
    : ({ eye: 'eye-off', eyeLabel: translate('controls').showPassword } as const);
  // The eye is made transparent, not unmounted, so that the Tab key can still reach it.
  const isIconVisible = !isPassword || alwaysOnIcon || isFocused || isIconFocused;

  const { label, required, error, errorColor } = rest;
  const description = {
    'aria-label': label,
    'aria-required': required,
    'aria-invalid': Boolean(error) && !errorColor,
    'aria-describedby': error ? errorId : undefined,
  };

  return (
    <FieldFrame {...rest} isFocused={isFocused} isFilled={Boolean(value)} errorId={errorId}>
      <View style={styles.row}>
        <TextInput
          ref={input}
          value={value}
          onChangeText={change}
          secureTextEntry={!isTextVisible}
          selectionColor={colors.accentColor}
          {...description}
          {...rest}
          onFocus={(event: FocusEvent) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event: BlurEvent) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[styles.text, style]}
        />
        {(isPassword || icon) && (
          <PressableOpacity
            aria-label={icon ? iconLabel : eyeLabel}
            hitSlop={8}
            {...KEEPS_FOCUS}
            onPress={onPress ?? (() => keepCaret(input.current, toggleText))}
            onFocus={() => setIsIconFocused(true)}
            onBlur={() => setIsIconFocused(false)}
            style={!isIconVisible && styles.unseen}
          >
            {icon ?? <Icon name={eye} size={vs(30)} color={colors.icon} />}
          </PressableOpacity>
        )}
      </View>
    </FieldFrame>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    text: { ...createFieldTextStyle(colors), flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
    unseen: { opacity: 0, pointerEvents: 'none' },
  });
