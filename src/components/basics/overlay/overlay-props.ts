import type { ReactNode } from 'react';

export interface OverlayProps {
  /** For screen readers. */
  label?: string;
  /** Called by the back button and the Escape key. */
  onClose?: () => void;
  children: ReactNode;
}
