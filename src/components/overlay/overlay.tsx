import type { ReactNode } from 'react';
import { Modal } from 'react-native';

/** A layer over every screen and every modal one. */
export function Overlay({ children }: { children: ReactNode }) {
  return (
    <Modal transparent visible animationType="fade" statusBarTranslucent navigationBarTranslucent>
      {children}
    </Modal>
  );
}
