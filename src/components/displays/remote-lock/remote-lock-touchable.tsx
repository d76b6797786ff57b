import { useEffect, useRef } from 'react';
import Animated from 'react-native-reanimated';

import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@/components/basics/pressable-opacity/pressable-opacity';
import type { DisplayDevice } from '@/models/display';
import type { DisplayChange } from '@/models/display-lock';
import { useAppSelector } from '@/store/hooks';
import type { CurrentDisplay } from '@/store/remote';

import { LockOverlay } from './lock-overlay';
import { useDisplayLock } from './use-display-lock';

/** Same opacity as while pressed: the press takes effect once the settings have loaded. */
const WAITING = { opacity: 0.4 };

const AnimatedPressable = Animated.createAnimatedComponent(PressableOpacity);

/** Without `content` or `setting` it never asks for a code. */
interface RemoteLockTouchableProps<State> extends Omit<PressableOpacityProps, 'onPress'>, DisplayChange {
  /** What a toggle shows. `onPress` gets it as it was when pressed: it may change before the settings or the code come. */
  state?: State;
  onPress?: (state: State) => void;
  /** Defaults to the display that the person controls. */
  deviceData?: DisplayDevice;
  /** Loads the lock of `deviceData` on mount instead of on the first press. */
  readsAhead?: boolean;
  /** Accepts animated styles. */
  animated?: boolean;
  /**
   * Called when a press starts or stops waiting for the settings or the code. Parents that close by themselves must
   * stay open meanwhile: unmounting this control would cancel the press.
   */
  onHold?: (isHeld: boolean) => void;
  /** Renders a cover over the children while the display is locked, instead of a button. */
  isOverlay?: boolean;
}

/** Base of all controls of a display: on a locked display a press asks for the code first. */
export function RemoteLockTouchable<State>({
  deviceData,
  readsAhead = true,
  isOverlay = false,
  ...rest
}: RemoteLockTouchableProps<State>) {
  const current = useAppSelector(({ remote }) => remote.current);
  const display = deviceData ?? current;
  if (isOverlay)
    return rest.content ? <LockOverlay display={display}>{rest.children}</LockOverlay> : rest.children;
  return <LockTouchable {...rest} display={display} readsAhead={readsAhead && Boolean(deviceData)} />;
}

interface LockTouchableProps<State> extends Omit<
  RemoteLockTouchableProps<State>,
  'deviceData' | 'readsAhead' | 'isOverlay'
> {
  display: CurrentDisplay;
  readsAhead: boolean;
}

function LockTouchable<State>({
  state,
  onPress = () => {},
  content,
  setting,
  animated = false,
  onHold,
  display,
  readsAhead,
  style,
  ...rest
}: LockTouchableProps<State>) {
  const pressedState = useRef(state);
  const { press, isWaiting, isAsking, lockModal } = useDisplayLock({
    display,
    changes: { content, setting },
    readsAhead,
    run: () => onPress(pressedState.current as State),
  });
  const isHeld = isWaiting || isAsking;
  useEffect(() => {
    if (!isHeld || !onHold) return;
    onHold(true);
    return () => onHold(false);
  }, [isHeld, onHold]);

  const pressNow = () => {
    if (!isWaiting) pressedState.current = state;
    press();
  };
  const Touchable = animated ? AnimatedPressable : PressableOpacity;
  return (
    <>
      <Touchable {...rest} aria-busy={isWaiting} onPress={pressNow} style={[style, isWaiting && WAITING]} />
      {lockModal}
    </>
  );
}
