import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useIsConnected } from '@/platform/network';

/** Published with the landing videos. */
export interface Clip {
  url: string;
  /** The second of the file at which the clip starts. */
  seek: number;
  /** How many seconds it shows. */
  duration: number;
}

export const FADE_DURATION = 450;

/**
 * Shows one clip after another without end, each between a fade in and a fade out. `turn` counts them; every turn
 * needs a player of its own, also when the same file comes again.
 */
export function useClipRotation(clips: Clip[]) {
  const isConnected = useIsConnected() !== false;
  const [turn, setTurn] = useState(0);
  const [isCovered, setIsCovered] = useState(true);
  const failuresInARow = useRef(0);
  const nextTurn = useRef<ReturnType<typeof setTimeout>>(undefined);
  const clip = clips.length ? clips[turn % clips.length] : undefined;

  const moveOn = () => {
    clearTimeout(nextTurn.current);
    nextTurn.current = undefined;
    setIsCovered(true);
    setTurn((current) => current + 1);
  };

  const fadeOut = () => {
    if (nextTurn.current) return;
    setIsCovered(true);
    nextTurn.current = setTimeout(moveOn, FADE_DURATION);
  };

  const startAgain = useEffectEvent(() => {
    failuresInARow.current = 0;
    // A round, so that the clip stays the same and only its player is new.
    setTurn((current) => current + clips.length);
  });

  const hasBeenOffline = useRef(false);
  useEffect(() => {
    if (!isConnected) hasBeenOffline.current = true;
    else if (hasBeenOffline.current) startAgain();
  }, [isConnected]);

  useEffect(() => () => clearTimeout(nextTurn.current), []);

  return {
    clip,
    turn,
    isCovered: isCovered || !isConnected,
    onProgress: (seconds: number) => {
      if (!clip || seconds < clip.seek) return;
      failuresInARow.current = 0;
      if (seconds - clip.seek >= clip.duration) fadeOut();
      else if (!nextTurn.current) setIsCovered(false);
    },
    /** A file can be shorter than its clip. */
    onEnd: fadeOut,
    onError: () => {
      failuresInARow.current += 1;
      // When none of them loads, the network has to come back first.
      if (failuresInARow.current < clips.length) moveOn();
    },
  };
}
