import { getUserData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import { isAdmin } from '@/models/roles';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { oneAtATime } from './one-at-a-time';
import { toggleSubscribedMember } from './toggle-subscribed-member';

/** Artists whose works somebody else puts up have no page to follow, and nobody follows themselves. */
export const canFollowArtist = ({ artist, uploader }: Artwork, userId?: number) =>
  Boolean(
    artist.user_id && artist.user_id !== userId && artist.user_id === uploader.user_id && uploader.visible,
  );

const onceForEach = oneAtATime();

/** Follows a work's artist, or asks whether to stop. The context says where the toast leads from. */
export const followArtist = ({ uploader }: Artwork, context?: string) =>
  onceForEach(uploader.user_id, async () => {
    const member = uploader.url ? await getUserData(uploader.url) : undefined;
    if (!member) return showShortToast(translate('alerts').someErrorHappened);
    if (!member.visible && !isAdmin(store.getState().userData.role_id)) {
      return systemAlert(translate('alerts').sorry, translate('memberAboutPage').memberIsPrivateFollow);
    }
    await toggleSubscribedMember({ ...member, id: uploader.user_id }, false, context);
  });
