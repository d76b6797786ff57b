import NativeSlider from '@react-native-community/slider';

import type { SliderProps } from './index';

export type { SliderProps };

export function Slider({
  minimum = 0,
  maximum = 1,
  color,
  restColor,
  label,
  valueText,
  onGrab,
  onMove,
  onRelease,
  ...slider
}: SliderProps) {
  return (
    <NativeSlider
      {...slider}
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
