/*
 * Shows a colour wheel in a modal and hands the last colour it reported to `onPick` on apply;
 * closing without applying reports nothing.
 */
import { useState } from 'react';

import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { ColorWheel } from '@/components/sheets/modal-color-picker/color-wheel';
import { translate } from '@/strings/translate';

interface ColorWindowProps {
  isOpen: boolean;
  onClose: () => void;
  color: string;
  /** Gets "#" and six hexadecimal digits. */
  onPick: (color: string) => void;
}

export function ColorWindow({ isOpen, onClose, color, onPick }: ColorWindowProps) {
  const { pickColor, save } = translate('screens.remote').settingsScreen;
  // Seeded from `color` on mount only, so applying with an untouched wheel gives back the starting
  // colour. The slice on apply turns "#11223344" into "#112233".
  const [picked, setPicked] = useState(color);
  return (
    <CustomModal
      isOpen={isOpen}
      onClose={onClose}
      onApply={() => onPick(picked.slice(0, 7))}
      title={pickColor}
      applyText={save}
      disabledScroll
    >
      <ColorWheel color={color} onChange={setPicked} />
    </CustomModal>
  );
}
