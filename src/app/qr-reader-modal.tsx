import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal } from '@/store/modals';

const KEY = MODAL_KEYS.QR_READER;

const QRCodeReader = lazyDialog(
  async () => (await import('@/components/displays/qr-reader/qr-reader')).QRCodeReader,
);

/** The QR code reader, for any screen that opens it. */
export function QrReaderModal() {
  const isOpen = useAppSelector(({ modals }) => matchesModal(modals.openedModal, KEY));
  const dispatch = useAppDispatch();
  return <QRCodeReader isOpen={isOpen} onClose={() => dispatch(closeModal(KEY))} />;
}
