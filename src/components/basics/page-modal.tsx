import { Modal, type ModalProps } from 'react-native';

import { useCloseWithPage } from '@/hooks/use-close-with-page';

interface PageModalProps extends ModalProps {
  onRequestClose?: () => void;
}

/** The base of all modal windows on a page: closes when another page opens. */
export function PageModal(props: PageModalProps) {
  const { visible = false, onRequestClose } = props;
  useCloseWithPage(visible, onRequestClose);
  return <Modal {...props} />;
}
