import { useState } from 'react';
import { type ModalProps, Platform } from 'react-native';

import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { FocusRestorer } from '@/platform/focus';
import { KEEPS_CLICKS, TopLayer } from '@/platform/top-layer';

import { StackedModal } from './stacked-modal';
import { TapShield } from './tap-shield';

// A window that can't show as the app is held, such as upright in the sideways app of a Mac, ends the app on iOS.
const ORIENTATIONS: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

interface PageModalProps extends ModalProps {
  onRequestClose?: () => void;
}

/**
 * The base of all modal windows on a page: closes when another page opens. Asks to be closed only while it is open: many
 * menus toggle, and would open again if the back button is pressed while they fade out.
 */
export function PageModal(props: PageModalProps) {
  const { visible = false, supportedOrientations = ORIENTATIONS, onRequestClose, children } = props;
  useCloseWithPage(visible, onRequestClose);
  const [wasOpen, setWasOpen] = useState(visible);
  if (visible && !wasOpen) setWasOpen(true);
  return (
    <>
      <StackedModal
        {...props}
        {...KEEPS_CLICKS}
        supportedOrientations={supportedOrientations}
        onRequestClose={visible ? onRequestClose : undefined}
      >
        {children}
        <FocusRestorer />
      </StackedModal>
      {/* In browsers a window fades out faster than people tap twice. */}
      {Platform.OS === 'web' && wasOpen && !visible && (
        <TopLayer>
          <TapShield onLift={() => setWasOpen(false)} />
        </TopLayer>
      )}
    </>
  );
}
