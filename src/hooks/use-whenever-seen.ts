import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

/**
 * Runs whenever the screen comes to the front: when it opens, and again when people come back to it or to the app. What
 * it shows may have changed on another device.
 */
export function useWheneverSeen(run: (isAgain: boolean) => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const wasSeen = useRef(false);

  const see = useEffectEvent(() => {
    run(wasSeen.current);
    wasSeen.current = true;
  });
  useEffect(() => {
    if (isFocused) see();
  }, [isFocused]);
  const follow = useEffectEvent((state: string) => {
    if (state === 'active' && navigation.isFocused()) see();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => follow(state));
    return () => subscription.remove();
  }, []);
}
