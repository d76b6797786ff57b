import { getUserData } from '@/api/content';
import { MEMBER_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { isAdmin } from '@/models/roles';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';

const sayItIsPrivate = () =>
  systemAlert(translate('alerts').sorry, translate('memberAboutPage').memberIsPrivate);

/**
 * Opens the page of a work's artist. An artist whose works somebody else puts up has none that others may
 * see; administrators see all. `whenAnswered` runs before anything opens or shows.
 */
export async function openArtistPage({ artist, uploader }: Artwork, whenAnswered?: () => void) {
  const isStaff = isAdmin(store.getState().userData.role_id);
  if (artist.user_id !== uploader.user_id && !isStaff) return sayItIsPrivate();

  const member = uploader.url ? await getUserData(uploader.url) : undefined;
  whenAnswered?.();
  if (!member) return showShortToast(translate('alerts').someErrorHappened);
  if (!member.visible && !isStaff) return sayItIsPrivate();
  store.dispatch(setCollapsed(true));
  NavigationService.push('Member', {
    data: member,
    origin: MEMBER_ORIGINS.AUTHOR,
    from: translate('screensNames').artwork,
  });
}
