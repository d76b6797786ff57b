/*
 * Owns one sound per file and load attempt, and mirrors its events in React state. The handlers
 * given to openSound turn loading, progress, pauses, the end and errors into phase, isPlaying,
 * position and duration. User actions go the other way, through toggle and seek to the sound in
 * the ref. Each play first calls beginToSound, and the function this returns is called when the
 * sound rests or is closed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { beginToSound } from '@/actions/one-voice';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { useDidUpdate } from '@/hooks/use-did-update';
import { openSound, type Sound, soundInBackground } from '@/platform/sound';
import { systemAlert } from '@/platform/system-alert';
import { useAppSelector } from '@/store/hooks';
import { selectIsCasting } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

const BREAKDOWN = 'Audio file error. (Error code : 2)';

/** Loads an audio guide, plays it as soon as it has loaded, and stops it when it is out of view. */
export function useGuide(fileUrl: string, isActive: boolean, isOpen: boolean) {
  const sound = useRef<Sound>(undefined);
  const endVoice = useRef<() => void>(undefined);
  // True while the slider is being dragged. Progress is ignored then, or the playing sound would
  // pull the position away from the finger.
  const isHeld = useRef(false);
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  const [position, setPosition] = useState(0);
  const [duration, setDuration] = useState(0);

  const rest = () => {
    endVoice.current?.();
    setIsPlaying(false);
  };
  const pause = () => {
    sound.current?.pause();
    rest();
  };
  const play = () => {
    endVoice.current = beginToSound(pause);
    sound.current?.play();
    setIsPlaying(true);
  };

  // An effect event sees the latest isActive and isOpen without making them dependencies, which
  // would open the sound again.
  const begin = useEffectEvent((length: number) => {
    setDuration(length);
    setPhase('ready');
    // The person may have moved on during the download.
    if (isActive && isOpen && AppState.currentState !== 'background') play();
  });
  const fail = useEffectEvent(() => {
    rest();
    setPosition(0);
    setPhase('failed');
    // phase is still the value of the last render, despite the setPhase above, so a failure to
    // load can be told from a later one.
    if (phase === 'loading') void showSomeErrorHappenedAlert();
    else systemAlert(translate('alerts').error, BREAKDOWN);
  });
  const silence = useEffectEvent(() => {
    if (isPlaying) pause();
  });
  const notePause = useEffectEvent(rest);
  const end = useEffectEvent(() => {
    pause();
    sound.current?.seek(0);
    setPosition(0);
  });

  useEffect(() => {
    const opened = openSound(fileUrl, {
      onLoad: (length) => begin(length),
      onProgress: (seconds) => !isHeld.current && setPosition(seconds),
      onPause: () => notePause(),
      onEnd: () => end(),
      onError: () => fail(),
    });
    sound.current = opened;
    return () => {
      endVoice.current?.();
      opened.close();
    };
  }, [fileUrl, attempt]);

  // The cleanup runs when isActive turns false. Turning true again doesn't resume the sound.
  useEffect(() => {
    if (!isActive) return;
    return () => silence();
  }, [isActive]);
  const isCasting = useAppSelector(selectIsCasting);
  useEffect(() => {
    if (isCasting) soundInBackground().catch(() => undefined);
  }, [isCasting]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background' && !selectIsCasting(store.getState())) silence();
    });
    return () => subscription.remove();
  }, []);

  // After a failure, a new attempt number makes the effect open the file again, and begin then
  // plays it.
  const toggle = () => {
    if (isPlaying) return pause();
    if (phase === 'ready') return play();
    setPhase('loading');
    setAttempt(attempt + 1);
  };
  // Closing while playing pauses, opening while paused plays, and closing while paused does
  // nothing, as both values are then false. During loading nothing is toggled: begin checks isOpen
  // itself.
  useDidUpdate(() => {
    if (isPlaying !== isOpen && phase !== 'loading') toggle();
  }, [isOpen]);

  return {
    phase,
    isPlaying,
    position,
    duration,
    toggle,
    seek: {
      grab: () => void (isHeld.current = true),
      move: setPosition,
      release: (seconds: number) => {
        isHeld.current = false;
        setPosition(seconds);
        sound.current?.seek(seconds);
      },
    },
  };
}
