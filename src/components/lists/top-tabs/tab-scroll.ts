import { createContext, useContext } from 'react';

import type { useCollapsibleHeader } from '@/hooks/use-collapsible-header';

type CollapsibleHeader = ReturnType<typeof useCollapsibleHeader>;

/** How the list of a tab moves the header above it, and moves with it. */
export interface TabScroll {
  scrollHandler: CollapsibleHeader['scrollHandler'];
  /** The headers push the list's end out of the screen by this much. */
  roomBelow: number;
  /** Of the tab's own row of chips and of the list under it, where they move as well. */
  animatedHeaderStyles?: CollapsibleHeader['animatedSubHeaderStyles'];
  animatedContentStyle?: CollapsibleHeader['animatedSubContentStyle'];
}

const Context = createContext<TabScroll | null>(null);

export const TabScrollProvider = Context.Provider;

export function useTabScroll(): TabScroll {
  const scroll = useContext(Context);
  if (!scroll) throw new Error('useTabScroll needs TabsUnderHeader above it');
  return scroll;
}
