import type { ReactNode } from 'react';

export interface OverlayProps {
  /** What it is called, for people who can't see it. */
  label?: string;
  children: ReactNode;
}
