import { useState } from 'react';

import type { ThemeFilter } from './theme-with-orientation-filters';
import type { OrientationFilter } from '@/models/orientation-filters';

/** The selected filters of a list. */
export function useFilters() {
  const [theme, setTheme] = useState<ThemeFilter>(null);
  const [orientation, setOrientation] = useState<OrientationFilter | null>(null);
  const choose = (newTheme: ThemeFilter, newOrientation: OrientationFilter | null) => {
    setTheme(newTheme);
    setOrientation(newOrientation);
  };
  return { theme, orientation, choose, key: `${theme?.id}-${orientation?.name}` };
}

export type Filters = ReturnType<typeof useFilters>;
