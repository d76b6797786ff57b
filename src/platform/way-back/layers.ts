type Close = () => void;

/** What lies over the screen and is no window of its own, the foremost last. */
const layers: Close[] = [];

export function addLayer(close: Close) {
  layers.push(close);
  return () => {
    layers.splice(layers.lastIndexOf(close), 1);
  };
}

/** Tells whether there was one. */
export function closeFrontLayer(): boolean {
  const close = layers.at(-1);
  close?.();
  return Boolean(close);
}
