import { getMemberOrRefusal } from '@/api/content';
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
  /** Runs after the response; if it returns false, nothing opens or shows. */
  whenAnswered?: () => boolean | void;
  whenOpening?: () => void;
}

/**
 * Opens the page of the member who uploaded a work or created a channel. `from` is the back button's label. Only the
 * last press counts: an earlier one may belong to a closed menu or page.
 */
export async function openAuthorPage(url: string | undefined, from: string, reactions: Reactions = {}) {
  const press = ++presses;
  const here = rememberPlace();
  const member = url ? await getMemberOrRefusal(url) : undefined;
  if (press !== presses || reactions.whenAnswered?.() === false || !here()) return;
  if (!member) return showShortToast(translate('alerts').someErrorHappened);
  if (!('id' in member) || (!member.visible && !isStaff())) return sayItIsPrivate();
  reactions.whenOpening?.();
  store.dispatch(setCollapsed(true));
  here()?.push('Member', { data: member, origin: MEMBER_ORIGINS.AUTHOR, from });
}

/**
 * Opens the page of a work's artist. If somebody else uploaded the work, only administrators can see the artist's
 * page. `whenAnswered` runs after the response, before anything opens or shows.
 */
export async function openArtistPage(
  { artist, uploader }: Artwork,
  whenAnswered?: Reactions['whenAnswered'],
) {
  if (artist.user_id !== uploader.user_id && !isStaff()) return sayItIsPrivate();
  await openAuthorPage(uploader.url, translate('screensNames').artwork, { whenAnswered });
}
