interface Layer {
  close: () => void;
  /** A page of the navigators, which the back action closes anyway. */
  isPage: boolean;
}

/** Layers above the screen that aren't modals, the foremost last. */
const layers: Layer[] = [];

export function addLayer(close: () => void, isPage = false) {
  const layer = { close, isPage };
  layers.push(layer);
  return () => {
    layers.splice(layers.indexOf(layer), 1);
  };
}

/** Returns false if there was none. */
export function closeFrontLayer({ withPages = false } = {}): boolean {
  const layer = layers.at(-1);
  if (!layer || (layer.isPage && !withPages)) return false;
  layer.close();
  return true;
}
