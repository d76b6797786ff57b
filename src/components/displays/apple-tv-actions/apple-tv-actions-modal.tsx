import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal } from '@/store/modals';

import type { TvActionsEntry } from './entry';

const KEY = MODAL_KEYS.APPLE_TV_ACTIONS;

const TvActions = lazyDialog(async () => (await import('./tv-actions')).TvActions);

/** Asks whether to play, add or replace when content is sent to a TV app. Mounted once for the whole app. */
export function AppleTVActionsModal() {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ modals }) =>
    matchesModal(modals.openedModal, KEY) ? (modals.openedModal as TvActionsEntry) : undefined,
  );
  return <TvActions isOpen={Boolean(entry)} entry={entry} onClose={() => dispatch(closeModal(KEY))} />;
}
