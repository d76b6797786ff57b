import { MODAL_KEYS, type ModalKey } from '@/models/modal-keys';
import { closeModal } from '@/store/modals';
import { rememberSession, untilSessionEnds } from '@/store/session';
import { store } from '@/store/store';

/** Modals that don't close with a page, and would cover the one that opens. */
const ABOVE_ALL_PAGES: ModalKey[] = [
  MODAL_KEYS.QR_READER,
  MODAL_KEYS.APPLE_TV_ACTIONS,
  MODAL_KEYS.FIRST_TIME_UX,
  MODAL_KEYS.UNAUTH_FIRST_TIME_UX,
];

/**
 * How long an opened link can still be repeated, in milliseconds: the new page's own requests may be the
 * first to find out that the session has expired.
 */
const LINGERS = 10_000;

let newest: { open: () => Promise<void>; endedAt?: number } | undefined;

/** Opens a link or a notice that people followed, and remembers it for `followAsVisitor`. */
export async function follow(open: () => Promise<void>) {
  const followed: typeof newest = { open };
  newest = followed;
  ABOVE_ALL_PAGES.forEach((key) => store.dispatch(closeModal(key)));
  await untilSessionEnds(open()).catch(() => undefined);
  followed.endedAt = Date.now();
}

/**
 * Returns a function that tells whether the current link is outdated: another one was followed since, or
 * somebody has signed in, for whom Home opens it again.
 */
export function watchLink(): () => boolean {
  const followed = newest;
  const isInSession = rememberSession();
  return () => followed !== newest || !isInSession();
}

/** For a session that turned out to be expired: opens the last link again, as for a signed-out visitor. */
export function followAsVisitor() {
  const followed = newest;
  newest = undefined;
  if (!followed || (followed.endedAt && Date.now() - followed.endedAt > LINGERS)) return;
  void followed.open().catch(() => undefined);
}
