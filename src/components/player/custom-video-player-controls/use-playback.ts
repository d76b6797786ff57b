import { type RefObject, useEffect, useRef, useState } from 'react';

import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useRetry } from '@/hooks/retries';
import { getCloudflareURL } from '@/environment/media-address';
import { PLAYER_ACTIONS, PLAYER_STOP_REASONS } from '@/messaging/analytics/names';
import { keyOfItem, type PlayingItem } from '@/models/playing-item';
import { everySecond } from '@/platform/clock';
import { updateLockScreen } from '@/platform/lock-screen';
import { useIsConnected } from '@/platform/network';
import { showShortToast } from '@/platform/short-toast';
import type { VideoHandle } from '@/platform/video';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { countQueue } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { playNext, setGesturesEnabled, setPaused } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { getPreviewFile, isShownByFile, isVideoPreview } from '@/view-models/artwork-media';

import { playReport } from './play-report';

/** Seconds that a picture is shown for, and the second at which the next work starts. */
const PICTURE_LENGTH = 60;
const PICTURE_END = 61;

const readPlayer = () => store.getState().videoPlayer;

/** The unmount closes the player, rather than changing works, if the store still names this work or none. */
function isClosing({ artwork, channel }: PlayingItem) {
  const { currentArtwork, currentChannel } = readPlayer();
  return !currentArtwork || (currentArtwork === artwork.id && currentChannel === (channel?.id ?? null));
}

/** Playback of the queue's current work: loading, position, end, errors and retries. */
export function usePlayback(item: PlayingItem, film: RefObject<VideoHandle | null>) {
  const dispatch = useAppDispatch();
  const { artwork } = item;
  const itemKey = keyOfItem(item);
  const isFilm = isVideoPreview(artwork);
  const isConnected = useIsConnected();
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const isCovered = useIsSensitive(artwork.restricted);

  const start = { itemKey, attempt: 0, isSecondHost: false, isShown: false, isBroken: false };
  const [load, setLoad] = useState(start);
  const [time, setTime] = useState({ position: 0, duration: 0 });
  const [isPictureInPicture, setIsPictureInPicture] = useState(false);
  /** The slider is being dragged, or the film hasn't finished seeking yet. */
  const isSeeking = useRef(false);
  /** Consecutive works that failed to load. */
  const failures = useRef(0);

  const loadAgain = () => setLoad({ ...start, attempt: load.attempt + 1 });
  if (load.itemKey !== itemKey) {
    setLoad(start);
    setTime({ position: 0, duration: 0 });
  } else if (load.isBroken && !isPaused && isConnected !== false) {
    // Pressing play retries, and so does the connection that returns while the player isn't paused.
    loadAgain();
  }
  useRetry(load.isBroken, loadAgain);

  useEffect(() => {
    isSeeking.current = false;
    playReport.open(item, isFilm ? 0 : PICTURE_LENGTH);
    return () => playReport.close(isClosing(item) ? PLAYER_STOP_REASONS.CLOSE_PLAYER : undefined);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- edits of the queue renew the records, not the playback
  }, [itemKey]);

  const file = getPreviewFile(artwork);
  const hasFile = isShownByFile(file);
  const address = (load.isSecondHost && getCloudflareURL(file)) || file;

  const showPosition = (position: number) => setTime(({ duration }) => ({ position, duration }));
  const setDuration = (duration: number) => {
    if (!Number.isFinite(duration) || duration <= 0) return;
    playReport.setDuration(duration);
    setTime(({ position }) => ({ position, duration }));
  };

  const endRound = () => {
    playReport.endRound(isPictureInPicture);
    showPosition(0);
    if (readPlayer().repeatMode !== 'none') return;
    playReport.expectChange({ isAutomatic: true });
    dispatch(playNext());
  };

  const progress = (position: number, duration: number) => {
    if (isSeeking.current || isPaused) return;
    failures.current = 0;
    if (!playReport.counters().duration) setDuration(duration);
    playReport.progress(position);
    playReport.begin();
    showPosition(position);
    updateLockScreen({ elapsed: position });
  };

  /**
   * Tries the second host, then skips to the next work; pauses once every work of the queue has failed. Offline, the
   * work waits for the connection, and the app already shows its own notice.
   */
  const fail = () => {
    if (!load.isSecondHost && getCloudflareURL(file)) {
      setLoad({ ...load, isSecondHost: true });
      return;
    }
    const { paused, repeatMode, playlist } = readPlayer();
    failures.current += 1;
    const round = repeatMode === 'none' ? countQueue(playlist) : 1;
    if (!paused && isConnected !== false && failures.current < round) {
      endRound();
      return;
    }
    failures.current = 0;
    if (!paused && isConnected !== false) {
      dispatch(setPaused(true));
      showShortToast(translate('alerts').oopsSomethingWrong);
    }
    setLoad({ ...load, isBroken: true });
  };

  const isOn = !isPaused && !load.isBroken;
  // A picture's time starts once it has loaded. Covered pictures count down, too.
  usePictureTime(isOn && !isFilm && (load.isShown || !hasFile), () => {
    failures.current = 0;
    playReport.begin();
    const position = playReport.counters().position + 1;
    playReport.progress(position);
    if (position >= PICTURE_END) endRound();
  });

  const freeGestures = () => dispatch(setGesturesEnabled(!readPlayer().fullscreen));
  const seekTo = (position: number) => {
    showPosition(position);
    playReport.seek(position);
    playReport.logAction(PLAYER_ACTIONS.SEEK);
    isSeeking.current = true;
    film.current?.seek(position);
    updateLockScreen({ elapsed: position });
  };

  return {
    ...time,
    isFilm,
    isRunning: isOn && !isCovered,
    isCovered,
    /** Covered works, and those with a thumbnail only, are never sent to a TV. */
    isShowable: !isCovered && hasFile,
    isSeeking,
    /** Undefined when only the thumbnail can be shown. */
    address: load.isBroken || !hasFile ? undefined : address,
    /** The picture has loaded, here or on a receiver. */
    onPictureLoad: () =>
      setLoad((current) => (current.itemKey === itemKey ? { ...current, isShown: true } : current)),
    /** Changes with each work and each retry; as a React key it mounts the media anew. */
    mediaKey: `${itemKey} ${load.attempt}`,
    isPictureInPicture,
    setIsPictureInPicture,
    onLoad: (duration: number) => {
      setDuration(duration);
      // After casting, continues at the receiver's position.
      const { position } = playReport.counters();
      if (position > 1) film.current?.seek(position);
    },
    progress,
    endRound,
    fail,
    seek: {
      grab: () => {
        dispatch(setGesturesEnabled(false));
        isSeeking.current = true;
      },
      move: showPosition,
      release: (position: number) => {
        freeGestures();
        seekTo(position);
      },
      /** The slider has gone, perhaps from under the finger: then it reports no release. */
      leave: () => {
        freeGestures();
        isSeeking.current = false;
      },
      to: seekTo,
      end: () => void (isSeeking.current = false),
    },
  };
}

export type Playback = ReturnType<typeof usePlayback>;

/** Calls `tick` every second while a picture is shown. */
function usePictureTime(isRunning: boolean, tick: () => void) {
  const latestTick = useRef(tick);
  useEffect(() => {
    latestTick.current = tick;
  });
  useEffect(() => {
    if (!isRunning) return;
    return everySecond(() => latestTick.current());
  }, [isRunning]);
}
