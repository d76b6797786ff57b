import { useEffect, useEffectEvent, useRef } from 'react';

import { showRotationNotSupportToast } from '@/alerts/toast-presets';
import { getCloudflareURL, toMediaAddress } from '@/environment/media-address';
import { useDidUpdate } from '@/hooks/use-did-update';
import type { Artwork } from '@/models/artwork';
import { followReceiver, type ReceiverStatus } from '@/platform/cast-receiver';
import { showShortToast } from '@/platform/short-toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsCasting } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { setGoogleCastConnected, setPaused } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { isAwRotated } from '@/view-models/artwork-rotation';

import { playReport } from './play-report';
import { receiverLink } from './receiver-link';
import type { Playback } from './use-playback';

/** Syncs play state, position and volume between the phone's player and a connected receiver. */
export function useCasting(
  artwork: Artwork,
  playback: Playback,
  isMuted: boolean,
  setIsMuted: (isMuted: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const isCasting = useAppSelector(({ videoPlayer }) => videoPlayer.googleCastConnected);
  const isElsewhere = useAppSelector(selectIsCasting);
  const { mediaKey, address, isFilm, isRunning, isShowable } = playback;
  /** iPhones leave the receiver when they are locked, and return to it afterwards. The player pauses meanwhile. */
  const wasLeftPlaying = useRef(false);

  const send = async (start: number) => {
    if (!address) return;
    const isTaken = await receiverLink.send(mediaKey, {
      url: address,
      contentType: isFilm ? 'video/mp4' : 'image/jpeg',
      title: artwork.title || 'Art',
      subtitle: artwork.artist.display_name || 'Orvo',
      picture: artwork.thumbnail_path && toMediaAddress(artwork.thumbnail_path),
      start,
    });
    if (isTaken) {
      // Android renders nothing in the background, so the phone's own `onLoad` would never fire.
      if (!isFilm && receiverLink.holds(mediaKey)) playback.onPictureLoad();
      return;
    }
    // Falls back to playing on the phone.
    showShortToast(translate('alerts').oopsSomethingWrong);
    receiverLink.end();
    dispatch(setGoogleCastConnected(false));
  };

  const read = useEffectEvent((status: ReceiverStatus) => {
    const news = receiverLink.read(status);
    // Ignores reports about another work.
    if (!news || !isCasting || !receiverLink.holds(mediaKey)) return;
    if (news === 'ended') {
      playback.endRound();
      if (store.getState().videoPlayer.repeatMode !== 'none') void send(0);
      return;
    }
    dispatch(setPaused(news === 'paused'));
    if (isFilm && news === 'playing') playback.progress(status.position, status.duration);
  });
  useEffect(
    () =>
      followReceiver({
        onStatus: (status) => read(status),
        onConnectionChange: (isConnected, status) => {
          if (isConnected) receiverLink.find(status);
          else {
            const { googleCastConnected, isAppInBackground, paused } = store.getState().videoPlayer;
            if (googleCastConnected && isAppInBackground && !paused) wasLeftPlaying.current = true;
            receiverLink.forget();
          }
          // A receiver that already plays keeps its volume.
          setIsMuted(receiverLink.isMuted);
          dispatch(setGoogleCastConnected(isConnected));
        },
      }),
    [dispatch, setIsMuted],
  );
  // Only an empty queue ends the connection.
  useEffect(
    () => () => {
      if (!store.getState().videoPlayer.currentArtwork) receiverLink.end();
    },
    [],
  );

  // Must run before the next effect, which sends new works with the current play state.
  useDidUpdate(() => {
    // It has played on the phone since: from now on the phone's own state counts.
    if (isRunning) wasLeftPlaying.current = false;
    if (isCasting && receiverLink.holds(mediaKey)) receiverLink.follow(!isRunning);
  }, [isRunning]);
  const bringInStep = useEffectEvent(() => {
    const wasPlaying = wasLeftPlaying.current;
    wasLeftPlaying.current = false;
    if (!isShowable) {
      receiverLink.clear();
      if (!isFilm) playback.onPictureLoad();
      return;
    }
    const state = address && receiverLink.takeOver(mediaKey, [address, getCloudflareURL(address)]);
    if (state && state !== 'paused') dispatch(setPaused(false));
    else if (receiverLink.holds(mediaKey)) receiverLink.follow(!isRunning);
    else {
      if (wasPlaying) dispatch(setPaused(false));
      void send(playReport.counters().position);
    }
  });
  const { setIsPictureInPicture } = playback;
  useEffect(() => {
    if (!isCasting) return;
    bringInStep();
    setIsPictureInPicture(false);
  }, [isCasting, mediaKey, isShowable, setIsPictureInPicture]);
  useEffect(() => receiverLink.mute(isMuted), [isMuted]);

  useEffect(() => {
    if (isElsewhere && isAwRotated(artwork.display_guidelines)) showRotationNotSupportToast();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the key stands for the artwork
  }, [isElsewhere, mediaKey]);
}
