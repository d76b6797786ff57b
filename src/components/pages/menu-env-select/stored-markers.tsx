/*
 * Offers two buttons that change flags in the device's storage: one removes a flag and closes the
 * menu, the other flips a flag and leaves the menu open. The flipped flag is also kept in state,
 * read once on mount, so that the button's title can follow it.
 */
import { useEffect, useState } from 'react';

import { showShortToast } from '@/platform/short-toast';
import { getItem, removeItem, setItem } from '@/platform/storage';

import { DeveloperMenuButton } from './menu-button';

const TOOLTIPS = 'shownTooltips';
const MIRROR_MODAL = 'samsungMirrorModal';

/** The stored flags of things that the app shows only once. */
export function StoredMarkers({ onClose }: { onClose: () => void }) {
  // Is null until the read ends. Anything but 'on' counts as off, so a press from null stores
  // 'on'.
  const [mirrorModal, setMirrorModal] = useState<string | null>(null);
  useEffect(() => {
    void getItem(MIRROR_MODAL).then(setMirrorModal);
  }, []);

  const resetTooltips = () => {
    void removeItem(TOOLTIPS);
    onClose();
    showShortToast('REOPEN APP TO ENABLE TOOLTIPS');
  };
  const toggleMirrorModal = () => {
    const marker = mirrorModal === 'on' ? 'off' : 'on';
    setMirrorModal(marker);
    void setItem(MIRROR_MODAL, marker);
  };

  return (
    <>
      <DeveloperMenuButton title="Reset tooltips" onPress={resetTooltips} />
      <DeveloperMenuButton
        title={`${mirrorModal === 'on' ? 'Hide' : 'Show'} Samsung Mirror Modal`}
        onPress={toggleMirrorModal}
      />
    </>
  );
}
