import { Platform } from 'react-native';

import { logEvent, type EventProperties } from '@/platform/analytics';

import { ANALYTICS_EVENTS_PROPERTIES as PROPERTY, PRODUCT_PLATFORMS, type AnalyticsEvent } from './names';

export const productPlatform = Platform.OS === 'ios' ? PRODUCT_PLATFORMS.IOS : PRODUCT_PLATFORMS.ANDROID;

/** The one way out for analytics events. Screens call the operation that is named after what happened. */
export function logAnalyticsEvent(event: AnalyticsEvent, properties: EventProperties = {}): void {
  logEvent(event, { ...properties, [PROPERTY.PRODUCT_PLATFORM]: productPlatform });
}

/** Whole seconds since `start`. */
export const secondsSince = (start: number) => Math.round((Date.now() - start) / 1000);

/**
 * Logs the event that ends a timed one, with the seconds between them. Without properties of its own it
 * repeats those of the first event; with `merge` it lays its own over them. To be called once.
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
