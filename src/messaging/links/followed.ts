import { MODAL_KEYS, type ModalKey } from '@/models/modal-keys';
import { forgetLaunchLink } from '@/platform/links';
import { rememberPlace } from '@/routes/place';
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

interface Followed {
  open: () => Promise<void>;
  hasGoneOn: () => boolean;
  endedAt?: number;
}

let newest: Followed | undefined;

/** Returns a function that tells whether a signed-out visitor has left the page since, perhaps for a form. */
function watchVisitor(): () => boolean {
  const here = rememberPlace();
  const isVisitor = !store.getState().userData.id;
  return () => isVisitor && !here();
}

/** Opens a link or a notice that people followed, and remembers it for `followAsVisitor`. */
export async function follow(open: () => Promise<void>, hasGoneOn = watchVisitor()) {
  const followed: Followed = { open, hasGoneOn };
  newest = followed;
  ABOVE_ALL_PAGES.forEach((key) => store.dispatch(closeModal(key)));
  await untilSessionEnds(open()).catch(() => undefined);
  followed.endedAt = Date.now();
}

/**
 * Returns a function that tells whether the current link is outdated: another one was followed since, a visitor has
 * gone on, or somebody has signed in. Home opens it again after the sign-in.
 */
export function watchLink(): () => boolean {
  const followed = newest;
  const isInSession = rememberSession();
  return () => followed !== newest || !isInSession() || Boolean(followed?.hasGoneOn());
}

/** For a session that turned out to be expired: opens the last link again, as for a signed-out visitor. */
export function followAsVisitor() {
  const followed = newest;
  newest = undefined;
  if (!followed) return;
  // A private link in the browser's address would open for the next person who signs in here.
  if (followed.endedAt && Date.now() - followed.endedAt > LINGERS) return forgetLaunchLink();
  void followed.open().catch(() => undefined);
}
