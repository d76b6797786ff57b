import type { StyleProp, ViewStyle } from 'react-native';

import { SwitchRow } from '@/components/controls/switcher/on-off-switcher';
import { Switcher } from '@/components/controls/switcher/switcher';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';

import { Veil } from './veil';

interface LockedSwitchProps {
  title: string;
  value: boolean;
  onChange: () => void;
  /** Veils the row, which then takes no touches. */
  disabled?: boolean;
  /** The display asks for its code before changes of its content, too. */
  content?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A setting of a display that is on or off. A locked display asks for its code first. */
export const LockedSwitch = ({
  title,
  value,
  onChange,
  disabled = false,
  content,
  containerStyles,
}: LockedSwitchProps) => (
  <SwitchRow title={title} containerStyles={containerStyles}>
    <RemoteLockTouchable
      setting
      content={content}
      role="switch"
      aria-label={title}
      aria-checked={value}
      disabled={disabled}
      onPress={onChange}
    >
      <Switcher isButton={false} value={value} />
    </RemoteLockTouchable>
    <Veil isShown={disabled} />
  </SwitchRow>
);
