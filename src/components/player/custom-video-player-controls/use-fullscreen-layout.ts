import { useEffect } from 'react';
import { AppState } from 'react-native';

import { setDefaultDeviceOrientation, unlockOrientation } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFullscreen, setGesturesEnabled } from '@/store/video-player';

/** While the work fills the screen, the phone's bars are away, it turns freely, and the sheet stays where it is. */
export function useFullscreenLayout() {
  const dispatch = useAppDispatch();
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);

  useEffect(() => {
    dispatch(setFullscreen(false));
  }, [dispatch]);

  useEffect(() => {
    if (!isFullscreen) return;
    dispatch(setGesturesEnabled(false));
    unlockOrientation();
    turnOnFullLayout();
    // Android brings its bars back while the app is away.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') turnOnFullLayout();
    });
    return () => {
      subscription.remove();
      turnOffFullLayout();
      dispatch(setGesturesEnabled(true));
      // An art tour turns with the phone as well.
      if (NavigationService.getCurrentRoute()?.routeName !== 'ArtTour') setDefaultDeviceOrientation();
    };
  }, [isFullscreen, dispatch]);
}
