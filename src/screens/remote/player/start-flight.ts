import type { View } from 'react-native';

import { setJumpingAW } from '@/store/remote';
import { store } from '@/store/store';

/** Lets the picture of a pressed card fly to where the panel shows what plays. */
export function startFlight(card: View | null, thumbSrc: string | undefined) {
  card?.measureInWindow((x, y, width, height) => {
    store.dispatch(setJumpingAW({ x, y, width, height, thumbSrc }));
  });
}
