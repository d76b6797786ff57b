import { useState } from 'react';

import { TapShield } from './tap-shield';

/**
 * Covers controls that move or change with a choice for a moment after each new one: the second tap of a double tap would
 * press what has come under the finger.
 */
export function ChoiceShield({ choice }: { choice: string | number | boolean }) {
  const [last, setLast] = useState({ choice, changes: 0 });
  if (choice !== last.choice) setLast({ choice, changes: last.changes + 1 });
  return last.changes > 0 && <TapShield key={last.changes} />;
}
