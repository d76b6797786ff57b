/*
 * Saves artcasts and removes saved ones, keeping the store in step with the service's replies.
 * `toggleArtcastSubscription` picks the path from the store's current list, the artcast's
 * visibility and whether it came by a private link. `save` and `remove` handle ordinary artcasts
 * and can show the change early, while `toggleReceived` handles private links and changes the
 * store only after a confirmation. Each path remembers or reports its result after the request,
 * when the user may already be on another page.
 */
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { isReply } from '@/api/reply';
import { logSubscribeToArtcast } from '@/messaging/analytics/content-events';
import { holdsId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { isAnyPageHeld } from '@/routes/held-pages';
import { rememberPlace } from '@/routes/place';
import { subscribeToArtcast, unsubscribeFromArtcast } from '@/store/my-area';
import { store } from '@/store/store';
import { syncSubscriptions } from '@/store/sync-own-lists';
import { translate } from '@/strings/translate';

import {
  askToRemove,
  changeOnce,
  isConfirmed,
  isHiddenFromViewer,
  sendSubscription,
  type SubscriptionOptions,
} from './channel-subscription';
import { showSubscribedToArtcastAlert } from './show-subscribed-to-artcast-alert';

interface ArtcastSubscriptionOptions extends SubscriptionOptions {
  /** For analytics. */
  origin?: string;
  /** Called after any response to a removal; with a private link only after a success. */
  onRemoved?: () => void;
  /** Shows the change before the response, and reverts it on failure. */
  isOptimistic?: boolean;
}

/** A list that was loaded meanwhile may lack a change that was shown before its response. */
const confirmShown = (artcast: Channel, is_subscribed: boolean) =>
  syncSubscriptions({ ...artcast, is_subscribed });

async function save(artcast: Channel, { origin, isOptimistic }: ArtcastSubscriptionOptions) {
  // Must come before the request, so that the button changes at once; a refusal takes it back
  // below.
  if (isOptimistic) store.dispatch(subscribeToArtcast(artcast));
  logSubscribeToArtcast(artcast, origin);
  // Remembered before waiting, because afterwards it would describe the page that the user has
  // moved to.
  const here = rememberPlace();
  const reply = await sendSubscription(artcast, 'subscribe');
  if (isConfirmed(reply)) {
    if (isOptimistic) confirmShown(artcast, true);
    else store.dispatch(subscribeToArtcast(artcast));
    return showSubscribedToArtcastAlert(artcast, here, origin);
  }
  // Without `isOptimistic` nothing was added yet, so there is nothing to take back.
  if (isOptimistic) store.dispatch(unsubscribeFromArtcast(artcast.id));
  if (!isReply(reply) || !reply?.message) showShortToast(translate('alerts').someErrorHappened);
}

async function remove(artcast: Channel, { onRemoved, isOptimistic }: ArtcastSubscriptionOptions) {
  if (isOptimistic) store.dispatch(unsubscribeFromArtcast(artcast.id));
  const reply = await sendSubscription(artcast, 'unsubscribe');
  // Runs before the reply is examined, so callers can't conclude from it that the artcast was
  // removed.
  onRemoved?.();
  if (isConfirmed(reply)) {
    if (isOptimistic) confirmShown(artcast, false);
    else store.dispatch(unsubscribeFromArtcast(artcast.id));
    return showShortToast(translate('toastMessages').successfullyRemoved);
  }
  // Puts back the artcast that was taken out before the request.
  if (isOptimistic) store.dispatch(subscribeToArtcast(artcast));
  // With `||`, an empty message text also falls back to the general error.
  systemAlert(reply?.message?.text || translate('alerts').someErrorHappened);
}

/** Accepts or returns the artcast of a private link, and opens the list of artcasts. */
async function toggleReceived(artcast: Channel, isSaved: boolean, options: ArtcastSubscriptionOptions) {
  const { transfer, origin, onRemoved, setLeaveOrigin } = options;
  // `isSaved` is the state before the press, so false means that the artcast is being accepted.
  if (!isSaved) logSubscribeToArtcast(artcast, origin);
  const here = rememberPlace();
  const reply = await sendSubscription(artcast, isSaved ? 'unsubscribe' : 'subscribe', transfer);
  const texts = translate('alerts');
  if (!isConfirmed(reply)) return systemAlert(reply?.message?.text || texts.someErrorHappened);

  // Reached only after a confirmation, unlike in `remove`, where it also follows a failure.
  if (isSaved) onRemoved?.();
  store.dispatch(isSaved ? unsubscribeFromArtcast(artcast.id) : subscribeToArtcast(artcast));
  // If the user has left or a page is held, the store change stands but nothing navigates; a toast
  // alone tells the result.
  if (!here() || isAnyPageHeld()) {
    const { successfullyRemoved, favoritesAddedSuccess } = translate('toastMessages');
    return showShortToast(isSaved ? successfullyRemoved : favoritesAddedSuccess);
  }
  // Set before navigating, so that the reason is known when the page is left.
  setLeaveOrigin?.();
  here()?.navigate('MyArtcasts');
  showShortToast(isSaved ? texts.successfullyRemoveTransfer : texts.successfullyAddedTransfer);
}

/** Saves an artcast, or removes it from the saved ones. */
export async function toggleArtcastSubscription(artcast: Channel, options: ArtcastSubscriptionOptions = {}) {
  // Callers that don't pass `isUserAuthorized` are treated as signed in.
  const { transfer, isUserAuthorized = true } = options;
  if (!isUserAuthorized) return showNeedToLoginAlert();

  await changeOnce(artcast.id, async () => {
    // Read inside the task rather than at the call, so the choice follows the store as it is when
    // the task starts.
    const isSaved = holdsId(store.getState().myArea.subscribedArtcasts, artcast.id);
    // Asks first, because a hidden artcast without a private link can't be saved again: the last
    // check below refuses it.
    if (isSaved && isHiddenFromViewer(artcast)) {
      const { removeFromMyArea, questionRemoveArtcast } = translate('alerts');
      const removeIt = () => (transfer ? toggleReceived(artcast, true, options) : remove(artcast, options));
      return askToRemove(artcast, removeFromMyArea, questionRemoveArtcast, removeIt, options.run);
    }
    // Comes before the visibility check, so a private link can also add an artcast that isn't
    // visible.
    if (transfer) return toggleReceived(artcast, isSaved, options);
    if (isSaved) return remove(artcast, options);
    if (artcast.visible) return save(artcast, options);
    systemAlert(translate('alerts').oops, translate('alerts').artcastIsHidden);
  });
}
