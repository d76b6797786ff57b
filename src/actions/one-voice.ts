interface Voice {
  silence: () => void;
}

let current: Voice | undefined;

/**
 * A text that is read aloud and a recorded guide never sound together: whoever begins silences the one before.
 * Gives what tells that this one has ended.
 */
export function beginToSound(silence: () => void): () => void {
  current?.silence();
  const voice = { silence };
  current = voice;
  return () => {
    if (current === voice) current = undefined;
  };
}
