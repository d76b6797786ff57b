/*
 * Holds the state of one preview and turns page changes, player events and presses into updates of
 * the store, the log and the lock screen. `isShown` says whether the video is mounted, while
 * pausing is a flag in the store. The caller passes the video's load, progress, loop, seek and
 * error events to the returned functions.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';

import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useFailure } from '@/hooks/retries';
import { useDidUpdate } from '@/hooks/use-did-update';
import { getCloudflareURL, toMediaAddress } from '@/environment/media-address';
import { PLAYER_ACTIONS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { clearLockScreen, showOnLockScreen, updateLockScreen } from '@/platform/lock-screen';
import type { LoadedVideo, VideoHandle } from '@/platform/video';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import {
  addArtworkToPlaylist,
  setCollapsed,
  setCurrentVideo,
  setMiniPaused,
  setPaused,
  setSoundTread,
} from '@/store/video-player';
import { getPreviewFile } from '@/view-models/artwork-media';

import type { PreviewLog } from './use-preview-log';

/** In milliseconds: the player's sheet can't open before it has its first work. */
const SHEET_DELAY = 250;

const START = { position: 0, duration: 0, aspectRatio: 1 };

/**
 * `takeLockScreen` sets this mark and the cleanup below gives it back, so a preview leaves the
 * lock screen alone while the mark is the in-app player's.
 */
const isMine = () => store.getState().videoPlayer.soundTread === 'mini';

/** Only one of the two players plays at a time. */
function takeOver() {
  store.dispatch(setMiniPaused(false));
  store.dispatch(setPaused(true));
}

/** While AirPlay is connected, the in-app player plays the work. */
function playOnTelevision(artwork: Artwork) {
  store.dispatch(addArtworkToPlaylist(artwork));
  store.dispatch(setCurrentVideo({ awID: artwork.id }));
  store.dispatch(setPaused(false));
  setTimeout(() => store.dispatch(setCollapsed(false)), SHEET_DELAY);
}

