import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useDidUpdate } from '@/hooks/use-did-update';
import { clearLockScreen } from '@/platform/lock-screen';
import { store } from '@/store/store';
import { setPaused } from '@/store/video-player';

import { playReport } from './play-report';

/** Out of sight the player goes on only where the work still shows: on a TV or in a small window of its own. */
export function useBackgroundRule(isSeenElsewhere: boolean) {
  const isSeen = useRef(isSeenElsewhere);
  useEffect(() => {
    isSeen.current = isSeenElsewhere;
  }, [isSeenElsewhere]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (!playReport.isRunning()) return;
      if (state === 'active') playReport.forgetStored();
      if (state !== 'background') return;
      if (!isSeen.current) {
        clearLockScreen();
        store.dispatch(setPaused(true));
      }
      // The app may be closed from here on without a word.
      playReport.keepStored(isSeen.current);
    });
    return () => subscription.remove();
  }, []);

  useDidUpdate(() => {
    const { isAppInBackground, paused } = store.getState().videoPlayer;
    if (isAppInBackground && !isSeenElsewhere && !paused) store.dispatch(setPaused(true));
  }, [isSeenElsewhere]);
}
