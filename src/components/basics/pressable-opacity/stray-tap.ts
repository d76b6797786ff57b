import type { GestureResponderEvent } from 'react-native';

/** Longest time between the two taps of a double tap. */
export const DOUBLE_TAP_MS = 400;
/** How far apart they can be, in points: quick taps on two neighbouring rows, which can be 42 high, must both count. */
const DOUBLE_TAP_REACH = 20;

interface Tap {
  control: object;
  name?: string;
  x: number;
  y: number;
  at: number;
  /** By the app's own clock; events have others. */
  seenAt: number;
}

/** What phones and browsers tell of a press. Keyboards and screen readers have no place, or count no clicks. */
interface Press {
  pageX?: number;
  pageY?: number;
  timestamp?: number;
  timeStamp?: number;
  detail?: number;
}

let last: Tap | undefined;

/** For a control to keep from its mount on. */
export const getLastTap = () => last;

/** For what comes under the finger late, such as after an answer: as if the last tap had only just been. */
export function renewLastTap() {
  const now = performance.now();
  if (last) last = { ...last, at: last.at + now - last.seenAt, seenAt: now };
}

/**
 * Whether this is the second tap of a double tap whose first one pressed another control: this one has come under the
 * finger since, and nobody means it. A control that the first press has mounted anew, under the same name, is the same.
 */
export function isStrayTap(
  event: GestureResponderEvent | undefined,
  control: object,
  name?: string,
  tapBeforeMount?: Tap,
): boolean {
  const { pageX: x, pageY: y, timestamp, timeStamp, detail } = (event?.nativeEvent ?? {}) as Press;
  const at = timestamp ?? timeStamp;
  if (x === undefined || y === undefined || at === undefined || detail === 0) return false;
  if (last && at - last.at < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP_REACH) {
    const isAgain = name !== undefined && name === last.name && tapBeforeMount === last;
    if (control !== last.control && !isAgain) return true;
  }
  last = { control, name, x, y, at, seenAt: performance.now() };
  return false;
}
