import type { ModalProps } from 'react-native';

import { useCloseWithPage } from '@/hooks/use-close-with-page';

import { StackedModal } from './stacked-modal';

interface PageModalProps extends ModalProps {
  onRequestClose?: () => void;
}

/**
 * The base of all modal windows on a page: closes when another page opens. Asks to be closed only while it is open: many
 * menus toggle, and would open again if the back button is pressed while they fade out.
 */
export function PageModal(props: PageModalProps) {
  const { visible = false, onRequestClose } = props;
  useCloseWithPage(visible, onRequestClose);
  return <StackedModal {...props} onRequestClose={visible ? onRequestClose : undefined} />;
}
