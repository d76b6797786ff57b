import { Modal, type ModalProps } from 'react-native';

import { useCloseWithPage } from '@/hooks/use-close-with-page';

interface PageModalProps extends ModalProps {
  onRequestClose?: () => void;
}

/** What every window of a page stands on: it goes with the page that it belongs to. */
export function PageModal(props: PageModalProps) {
  const { visible = false, onRequestClose } = props;
  useCloseWithPage(visible, onRequestClose);
  return <Modal {...props} />;
}
