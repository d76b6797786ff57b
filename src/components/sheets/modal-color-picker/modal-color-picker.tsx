/*
 * Hands the open state to a picker whose code is imported when it first opens; toggleModal serves
 * as its onClose.
 */
import { lazyDialog } from '@/components/sheets/lazy-dialog';

const ColorPicker = lazyDialog(async () => (await import('./color-picker')).ColorPicker);

interface ModalColorPickerProps {
  isOpen: boolean;
  toggleModal: () => void;
}

/** Chooses the accent colour. */
export function ModalColorPicker({ isOpen, toggleModal }: ModalColorPickerProps) {
  return <ColorPicker isOpen={isOpen} onClose={toggleModal} />;
}
