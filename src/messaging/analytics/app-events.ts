/** Installing, opening and closing the app. */
import { getFullVersion } from '@/environment/environment';
import { changeUserProperties } from '@/platform/analytics';
import { logAttributionEvent, type AttributionData } from '@/platform/attribution';
import { store } from '@/store/store';

import { today } from './dates';
import { logAnalyticsEvent, logTimedAnalyticsEvent, type CloseEvent } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
  type CAMPAIGN_TYPES,
} from './names';
import { transformBoolean, whenGiven } from './payloads';

/** The campaign that led to the installation. */
export interface Campaign {
  campaign?: string;
  adSet?: string;
  adName?: string;
  mediaSource?: string;
}

/**
 * Used for both installation events, so that the attribution service and the analytics describe a
 * campaign with the same four properties.
 */
const campaignProperties = ({ campaign, adSet, adName, mediaSource }: Campaign) =>
  whenGiven({
    [PROPERTY.CAMPAIGN_NAME]: campaign,
    [PROPERTY.AD_SET]: adSet,
    [PROPERTY.AD_NAME]: adName,
    [PROPERTY.MEDIA_SOURCE]: mediaSource,
  });

export function logInstallApp(isEmulator: boolean, storedVersion: string | null): void {
  changeUserProperties({ set: { [USER.INSTALL_DATE]: today() } });
  // It is an update only if a version was stored and differs from the running one. With null, as
  // with the same version, "Is Update" is "False".
  logAnalyticsEvent(EVENT.APP_INSTALL, {
    [PROPERTY.IS_EMULATOR]: transformBoolean(isEmulator),
    [PROPERTY.IS_UPDATE]: transformBoolean(!!storedVersion && storedVersion !== getFullVersion()),
  });
}

/** Reports the installation to the attribution service; without a campaign when the person came by themselves. */
export function logAppsflyerInstallApp(campaign: Campaign = {}): void {
  logAttributionEvent(EVENT.APP_INSTALL, campaignProperties(campaign));
}

export function logReceiveInstallAttribution(campaign: Campaign): void {
  // `setOnce` is for the one campaign that won the person, which later ones must not replace;
  // `append` adds to the list of all campaigns that reached them.
  changeUserProperties({
    setOnce: { [USER.USER_CONVERTED_BY_CAMPAIGN]: campaign.campaign },
    append: { [USER.CAMPAIGNS_ACTIVATED_BY_USER]: campaign.campaign },
  });
  logAnalyticsEvent(EVENT.RECEIVE_INSTALL_ATTRIBUTION, campaignProperties(campaign));
}

/**
 * The values of the table, not its keys.
 */
type CampaignType = (typeof CAMPAIGN_TYPES)[keyof typeof CAMPAIGN_TYPES];

export function logReceiveCampaignAttribution(
  { campaign, media_source: mediaSource }: AttributionData,
  type: CampaignType,
): void {
  // Adds to the list only: a campaign that reaches someone who has the app already does not count
  // as the one that converted them.
  changeUserProperties({ append: { [USER.CAMPAIGNS_ACTIVATED_BY_USER]: campaign } });
  logAnalyticsEvent(
    EVENT.RECEIVE_CAMPAIGN_ATTRIBUTION,
    whenGiven({
      [PROPERTY.CAMPAIGN_NAME]: campaign,
      [PROPERTY.CAMPAIGN_TYPE]: type,
      [PROPERTY.MEDIA_SOURCE]: mediaSource,
    }),
  );
}

/** Returns the function that logs "Close App". */
export function logOpenApp(origin?: string | null): CloseEvent {
  // Reads the id that the store holds at this moment. For a person who is loaded later,
  // `initAmplitude` sets the same property.
  changeUserProperties({ set: { [USER.ORVO_ID]: store.getState().userData.id } });
  changeUserProperties({
    set: { [USER.LAST_APP_OPEN]: today() },
    add: { [USER.TOTAL_NUMBER_OF_APP_OPENS]: 1 },
  });
  // The time of day is the local hour, from 0 to 23. The returned function counts the seconds from
  // here; called without properties it repeats this hour and origin, called with an empty object
  // it logs the duration and the platform alone.
  return logTimedAnalyticsEvent(EVENT.OPEN_APP, {
    [PROPERTY.TIME_OF_DAY]: new Date().getHours(),
    ...whenGiven({ [PROPERTY.ORIGIN]: origin }),
  });
}
