import NativeSlider from '@react-native-community/slider';
import { Platform } from 'react-native';
import { createNativeWrapper } from 'react-native-gesture-handler';

import type { SliderProps } from './index';

export type { SliderProps };

const ClaimingSlider = createNativeWrapper(NativeSlider, {
  shouldActivateOnStart: true,
  disallowInterruption: true,
  shouldCancelWhenOutside: false,
});

/** Without it, Android's slider takes touches on a strip that is as low as its knob. */
const ROOM = Platform.OS === 'android' && ({ height: 40, flexDirection: 'row' } as const);

export function Slider({
  minimum = 0,
  maximum = 1,
  color,
  restColor,
  label,
  valueText,
  disabled,
  claimsTouch,
  style,
  onGrab,
  onMove,
  onRelease,
  ...slider
}: SliderProps) {
  const Native = claimsTouch ? ClaimingSlider : NativeSlider;
  return (
    <Native
      {...slider}
      {...(claimsTouch && { enabled: !disabled })}
      disabled={disabled}
      tapToSeek={!disabled}
      style={[ROOM, style]}
      minimumValue={minimum}
      // A film that hasn't loaded has the length 0; the native slider needs a range.
      maximumValue={Math.max(maximum, minimum + 0.001)}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      maximumTrackTintColor={restColor}
      accessibilityLabel={label}
      accessibilityValue={valueText ? { text: valueText } : undefined}
      onSlidingStart={onGrab}
      onValueChange={onMove}
      onSlidingComplete={onRelease}
    />
  );
}
