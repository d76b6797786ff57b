import { useState } from 'react';

import { TapShield } from '@/components/basics/tap-shield';

/**
 * Covers a row for a moment when it moves up: the second tap of a double tap that removed an entry must not remove the
 * next one, which has come under the finger.
 */
export function RowShield({ index }: { index: number }) {
  const [place, setPlace] = useState({ index, rises: 0 });
  if (index !== place.index) setPlace({ index, rises: place.rises + (index < place.index ? 1 : 0) });
  return place.rises > 0 && <TapShield key={place.rises} />;
}
