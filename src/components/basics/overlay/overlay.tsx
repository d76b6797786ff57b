import { Modal } from 'react-native';

import { FocusRestorer } from '@/platform/focus';

import type { OverlayProps } from './overlay-props';

/** A layer above all screens and modals. */
export function Overlay({ label, onClose, children }: OverlayProps) {
  return (
    <Modal
      aria-label={label}
      transparent
      visible
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      {children}
      <FocusRestorer />
    </Modal>
  );
}
