import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useDidUpdate } from '@/hooks/use-did-update';
import { clearLockScreen } from '@/platform/lock-screen';
import { store } from '@/store/store';
import { setPaused } from '@/store/video-player';

import { playReport } from './play-report';

/** In the background the player pauses, unless the work still shows on a TV or in picture-in-picture. */
export function useBackgroundRule(isSeenElsewhere: boolean) {
  const isSeen = useRef(isSeenElsewhere);
  useEffect(() => {
    isSeen.current = isSeenElsewhere;
  }, [isSeenElsewhere]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const isReported = playReport.isRunning();
      // A film that still loads isn't reported yet, but would start unseen.
      const isOn = isReported || !store.getState().videoPlayer.paused;
      if (state === 'background' && isOn && !isSeen.current) {
        clearLockScreen();
        store.dispatch(setPaused(true));
      }
      if (!isReported) return;
      if (state === 'active') playReport.forgetStored();
      if (state !== 'background') return;
      // Saves a stop event in case the system ends the app in the background; repeatedly while the work plays on.
      playReport.keepStored(isSeen.current);
    });
    return () => subscription.remove();
  }, []);

  useDidUpdate(() => {
    const { isAppInBackground, paused } = store.getState().videoPlayer;
    if (isAppInBackground && !isSeenElsewhere && !paused) store.dispatch(setPaused(true));
  }, [isSeenElsewhere]);
}
