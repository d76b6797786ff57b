import type { SendActionType } from '@/actions/send-to-tv';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal, type ModalRecord } from '@/store/modals';

import { lazyDialog } from '@/components/sheets/lazy-dialog';

const KEY = MODAL_KEYS.APPLE_TV_ACTIONS;

/** Opens the sheet: `openModal({ key: 'APPLE_TV_ACTIONS', type, device, … })`. */
export interface TvActionsEntry extends ModalRecord {
  key: typeof KEY;
  type: SendActionType;
  device: DisplayDevice;
  /** The channel to send. */
  data?: Channel;
  isFromPlayOn?: boolean;
  isFromRemote?: boolean;
  /** These two play at once and ask nothing. */
  autoPlay?: boolean;
  afterPairing?: boolean;
}

const TvActions = lazyDialog(async () => (await import('./tv-actions')).TvActions);

/** Asks how a TV app is to take what it is sent. One for the whole app. */
export function AppleTVActionsModal() {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ modals }) =>
    matchesModal(modals.openedModal, KEY) ? (modals.openedModal as TvActionsEntry) : undefined,
  );
  return <TvActions isOpen={Boolean(entry)} entry={entry} onClose={() => dispatch(closeModal(KEY))} />;
}
