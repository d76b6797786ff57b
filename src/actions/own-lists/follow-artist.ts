import { getMemberOrRefusal } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import { isAdmin } from '@/models/roles';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { oneAtATime } from '../timing/one-at-a-time';
import { toggleSubscribedMember } from './toggle-subscribed-member';

/** False for artists whose works somebody else uploaded (they have no page), and for the user's own works. */
export const canFollowArtist = ({ artist, uploader }: Artwork, userId?: number) =>
  Boolean(
    artist.user_id && artist.user_id !== userId && artist.user_id === uploader.user_id && uploader.visible,
  );

const onceForEach = oneAtATime();

/**
 * Follows a work's artist. If already followed, asks whether to stop, without a request first: people may leave the
 * page during a wait. `context` tells the toast's link where it was pressed.
 */
export const followArtist = ({ uploader, artist }: Artwork, context?: string) =>
  onceForEach(uploader.user_id, async () => {
    const followed = store.getState().myArea.subscribedMembers.find(({ id }) => id === uploader.user_id);
    if (followed) return toggleSubscribedMember({ display_name: artist.display_name, ...followed });

    const here = rememberPlace();
    const member = uploader.url ? await getMemberOrRefusal(uploader.url) : undefined;
    if (!member) return showShortToast(translate('alerts').someErrorHappened);
    if (!('id' in member) || (!member.visible && !isAdmin(store.getState().userData.role_id))) {
      const { memberIsPrivateFollow } = translate('memberAboutPage');
      return here()
        ? systemAlert(translate('alerts').sorry, memberIsPrivateFollow)
        : showShortToast(memberIsPrivateFollow);
    }
    await toggleSubscribedMember({ ...member, id: uploader.user_id }, false, context);
  });
