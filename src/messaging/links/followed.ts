import { MODAL_KEYS, type ModalKey } from '@/models/modal-keys';
import { closeModal } from '@/store/modals';
import { store } from '@/store/store';

/** They belong to no page that could take them along, and would hide the one that opens. */
const ABOVE_ALL_PAGES: ModalKey[] = [
  MODAL_KEYS.QR_READER,
  MODAL_KEYS.APPLE_TV_ACTIONS,
  MODAL_KEYS.FIRST_TIME_UX,
  MODAL_KEYS.UNAUTH_FIRST_TIME_UX,
];

/** The page that a link opens may be what tells that the session has run out: it asks the service after the link is done. */
const LINGERS = 10_000;

let newest: { open: () => Promise<void>; endedAt?: number } | undefined;

/** Opens what people have followed here, a link or a notice, and remembers it for a moment. */
export async function follow(open: () => Promise<void>) {
  const followed: typeof newest = { open };
  newest = followed;
  ABOVE_ALL_PAGES.forEach((key) => store.dispatch(closeModal(key)));
  await open().catch(() => undefined);
  followed.endedAt = Date.now();
}

/**
 * Gives what tells whether the followed link is over: the person has followed another one since, or somebody has signed
 * in, for whom Home opens it anew.
 */
export function watchLink(): () => boolean {
  const followed = newest;
  const visitor = store.getState().userData.id;
  return () => followed !== newest || store.getState().userData.id !== visitor;
}

/** The session had run out without anybody knowing: what was followed with it opens as for a visitor. */
export function followAsVisitor() {
  const followed = newest;
  newest = undefined;
  if (!followed || (followed.endedAt && Date.now() - followed.endedAt > LINGERS)) return;
  void followed.open().catch(() => undefined);
}
