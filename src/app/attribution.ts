/*
 * Connects the attribution library to the app's links and analytics. Both kinds of result go to
 * the same link handler, but an install conversion does so only on the first launch and is also
 * logged.
 */
import { ATTRIBUTION, ATTRIBUTION_LINK_HOSTS } from '@/environment/settings';
import { logAppsflyerInstallApp, logReceiveInstallAttribution } from '@/messaging/analytics/app-events';
import { afDeepLinkHandler } from '@/messaging/links/attribution-links';
import {
  onAttributionLink,
  onInstallConversion,
  startAttribution,
  type AttributionLinkData,
} from '@/platform/attribution';

/** The first start after an installation: opens the link and logs the campaign that brought the person. */
function handleInstallConversion(result: AttributionLinkData) {
  const { status, data } = result;
  // `String` accepts the flag both as a boolean and as a text.
  if (status !== 'success' || !data || String(data.is_first_launch) !== 'true') return;
  void afDeepLinkHandler(result);
  // Any other `af_status` opens the link but logs nothing.
  if (data.af_status === 'Organic') {
    logAppsflyerInstallApp();
  } else if (data.af_status === 'Non-organic') {
    const { af_adset: adSet, af_ad: adName, campaign, media_source: mediaSource } = data;
    const source = { adSet, adName, campaign, mediaSource };
    logAppsflyerInstallApp(source);
    logReceiveInstallAttribution(source);
  }
}

export function followAttribution(): () => void {
  // The listeners are registered before the start, so that an early result finds them; they can be
  // removed even if the start throws.
  const stops = [
    onInstallConversion(handleInstallConversion),
    onAttributionLink((result) => void afDeepLinkHandler(result)),
  ];
  try {
    startAttribution({ ...ATTRIBUTION, linkHosts: ATTRIBUTION_LINK_HOSTS });
  } catch {
    // The app works without attribution.
  }
  return () => stops.forEach((stop) => stop());
}
