import { createContext, useContext } from 'react';

import type { useCollapsibleHeader } from '@/hooks/use-collapsible-header';

type CollapsibleHeader = ReturnType<typeof useCollapsibleHeader>;

/** Connects the list of a tab to the collapsing header above it. */
export interface TabScroll {
  scrollHandler: CollapsibleHeader['scrollHandler'];
  /** How far the headers push the list's end below the screen. */
  roomBelow: number;
  /** For the tab's own row of chips and the list below it, if those move as well. */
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
