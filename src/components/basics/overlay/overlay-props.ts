import type { ReactNode } from 'react';

export interface OverlayProps {
  /** What it is called, for people who can't see it. */
  label?: string;
  /** The system's way back, the Escape key. */
  onClose?: () => void;
  children: ReactNode;
}
