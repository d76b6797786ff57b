import { Platform } from 'react-native';

import { logEvent, type EventProperties } from '@/platform/analytics';

import { ANALYTICS_EVENTS_PROPERTIES as PROPERTY, PRODUCT_PLATFORMS, type AnalyticsEvent } from './names';

export const productPlatform = Platform.OS === 'ios' ? PRODUCT_PLATFORMS.IOS : PRODUCT_PLATFORMS.ANDROID;

/** Sends all analytics events. Screens call the functions that are named after what happened instead. */
export function logAnalyticsEvent(event: AnalyticsEvent, properties: EventProperties = {}): void {
  logEvent(event, { ...properties, [PROPERTY.PRODUCT_PLATFORM]: productPlatform });
}

/** Whole seconds since `start`. */
export const secondsSince = (start: number) => Math.round((Date.now() - start) / 1000);

/**
 * Logs the end of a timed event, with the seconds since its start. Without `properties` it repeats those of
 * the start; with `merge` it adds `properties` to them. Call it once.
 */
export type CloseEvent = (event: AnalyticsEvent, properties?: EventProperties, merge?: boolean) => void;

export function logTimedAnalyticsEvent(event: AnalyticsEvent, properties: EventProperties): CloseEvent {
  logAnalyticsEvent(event, properties);
  const start = Date.now();
  return (closingEvent, closingProperties, merge = false) =>
    logAnalyticsEvent(closingEvent, {
      ...(merge || !closingProperties ? properties : {}),
      ...closingProperties,
      [PROPERTY.DURATION]: secondsSince(start),
    });
}
