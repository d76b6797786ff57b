import { useEffect } from 'react';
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

/** As dim as while it is pressed: the press counts, once the settings are there. */
const WAITING = { opacity: 0.4 };

const AnimatedPressable = Animated.createAnimatedComponent(PressableOpacity);

/** Without `content` and `setting` it never asks. */
interface RemoteLockTouchableProps extends Omit<PressableOpacityProps, 'onPress'>, DisplayChange {
  onPress?: () => void;
  /** The display that the person controls, unless told otherwise. */
  deviceData?: DisplayDevice;
  /** Reads the lock of such a display before it is pressed, unless told otherwise. */
  readsAhead?: boolean;
  /** For callers that animate the style. */
  animated?: boolean;
  /**
   * A press waits for the settings or for the code. Whatever closes or folds by itself must not do so then: the press
   * would be lost with this control.
   */
  onHold?: (isHeld: boolean) => void;
  /** Covers its children, and the area that they stand in, while the display is locked; it is no touchable then. */
  isOverlay?: boolean;
}

/** What every control of a display is built on: a locked display asks for its code before the press counts. */
export function RemoteLockTouchable({
  deviceData,
  readsAhead = true,
  isOverlay = false,
  ...rest
}: RemoteLockTouchableProps) {
  const current = useAppSelector(({ remote }) => remote.current);
  const display = deviceData ?? current;
  if (isOverlay)
    return rest.content ? <LockOverlay display={display}>{rest.children}</LockOverlay> : rest.children;
  return <LockTouchable {...rest} display={display} readsAhead={readsAhead && Boolean(deviceData)} />;
}

interface LockTouchableProps extends Omit<
  RemoteLockTouchableProps,
  'deviceData' | 'readsAhead' | 'isOverlay'
> {
  display: CurrentDisplay;
  readsAhead: boolean;
}

function LockTouchable({
  onPress = () => {},
  content,
  setting,
  animated = false,
  onHold,
  display,
  readsAhead,
  style,
  ...rest
}: LockTouchableProps) {
  const { press, isWaiting, isAsking, lockModal } = useDisplayLock({
    display,
    changes: { content, setting },
    readsAhead,
    run: onPress,
  });
  const isHeld = isWaiting || isAsking;
  useEffect(() => {
    if (!isHeld || !onHold) return;
    onHold(true);
    return () => onHold(false);
  }, [isHeld, onHold]);

  const Touchable = animated ? AnimatedPressable : PressableOpacity;
  return (
    <>
      <Touchable {...rest} aria-busy={isWaiting} onPress={press} style={[style, isWaiting && WAITING]} />
      {lockModal}
    </>
  );
}
