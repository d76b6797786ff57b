import { BackHandler } from 'react-native';

import { addLayer, closeFrontLayer } from './layers';

/** The navigators follow a phone's own way back by themselves. */
export function followWayBack(_goBack: () => boolean) {}

/** Android asks the latest handler first: this one stands before that of the navigators. */
function takeWayBack() {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    closeFrontLayer();
    return true;
  });
  return () => subscription.remove();
}

export function closeOnWayBack(close: () => void) {
  const removeLayer = addLayer(close);
  const giveBack = takeWayBack();
  return () => {
    giveBack();
    removeLayer();
  };
}

/** Android's back key leads nowhere from here; it still closes what lies over the screen. */
export const blockWayBack = takeWayBack;

/** Phones have no such key. */
export const closeOnEscape = (_close: () => void) => () => undefined;
