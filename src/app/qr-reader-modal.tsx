import { NotSupportedYetModal } from '@/components/not-supported-yet/not-supported-yet-modal';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal } from '@/store/modals';

const KEY = MODAL_KEYS.QR_READER;

/** Reads the code that a TV shows, to pair it. Without a host here its entry would hold up every later modal. */
export function QrReaderModal() {
  const isOpen = useAppSelector(({ modals }) => matchesModal(modals.openedModal, KEY));
  const dispatch = useAppDispatch();
  return <NotSupportedYetModal isOpen={isOpen} onClose={() => dispatch(closeModal(KEY))} />;
}
