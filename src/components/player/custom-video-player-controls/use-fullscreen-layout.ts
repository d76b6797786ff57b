import { useEffect } from 'react';
import { AppState } from 'react-native';

import { rotateWithDevice } from '@/platform/orientation';
import { turnOffFullLayout, turnOnFullLayout } from '@/platform/system-bars';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFullscreen, setGesturesEnabled } from '@/store/video-player';

/** In full screen: hides the system bars, unlocks the orientation and disables dragging the sheet. */
export function useFullscreenLayout() {
  const dispatch = useAppDispatch();
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);

  useEffect(() => {
    dispatch(setFullscreen(false));
  }, [dispatch]);

  useEffect(() => {
    if (!isFullscreen) return;
    dispatch(setGesturesEnabled(false));
    const stopRotating = rotateWithDevice();
    turnOnFullLayout();
    // Android shows its bars again after the app was in the background.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') turnOnFullLayout();
    });
    return () => {
      subscription.remove();
      turnOffFullLayout();
      dispatch(setGesturesEnabled(true));
      // The art tour keeps the orientation unlocked.
      if (NavigationService.getCurrentRoute()?.routeName !== 'ArtTour') stopRotating();
    };
  }, [isFullscreen, dispatch]);
}
