import { deepLinkHandler, PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { UNIVERSAL_LINKS_PATHES } from '@/environment/linked-pages';
import { getItem, removeItem } from '@/platform/storage';
import { isForYouLayout } from '@/store/for-you-layout';

const { PAIRING, ART_GIFT } = UNIVERSAL_LINKS_PATHES;

/** Opens the link that the user followed before signing in. */
export async function handleDeepLinkOnScreen(fromSignup: boolean) {
  const link = await getItem(PENDING_LINK);
  if (!link) return;
  const pairsDisplay = link.includes(PAIRING) || link.includes(ART_GIFT);
  // Left in storage: the "ReadyToPlay" screen reads it and pairs the display.
  if (fromSignup && pairsDisplay && isForYouLayout()) return deepLinkHandler(link, { fromSignup: true });
  await removeItem(PENDING_LINK);
  return deepLinkHandler(link);
}
