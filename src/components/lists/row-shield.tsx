import { useState } from 'react';

import { TapShield } from '@/components/basics/tap-shield';

/**
 * Covers a row for a moment when its list of `count` entries gets shorter: the second tap of a double tap that removed
 * an entry must not remove the one that has come under the finger. At the list's end, that one comes from above.
 */
export function RowShield({ count }: { count: number }) {
  const [list, setList] = useState({ count, losses: 0 });
  // People remove one entry at a time: a list that gets shorter by more was read again.
  if (count !== list.count) setList({ count, losses: list.losses + (count === list.count - 1 ? 1 : 0) });
  return list.losses > 0 && <TapShield key={list.losses} />;
}
