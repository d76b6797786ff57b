/*
 * Logs attempts to pair a display and the pairings that succeed. Each function raises its own
 * counter and then sends an event, so a caller must report the attempt and the success separately
 * to have both counted.
 */
import { changeUserProperties } from '@/platform/analytics';

import { logAnalyticsEvent } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
  DISPLAY_ORIGINS,
} from './names';

export function logPairDisplay(origin: string = DISPLAY_ORIGINS.DISPLAYS): void {
  changeUserProperties({ add: { [USER.NUMBER_OF_PAIRED_ATTEMPTS]: 1 } });
  logAnalyticsEvent(EVENT.PAIR_DISPLAY, { [PROPERTY.ORIGIN]: origin });
}

export function logPairedDisplaySuccessfully(pairMethod: string): void {
  changeUserProperties({ add: { [USER.NUMBER_OF_DISPLAYS_PAIRED]: 1 } });
  logAnalyticsEvent(EVENT.DISPLAY_PAIRED_SUCCESSFULLY, { [PROPERTY.PAIR_METHOD]: pairMethod });
}
