/*
 * Passes both props on to the placeholder modal, so `toggleModal` runs when that modal asks to
 * close.
 */
import { NotSupportedYetModal } from '../not-supported-yet/not-supported-yet-modal';

interface ModalColorPickerProps {
  isOpen: boolean;
  toggleModal: () => void;
}

/** Chooses the accent colour. */
export function ModalColorPicker({ isOpen, toggleModal }: ModalColorPickerProps) {
  return <NotSupportedYetModal isOpen={isOpen} onClose={toggleModal} />;
}
