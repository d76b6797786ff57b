import { createContext, useContext } from 'react';

import type { useCollapsibleHeader } from '@/hooks/use-collapsible-header';

type CollapsibleHeader = ReturnType<typeof useCollapsibleHeader>;

/** How the list of a tab moves the header above it, and moves with it. */
export interface SearchScroll {
  scrollHandler: CollapsibleHeader['scrollHandler'];
  /** The headers push the list's end out of the screen by this much. */
  roomBelow: number;
  /** Of the tab's own row of chips and of the list under it, where they move as well. */
  animatedHeaderStyles?: CollapsibleHeader['animatedSubHeaderStyles'];
  animatedContentStyle?: CollapsibleHeader['animatedSubContentStyle'];
}

const Context = createContext<SearchScroll | null>(null);

export const SearchScrollProvider = Context.Provider;

export function useSearchScroll(): SearchScroll {
  const scroll = useContext(Context);
  if (!scroll) throw new Error('useSearchScroll needs the Search screen above it');
  return scroll;
}
