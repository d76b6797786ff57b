import type { StyleProp, ViewStyle } from 'react-native';

import { SwitchRow } from '@/components/controls/switcher/on-off-switcher';
import { Switcher } from '@/components/controls/switcher/switcher';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';

import { Veil } from './veil';

interface LockedSwitchProps {
  title: string;
  value: boolean;
  /** Gets what the switch didn't show when it was pressed. */
  onChange: (isOn: boolean) => void;
  /** Greys the row out and ignores touches. */
  disabled?: boolean;
  /** It changes the display's content, too, so a content lock also asks for the code. */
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
      state={value}
      onPress={(wasOn) => onChange(!wasOn)}
    >
      <Switcher isButton={false} value={value} />
    </RemoteLockTouchable>
    <Veil isShown={disabled} />
  </SwitchRow>
);
