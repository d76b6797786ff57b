import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';

import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { rotateWithDevice } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMiniFullscreen } from '@/store/video-player';

/** Narrower than the default, as swipes beside it change the work. */
const WAY_BACK_WIDTH = 16;

/**
 * Whether the work is in full screen. Called by the screen only, not by the works in it, so that the
 * orientation and the system bars are restored however full screen ends.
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
    const stopRotating = rotateWithDevice();
    turnOnFullLayout();
    return () => {
      turnOffFullLayout();
      stopRotating();
    };
  }, [isFullScreen, dispatch]);

  useEffect(() => {
    navigation.setOptions({
      gestureResponseDistance: WAY_BACK_WIDTH,
      // Swiping down closes full screen, not the page.
      gestureEnabled: isFullScreen ? false : undefined,
    });
  }, [navigation, isFullScreen]);

  return isFullScreen;
}
