interface Voice {
  silence: () => void;
}

let current: Voice | undefined;

/**
 * Only one of a text read aloud and a recorded guide can play: starting one stops the other. Returns the function to
 * call when this one has ended.
 */
export function beginToSound(silence: () => void): () => void {
  current?.silence();
  const voice = { silence };
  current = voice;
  return () => {
    if (current === voice) current = undefined;
  };
}
