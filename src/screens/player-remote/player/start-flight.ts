import type { View } from 'react-native';

import { setJumpingAW } from '@/store/remote';
import { store } from '@/store/store';

/** Starts the animation of a pressed card's picture to the now-playing strip. */
export function startFlight(card: View | null, thumbSrc: string | undefined) {
  card?.measureInWindow((x, y, width, height) => {
    store.dispatch(setJumpingAW({ x, y, width, height, thumbSrc }));
  });
}
