import { Modal } from 'react-native';

import type { OverlayProps } from './overlay-props';

/** A layer over every screen and every modal one. */
export function Overlay({ label, children }: OverlayProps) {
  return (
    <Modal
      aria-label={label}
      transparent
      visible
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
    >
      {children}
    </Modal>
  );
}
