import { StyleSheet } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { BASE_COLORS } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

const DOUBLE_PRESS_MS = 200;

interface MediaControlProps {
  name: IconName;
  label: string;
  size: number;
  color?: string;
  isDisabled?: boolean;
  /** For a button that can be on. */
  isOn?: boolean;
  /** For toggles: the second press of a double press would undo the first. */
  isOnceOnly?: boolean;
  onPress: () => void;
}

/** A button over a picture or a film. */
export function MediaControl({
  name,
  label,
  size,
  color = BASE_COLORS.whiteText,
  isDisabled = false,
  isOn,
  isOnceOnly = false,
  onPress,
}: MediaControlProps) {
  return (
    <PressableOpacity
      aria-label={label}
      aria-pressed={isOn}
      hitSlop={10}
      disabled={isDisabled}
      withDebounce={isOnceOnly}
      debounceDeley={DOUBLE_PRESS_MS}
      onPress={onPress}
      style={isDisabled && styles.disabled}
    >
      <Icon name={name} size={size} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
