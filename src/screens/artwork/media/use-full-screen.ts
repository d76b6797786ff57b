import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';

import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { setDefaultDeviceOrientation, unlockOrientation } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMiniFullscreen } from '@/store/video-player';

/** Nearer to the edge than usual: beside it, swipes lead from work to work. */
const WAY_BACK_WIDTH = 16;

/**
 * Whether the work fills the whole screen. However that ends, the phone turns upright and its bars come back, so
 * only the screen itself looks after them, not the works that people step through.
 */
export function useFullScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const isFullScreen = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen) && isFocused;

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      dispatch(setMiniFullscreen(false));
    };
  }, [isFocused, dispatch]);

  useCloseOnWayBack(isFullScreen, () => dispatch(setMiniFullscreen(false)));

  useEffect(() => {
    if (!isFullScreen) return;
    unlockOrientation();
    turnOnFullLayout();
    return () => {
      turnOffFullLayout();
      setDefaultDeviceOrientation();
    };
  }, [isFullScreen, dispatch]);

  useEffect(() => {
    navigation.setOptions({
      gestureResponseDistance: WAY_BACK_WIDTH,
      // The swipe down closes the full screen, not the page below it.
      gestureEnabled: isFullScreen ? false : undefined,
    });
  }, [navigation, isFullScreen]);

  return isFullScreen;
}
