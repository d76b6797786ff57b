import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAnimationInColapsedPosition, setCollapsed, setFullscreen } from '@/store/video-player';

const SETTLE = { duration: 300 };
/** Points per second. Faster drags open or close the sheet whatever its position. */
const FLING = 500;

/**
 * Animates the sheet between 0 (collapsed) and 1 (open), on drags and on changes of `collapsed` in the store.
 * `travel` is the distance in points.
 */
export function useSheet(position: SharedValue<number>, travel: number, canDrag: boolean) {
  const dispatch = useAppDispatch();
  const isCollapsed = useAppSelector(({ videoPlayer }) => videoPlayer.collapsed);
  const [isOpened, setIsOpened] = useState(false);

  const settle = (place: number) => {
    const isOpen = place === 1;
    setIsOpened(isOpen);
    dispatch(setCollapsed(!isOpen));
    dispatch(setAnimationInColapsedPosition(!isOpen));
    if (!isOpen) dispatch(setFullscreen(false));
  };
  const moveTo = (place: 0 | 1) => {
    'worklet';
    position.set(
      withTiming(place, SETTLE, (isFinished) => {
        if (isFinished) scheduleOnRN(settle, place);
      }),
    );
  };

  useEffect(() => {
    const place = isCollapsed ? 0 : 1;
    if (position.get() !== place) moveTo(place);
    // Already there: no animation, whose late callback could undo a newer change.
    else if (isCollapsed) dispatch(setAnimationInColapsedPosition(true));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a new wish moves the sheet
  }, [isCollapsed]);

  const start = useSharedValue(0);
  const drag = Gesture.Pan()
    .enabled(canDrag)
    .activeOffsetY([-10, 10])
    .failOffsetX([-10, 10])
    .onStart(() => start.set(position.get()))
    .onUpdate(({ translationY }) => {
      position.set(Math.min(Math.max(start.get() - translationY / travel, 0), 1));
    })
    .onEnd(({ velocityY }) => {
      const isFling = Math.abs(velocityY) > FLING;
      moveTo((isFling ? velocityY < 0 : position.get() > 0.5) ? 1 : 0);
    });

  return { isOpened, drag };
}
