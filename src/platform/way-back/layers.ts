interface Layer {
  close: () => void;
  /** A page of the navigators, which the way back closes by itself. */
  isPage: boolean;
}

/** What lies over the screen and is no window of its own, the foremost last. */
const layers: Layer[] = [];

export function addLayer(close: () => void, isPage = false) {
  const layer = { close, isPage };
  layers.push(layer);
  return () => {
    layers.splice(layers.indexOf(layer), 1);
  };
}

/** Tells whether there was one. */
export function closeFrontLayer({ withPages = false } = {}): boolean {
  const layer = layers.at(-1);
  if (!layer || (layer.isPage && !withPages)) return false;
  layer.close();
  return true;
}
