import { useEffect } from 'react';

import { toMediaAddress } from '@/environment/media-address';
import type { Artwork } from '@/models/artwork';
import { clearLockScreen, showOnLockScreen, updateLockScreen } from '@/platform/lock-screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSwitchingEnabled } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { setSoundTread } from '@/store/video-player';

import { pause, play, step } from './player-commands';
import type { Playback } from './use-playback';

/** Shows what plays on the lock screen, with its controls. For a picture these are only previous and next. */
export function useLockScreen(artwork: Artwork, { isFilm, isCovered, duration, mediaKey, seek }: Playback) {
  const dispatch = useAppDispatch();
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const canSwitch = useAppSelector(selectSwitchingEnabled);

  useEffect(() => {
    if (isPaused) {
      // The preview on a work's page may own the lock screen now.
      if (store.getState().videoPlayer.soundTread === 'main') updateLockScreen({ paused: true });
      return;
    }
    dispatch(setSoundTread('main'));
    showOnLockScreen(
      {
        title: artwork.title,
        artist: artwork.artist.display_name,
        picture: isCovered ? '' : artwork.thumbnail_path && toMediaAddress(artwork.thumbnail_path),
        ...(isFilm && { duration }),
      },
      {
        ...(isFilm && { play, pause, seek: seek.to }),
        ...(canSwitch && {
          next: () => step('next', { isFromLockScreen: true }),
          previous: () => step('previous', { isFromLockScreen: true }),
        }),
      },
    );
    updateLockScreen({ paused: false });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the key stands for the artwork
  }, [isPaused, mediaKey, isFilm, isCovered, duration, canSwitch, dispatch]);

  useEffect(
    () => () => {
      if (store.getState().videoPlayer.soundTread !== 'main') return;
      dispatch(setSoundTread('mini'));
      clearLockScreen();
    },
    [dispatch],
  );
}
