import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { decodeName, readAppLink } from '@/messaging/links/app-link';
import { UNIVERSAL_LINKS_PATHES } from '@/environment/linked-pages';
import { getItem, removeItem } from '@/platform/storage';
import type { DeviceParams } from '@/routes/route-params';

const { PAIRING, ART_GIFT } = UNIVERSAL_LINKS_PATHES;

/** The display from the link that brought a new member here. Removes the pending link; links of other kinds stay. */
export async function takePendingPairing(): Promise<DeviceParams | undefined> {
  const link = await getItem(PENDING_LINK);
  if (!link || !(link.includes(PAIRING) || link.includes(ART_GIFT))) return undefined;
  await removeItem(PENDING_LINK);
  const display: DeviceParams = Object.fromEntries(readAppLink(link)?.query ?? []);
  const { deviceName } = display;
  return { ...display, ...(deviceName && { deviceName: decodeName(deviceName, decodeURIComponent) }) };
}
