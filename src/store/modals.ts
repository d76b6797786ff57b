/*
 * Shows global modals one at a time: the first opens at once, later ones wait in order, and
 * closing the shown one brings up the next.
 */
import type { ModalKey } from '@/models/modal-keys';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

/** A global modal: its key alone, or a record with what the modal shows. */
export type ModalEntry = ModalKey | ModalRecord;

export interface ModalRecord {
  key: ModalKey;
  [field: string]: unknown;
}

export interface ModalsState {
  openedModal: ModalEntry | null;
  queue: ModalEntry[];
}

const initialState: ModalsState = { openedModal: null, queue: [] };

export const openModal = createAction<ModalEntry>('OPEN_MODAL');
export const closeModal = createAction<ModalKey>('CLOSE_MODAL');

/**
 * typeof null is "object" as well, so null takes the first branch, where ?. yields undefined and
 * matches no key.
 */
export const matchesModal = (entry: ModalEntry | null, key: ModalKey) =>
  (typeof entry === 'object' ? entry?.key : entry) === key;

export const modalsReducer = createReducer(initialState, (on) => {
  on(openModal, ({ openedModal, queue }, entry) =>
    openedModal ? { openedModal, queue: [...queue, entry] } : { openedModal: entry, queue },
  );
  on(closeModal, ({ openedModal, queue }, key) => {
    // Closing a modal that is still waiting removes it from the queue: with A shown and B, C
    // waiting, closing B leaves A shown and C waiting.
    if (!matchesModal(openedModal, key)) {
      return { openedModal, queue: queue.filter((entry) => !matchesModal(entry, key)) };
    }
    // With nothing waiting, the default turns undefined into null.
    const [next = null, ...waiting] = queue;
    return { openedModal: next, queue: waiting };
  });
  on(reset, () => initialState);
});
