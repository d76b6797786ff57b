import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useIsConnected } from '@/platform/network';

/** Published with the landing videos. */
export interface Clip {
  url: string;
  /** Where in the file the clip starts, in seconds. */
  seek: number;
  /** In seconds. */
  duration: number;
}

export const FADE_DURATION = 450;

/**
 * Plays the clips in an endless loop, each with a fade in and out. `turn` counts them: every turn needs its own player,
 * even if the same file comes again.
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
    // Adds a whole round: the clip stays the same, but gets a new player.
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
      // If all of them fail, waits for the network to return.
      if (failuresInARow.current < clips.length) moveOn();
    },
  };
}
