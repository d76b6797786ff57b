import { useState } from 'react';

import { TapShield } from './tap-shield';

/**
 * Covers a row of tabs or chips for a moment after each new choice: the row moves, and the second tap of a double tap
 * would choose what has come under the finger.
 */
export function ChoiceShield({ choice }: { choice: string | number }) {
  const [row, setRow] = useState({ choice, changes: 0 });
  if (choice !== row.choice) setRow({ choice, changes: row.changes + 1 });
  return row.changes > 0 && <TapShield key={row.changes} />;
}
