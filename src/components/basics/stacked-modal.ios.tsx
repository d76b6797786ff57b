import { createContext, type Dispatch, type SetStateAction, use, useEffect, useRef, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';

/** The modal around this one. */
interface ModalBelow {
  isOpen: boolean;
  /** Sets how many modals there are on it. */
  countAbove: Dispatch<SetStateAction<number>>;
}

const Below = createContext<ModalBelow>({ isOpen: true, countAbove: () => {} });

/** When a modal counts as gone that hasn't reported it, as it was unmounted. In milliseconds. */
const LONGEST_CLOSING = 700;

/**
 * Of two modals that close together, iOS dismisses only the upper one; the lower one would stay, empty, and take all
 * touches. Here it closes once those on it have gone.
 */
export function StackedModal({ visible = true, children, ...modal }: ModalProps) {
  const { isOpen: isBelowOpen, countAbove: countOnBelow } = use(Below);
  const [above, countAbove] = useState(0);
  const isOpen = visible && isBelowOpen;
  const isShown = isOpen || above > 0;

  const leave = useRef<() => void>(undefined);
  useEffect(() => {
    if (!isShown) return;
    let isCounted = true;
    const leaveOnce = () => {
      if (isCounted) countOnBelow((count) => count - 1);
      isCounted = false;
    };
    countOnBelow((count) => count + 1);
    leave.current = leaveOnce;
    return () => void setTimeout(leaveOnce, LONGEST_CLOSING);
  }, [isShown, countOnBelow]);

  return (
    <Modal {...modal} visible={isShown} onDismiss={isShown ? undefined : () => leave.current?.()}>
      <Below value={{ isOpen, countAbove }}>{children}</Below>
      {/* Takes the touches while it waits. Not collapsable: otherwise there would be no native view. */}
      {isShown && !isOpen && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </Modal>
  );
}
