import { BackHandler } from 'react-native';

import { addLayer, closeFrontLayer } from './layers';

/** On phones the navigators handle the back action themselves. */
export function followWayBack(_goBack: () => boolean) {}

/** Android calls the latest handler first, so this one runs before the navigators'. */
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

/** Android's back key doesn't leave the screen, but still closes layers above it. */
export const blockWayBack = takeWayBack;

/** Phones have no Escape key. */
export const closeOnEscape = (_close: () => void) => () => undefined;
