import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { setDefaultDeviceOrientation, unlockOrientation } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMiniFullscreen } from '@/store/video-player';

/**
 * Whether the work fills the whole screen. However that ends, the phone turns upright and its bars come back, so
 * only the screen itself looks after them, not the works that people step through.
 */
export function useFullScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isFullScreen = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen) && isFocused;

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      dispatch(setMiniFullscreen(false));
    };
  }, [isFocused, dispatch]);

  useEffect(() => {
    if (!isFullScreen) return;
    unlockOrientation();
    turnOnFullLayout();
    const wayBack = BackHandler.addEventListener('hardwareBackPress', () => {
      dispatch(setMiniFullscreen(false));
      return true;
    });
    return () => {
      wayBack.remove();
      turnOffFullLayout();
      setDefaultDeviceOrientation();
    };
  }, [isFullScreen, dispatch]);

  return isFullScreen;
}
