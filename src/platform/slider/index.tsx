/** A slider for touch, mouse and arrow keys. */
import { createElement, type CSSProperties } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface SliderProps {
  value: number;
  /** Defaults to 0, and `maximum` to 1. */
  minimum?: number;
  maximum?: number;
  /** Without it, any value is possible. */
  step?: number;
  disabled?: boolean;
  /** `color` is for the knob and the line up to it, `restColor` for the rest of the line. */
  color: string;
  restColor: string;
  label: string;
  /** Read by screen readers in place of the number. */
  valueText?: string;
  /** On phones, a drag that begins on the slider never turns or scrolls the page below. */
  claimsTouch?: boolean;
  style?: StyleProp<ViewStyle>;
  onGrab?: () => void;
  onMove: (value: number) => void;
  onRelease?: (value: number) => void;
}

const KNOB = 14;
const LINE = 3;

const STYLES = `
.slider { appearance: none; height: 40px; margin: 0; background: none; cursor: pointer; touch-action: none; }
.slider:focus-visible { outline: 2px solid var(--knob); border-radius: 8px; }
.slider::-webkit-slider-runnable-track { height: ${LINE}px; border-radius: 2px; background: var(--line); }
.slider::-moz-range-track { height: ${LINE}px; border-radius: 2px; background: var(--line); }
.slider::-webkit-slider-thumb { appearance: none; width: ${KNOB}px; height: ${KNOB}px;
  margin-top: ${(LINE - KNOB) / 2}px; border-radius: 50%; background: var(--knob); }
.slider::-moz-range-thumb { width: ${KNOB}px; height: ${KNOB}px; border: 0; border-radius: 50%;
  background: var(--knob); }
`;

const MOVING_KEYS = /^(Arrow|Page|Home|End)/;

/** Gestures around the slider would follow the same pointer: seeking in full screen would turn to the next work. */
const keepPointer = (input: HTMLInputElement | null) =>
  input?.addEventListener('pointerdown', (event) => event.stopPropagation());

export function Slider({
  value,
  minimum = 0,
  maximum = 1,
  step,
  disabled,
  color,
  restColor,
  label,
  valueText,
  style,
  onGrab,
  onMove,
  onRelease,
}: SliderProps) {
  const percent = maximum > minimum ? ((value - minimum) / (maximum - minimum)) * 100 : 0;
  const release = ({ currentTarget }: { currentTarget: HTMLInputElement }) =>
    onRelease?.(currentTarget.valueAsNumber);
  const colors = {
    '--knob': color,
    '--line': `linear-gradient(to right, ${color} ${percent}%, ${restColor} ${percent}%)`,
  } as CSSProperties;

  return (
    <>
      <style>{STYLES}</style>
      {createElement('input', {
        type: 'range',
        ref: keepPointer,
        className: 'slider',
        min: minimum,
        max: maximum,
        step: step ?? 'any',
        value,
        disabled,
        'aria-label': label,
        'aria-valuetext': valueText,
        style: { ...(StyleSheet.flatten(style) as CSSProperties), ...colors },
        // React hears what bubbles at the root only, where this event no longer arrives. The right button's menu takes
        // its release: the slider would stay grabbed.
        onPointerDownCapture: ({ button }: React.PointerEvent) => button === 0 && onGrab?.(),
        onPointerUp: release,
        onPointerCancel: release,
        onKeyDown: ({ key }: React.KeyboardEvent) => MOVING_KEYS.test(key) && onGrab?.(),
        onKeyUp: (event: React.KeyboardEvent<HTMLInputElement>) =>
          MOVING_KEYS.test(event.key) && release(event),
        onChange: ({ currentTarget }: React.ChangeEvent<HTMLInputElement>) =>
          onMove(currentTarget.valueAsNumber),
      })}
    </>
  );
}
