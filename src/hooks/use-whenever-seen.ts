import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useReconnected, useReturned } from './use-reconnected';

/**
 * Runs when the screen opens, and when people return to it, to the app or online: its content may have changed on
 * another device.
 */
export function useWheneverSeen(run: (isAgain: boolean) => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const wasSeen = useRef(false);
  const see = () => {
    if (!navigation.isFocused()) return;
    run(wasSeen.current);
    wasSeen.current = true;
  };

  const seeNow = useEffectEvent(see);
  useEffect(() => {
    if (isFocused) seeNow();
  }, [isFocused]);
  useReturned(see);
  useReconnected(see);
}
