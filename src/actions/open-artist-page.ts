import { getUserData } from '@/api/content';
import { MEMBER_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { isAdmin } from '@/models/roles';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';

const isStaff = () => isAdmin(store.getState().userData.role_id);
const sayItIsPrivate = () =>
  systemAlert(translate('alerts').sorry, translate('memberAboutPage').memberIsPrivate);

let presses = 0;

interface Reactions {
  /** Runs before anything opens or shows; false when nothing may any more. */
  whenAnswered?: () => boolean | void;
  whenOpening?: () => void;
}

/**
 * Opens the page of whoever put a work or a channel up. `from` names the way back. Only the last press counts: one that
 * still waits may belong to a menu that was closed or to a page that was left.
 */
export async function openAuthorPage(url: string | undefined, from: string, reactions: Reactions = {}) {
  const press = ++presses;
  const here = rememberPlace();
  const member = url ? await getUserData(url) : undefined;
  if (press !== presses || reactions.whenAnswered?.() === false || !here()) return;
  if (!member) return showShortToast(translate('alerts').someErrorHappened);
  if (!member.visible && !isStaff()) return sayItIsPrivate();
  reactions.whenOpening?.();
  store.dispatch(setCollapsed(true));
  here()?.push('Member', { data: member, origin: MEMBER_ORIGINS.AUTHOR, from });
}

/**
 * Opens the page of a work's artist. An artist whose works somebody else puts up has none that others may
 * see; administrators see all. `whenAnswered` runs before anything opens or shows.
 */
export async function openArtistPage(
  { artist, uploader }: Artwork,
  whenAnswered?: Reactions['whenAnswered'],
) {
  if (artist.user_id !== uploader.user_id && !isStaff()) return sayItIsPrivate();
  await openAuthorPage(uploader.url, translate('screensNames').artwork, { whenAnswered });
}
