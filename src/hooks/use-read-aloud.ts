import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { beginToSound } from '@/actions/one-voice';
import { readAloud } from '@/platform/speech';
import { selectIsCasting } from '@/store/queue-selectors';
import { store } from '@/store/store';

/** Reads a text aloud in the person's chosen voice while it is in view. */
export function useReadAloud(text: string, isInView: boolean) {
  const [isReading, setIsReading] = useState(false);
  const stop = useRef<() => void>(undefined);

  const toggle = () => {
    if (isReading) return stop.current?.();
    const endVoice = beginToSound(() => stop.current?.());
    setIsReading(true);
    stop.current = readAloud(text, {
      voice: store.getState().settings.voiceActingStyle ?? undefined,
      onEnd: () => {
        endVoice();
        setIsReading(false);
      },
    });
  };

  useEffect(() => {
    if (!isInView) return;
    return () => stop.current?.();
  }, [isInView]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background' && !selectIsCasting(store.getState())) stop.current?.();
    });
    return () => subscription.remove();
  }, []);

  return { isReading, toggle };
}
