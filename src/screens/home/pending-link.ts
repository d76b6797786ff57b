import { deepLinkHandler, PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { UNIVERSAL_LINKS_PATHES } from '@/environment/linked-pages';
import { getItem, removeItem } from '@/platform/storage';
import { isForYouLayout } from '@/store/for-you-layout';

const { PAIRING, ART_GIFT } = UNIVERSAL_LINKS_PATHES;

/** Opens the link that brought the person here before they had signed in. */
export async function handleDeepLinkOnScreen(fromSignup: boolean) {
  const link = await getItem(PENDING_LINK);
  if (!link) return;
  const pairsDisplay = link.includes(PAIRING) || link.includes(ART_GIFT);
  // The screen that says "ready to play" takes this one and pairs the display.
  if (fromSignup && pairsDisplay && isForYouLayout()) return deepLinkHandler(link, { fromSignup: true });
  await removeItem(PENDING_LINK);
  return deepLinkHandler(link);
}
