import { getURL } from '@/environment/environment';
import type { AttributionData, AttributionLinkData } from '@/platform/attribution';
import { getItem, removeItem, setItem } from '@/platform/storage';

import { logReceiveCampaignAttribution } from '../analytics/app-events';
import { CAMPAIGN_TYPES } from '../analytics/names';
import { APP_SCHEME, isSecret, maskSecrets } from './app-link';
import { deepLinkHandler, LAST_LINK, PENDING_LINK } from './deep-link-handler';

const HANDLED_FOR = 5000;
/** The last result, for the developer menu. */
const LAST_RESULT = 'appLaunchUrlData';

/** A campaign's link without a target. */
const isEmptyOnelink = (deepLinkValue?: string, campaign?: string) =>
  campaign === 'general_onelink' || deepLinkValue === APP_SCHEME;

const queryOf = (link: string) => link.split('?')[1] ?? '';

/** The decoded query values of a link, with booleans for "true" and "false". */
export function parseURLParameters(link?: string | null): Record<string, string | boolean> | undefined {
  if (!link) return undefined;
  const entries = [...new URLSearchParams(queryOf(link))];
  return Object.fromEntries(
    entries.map(([key, value]) => [key, value === 'true' || value === 'false' ? value === 'true' : value]),
  );
}

function pairingLink({ link, deviceId, shortSecret, deviceName = '', deviceType }: AttributionData) {
  const query = link
    ? queryOf(link)
    : `deviceId=${deviceId}&shortSecret=${shortSecret}&deviceName=${encodeURIComponent(deviceName)}&deviceType=${deviceType}`;
  return `${getURL()}/add-device?${query}`;
}

const withoutSecrets = (key: string, value: unknown) => {
  if (typeof value !== 'string') return value;
  return isSecret(key) ? '***' : maskSecrets(value);
};

async function keepForDevelopers(result: AttributionLinkData, { deep_link_value, link }: AttributionData) {
  const deeplinkData = parseURLParameters(deep_link_value);
  await setItem(LAST_RESULT, JSON.stringify({ ...result, deeplinkData }, withoutSecrets, 2));
  if (link && !(await getItem(LAST_LINK))) await setItem(LAST_LINK, maskSecrets(link));
}

/** Recently opened links, each with the timer that removes it. */
const handled = new Map<string | undefined, ReturnType<typeof setTimeout>>();

/**
 * Handles a link or an installation that the attribution service reports. At the first start after an
 * installation it reports the same link twice: the second report opens nothing. A pairing link is stored until the new
 * person has signed up.
 */
export async function afDeepLinkHandler(result: AttributionLinkData): Promise<void> {
  const { status, data } = result;
  // Android calls it a success, too, that there was no link, and sends a text.
  if (status !== 'success' || !data || typeof data !== 'object' || data.share) return;

  const { deep_link_value: target } = data;
  if (handled.has(target)) {
    clearTimeout(handled.get(target));
    handled.delete(target);
    if (data.deviceId) await setItem(PENDING_LINK, pairingLink(data));
    return;
  }
  handled.set(
    target,
    setTimeout(() => handled.delete(target), HANDLED_FOR),
  );
  if (data.media_source) logReceiveCampaignAttribution(data, CAMPAIGN_TYPES.EXTERNAL);

  if (data.deviceId && String(data.is_first_launch) === 'true') {
    // The second report of an installation can come too late, or never.
    await setItem(PENDING_LINK, pairingLink(data));
  } else if (isEmptyOnelink(target, data.campaign)) return removeItem(PENDING_LINK);
  // Failure ignored: a full device must still open links.
  await keepForDevelopers(result, data).catch(() => undefined);
  if (target && !data.deviceId) await deepLinkHandler(target);
}
