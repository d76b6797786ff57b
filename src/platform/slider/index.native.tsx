import NativeSlider from '@react-native-community/slider';
import { type AccessibilityActionEvent, Platform, View } from 'react-native';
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

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
/** Screen readers move it by this part of its range. */
const SWIPE = 1 / 20;

export function Slider({
  value,
  minimum = 0,
  maximum = 1,
  step = 0,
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
}: SliderProps) {
  const Native = claimsTouch ? ClaimingSlider : NativeSlider;

  const swipe = ({ nativeEvent }: AccessibilityActionEvent) => {
    const length = Math.max((maximum - minimum) * SWIPE, step);
    const target = value + (nativeEvent.actionName === 'increment' ? length : -length);
    const stepped = step ? minimum + Math.round((target - minimum) / step) * step : target;
    const next = Math.min(Math.max(stepped, minimum), maximum);
    onGrab?.();
    onMove(next);
    onRelease?.(next);
  };

  return (
    // Moved by a screen reader, the native slider never reports a release; on iOS it has no name, either.
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-disabled={disabled}
      accessibilityValue={
        valueText ? { text: valueText } : { min: minimum, max: maximum, now: Math.round(value) }
      }
      accessibilityActions={ACTIONS}
      onAccessibilityAction={disabled ? undefined : swipe}
      style={style}
    >
      <Native
        {...(claimsTouch && { enabled: !disabled })}
        value={value}
        step={step}
        disabled={disabled}
        tapToSeek={!disabled}
        style={ROOM}
        minimumValue={minimum}
        // A film that hasn't loaded has the length 0; the native slider needs a range.
        maximumValue={Math.max(maximum, minimum + 0.001)}
        thumbTintColor={color}
        minimumTrackTintColor={color}
        maximumTrackTintColor={restColor}
        importantForAccessibility="no-hide-descendants"
        onSlidingStart={onGrab}
        onValueChange={onMove}
        onSlidingComplete={onRelease}
      />
    </View>
  );
}
