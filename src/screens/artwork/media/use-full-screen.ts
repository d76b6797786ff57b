import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';

import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { rotateWithDevice } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMiniFullscreen } from '@/store/video-player';

/**
 * Whether the work is in full screen. Called by the screen only, not by the works in it, so that the
 * orientation and the system bars are restored however full screen ends. `wayBackWidth` is the part of the
 * screen's edge from which a swipe leads back, if not the default.
 */
export function useFullScreen(wayBackWidth?: number) {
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
    const stopRotating = rotateWithDevice();
    turnOnFullLayout();
    return () => {
      turnOffFullLayout();
      stopRotating();
    };
  }, [isFullScreen, dispatch]);

  useEffect(() => {
    navigation.setOptions({
      gestureResponseDistance: wayBackWidth,
      // Swiping down closes full screen, not the page.
      gestureEnabled: isFullScreen ? false : undefined,
    });
  }, [navigation, isFullScreen, wayBackWidth]);

  return isFullScreen;
}