/** Plays the film of a work while its page is current. Starts automatically, unless the in-app player is playing. */
export function usePreview(
  artwork: Artwork,
  isActive: boolean,
  film: RefObject<VideoHandle | null>,
  log: PreviewLog,
) {
  const dispatch = useAppDispatch();
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerPaused);
  const isPlayerPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const isOnTelevision = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  // False at first even on an active page, so that the first render already counts as a change and
  // can start the film.
  const [wasActive, setWasActive] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [isSecondHost, setIsSecondHost] = useState(false);
  const [time, setTime] = useState(START);
  const isFocused = useIsFocused();
  const [hasFailed, markFailed] = useFailure(artwork.id);
  const [isToReturn, setIsToReturn] = useState(false);
  const isSeeking = useRef(false);
  const isCovered = useIsSensitive(artwork.restricted);

  const canReturn = isToReturn && !hasFailed && isFocused;
  // Setting state while rendering makes React render again at once, before a stale film or time is
  // shown. Both conditions are false in that second pass, so it doesn't loop.
  if (wasActive !== isActive || canReturn) {
    setWasActive(isActive);
    setIsToReturn(false);
    setIsShown(isActive && isPlayerPaused && !isOnTelevision);
    setTime(START);
  } else if (isShown && isOnTelevision) {
    setIsShown(false);
  }

  useEffect(() => {
    if (isShown) takeOver();
  }, [isShown]);
  // The reverse of `takeOver`: the preview pauses when the in-app player starts, but doesn't
  // resume when that one pauses.
  useDidUpdate(() => {
    if (!isPlayerPaused) dispatch(setMiniPaused(true));
  }, [isPlayerPaused]);

  const file = getPreviewFile(artwork);
  const showPosition = (position: number) => setTime((known) => ({ ...known, position }));

  // The flag stays set until the video reports the seek's end. When seeking from 10 to 40, a late
  // progress report of 10 is thus ignored and can't pull the slider back.
  const seek = (position: number) => {
    showPosition(position);
    log.seek(position);
    log.logAction(PLAYER_ACTIONS.SEEK);
    isSeeking.current = true;
    film.current?.seek(position);
    updateLockScreen({ elapsed: position });
  };
  // Calls `takeOver` itself because the effect runs only when `isShown` changes. Played from the
  // lock screen after a pause, the film is already shown, and this call is what clears the pause.
  const play = () => {
    setIsToReturn(false);
    setIsShown(true);
    takeOver();
  };
  const takeLockScreen = () => {
    // A covered film doesn't play, and its picture must not be seen.
    if (isCovered) return;
    dispatch(setSoundTread('mini'));
    showOnLockScreen(
      {
        title: artwork.title,
        artist: artwork.artist.display_name,
        picture: artwork.thumbnail_path && toMediaAddress(artwork.thumbnail_path),
        duration: log.counters().duration,
      },
      { play, pause: () => dispatch(setMiniPaused(true)), seek },
    );
    updateLockScreen({ paused: false });
  };

  useDidUpdate(() => {
    if (!isShown) return;
    if (!isPaused) takeLockScreen();
    else if (isMine()) updateLockScreen({ paused: true });
  }, [isPaused]);
  // Runs when the film is hidden or its page unmounts.
  useEffect(() => {
    if (!isShown) return;
    return () => {
      if (!isMine()) return;
      store.dispatch(setSoundTread('main'));
      clearLockScreen();
    };
  }, [isShown]);

  return {
    ...time,
    isShown,
    isPaused,
    isPlaying: isShown && !isPaused,
    /** The slider is held, or the film hasn't finished seeking yet. */
    isSeeking,
    address: (isSecondHost && getCloudflareURL(file)) || file,
    toggle: () => {
      if (isShown) {
        // Logged before the dispatches, since the event reads the pause flag from the store.
        log.logAction(isPaused ? PLAYER_ACTIONS.PLAY : PLAYER_ACTIONS.PAUSE);
        dispatch(setMiniPaused(!isPaused));
        dispatch(setPaused(true));
        return;
      }
      if (isOnTelevision) return playOnTelevision(artwork);
      // Must come before the playback begins, or it would be logged as an automatic start.
      log.expectManualStart();
      log.logAction(PLAYER_ACTIONS.PLAY);
      play();
    },
    // A size of 1920 by 1080 gives about 1.78; a missing or zero side gives 1 instead of a useless
    // ratio.
    load: ({ duration, width, height }: LoadedVideo) => {
      log.setDuration(duration);
      setTime({ position: 0, duration, aspectRatio: width && height ? width / height : 1 });
    },
    progress: (position: number) => {
      if (isSeeking.current) return;
      log.progress(position);
      showPosition(position);
      // If the pause flag was already false when the film started, no change of it was seen, so
      // the lock screen is taken here, when the playback begins.
      if (log.begin()) takeLockScreen();
      else updateLockScreen({ elapsed: position });
    },
    endRound: () => {
      log.endRound();
      showPosition(0);
    },
    /** Tries the second host; if that fails too, the film starts again with the next retry or when pressed. */
    fail: () => {
      // The first error only swaps the address and leaves the film shown. The next one, or the
      // first if there is no second address, goes back to the first host and hides the film.
      if (!isSecondHost && getCloudflareURL(file)) return setIsSecondHost(true);
      setIsSecondHost(false);
      setIsShown(false);
      // A film that was paused when it failed doesn't come back by itself.
      setIsToReturn(!isPaused);
      markFailed();
    },
    seek: {
      // Holds off progress reports while the slider is dragged; `release` keeps the flag set and
      // `end` clears it.
      grab: () => void (isSeeking.current = true),
      move: showPosition,
      release: seek,
      end: () => void (isSeeking.current = false),
    },
  };
}
