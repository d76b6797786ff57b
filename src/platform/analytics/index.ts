/** The client of the product-analytics service. Calls don't block and never throw. */
import { recordForService } from '../service-records';

export type EventValue = string | number | string[] | null | undefined;
export type EventProperties = Record<string, EventValue>;

type Values = Record<string, Exclude<EventValue, null>>;

/** One batch of changes to the user's properties. */
export interface UserChanges {
  set?: Values;
  /** Sets only properties without a value. */
  setOnce?: Values;
  /** Adds to a number. */
  add?: Record<string, number>;
  /** Appends to a list. */
  append?: Values;
  /** Appends to a list, unless it contains the value already. */
  postInsert?: Values;
}

/** What the browser form records instead of sending it. */
export type AnalyticsRecord =
  { event: string; properties: EventProperties } | { userChanges: UserChanges } | { userId: string | null };

const record = (entry: AnalyticsRecord) => recordForService('analytics', entry);

/** `projectKey` names the analytics project that receives the events. */
export function startAnalytics(_projectKey: string): void {}

export function logEvent(event: string, properties: EventProperties): void {
  record({ event, properties });
}

export function setAnalyticsUser(userId: string): void {
  record({ userId });
}

export function changeUserProperties(userChanges: UserChanges): void {
  record({ userChanges });
}

/** Events that follow are anonymous until `setAnalyticsUser` is called again. */
export function forgetAnalyticsUser(): void {
  record({ userId: null });
}

/** Sends all queued events now. */
export function flushAnalytics(): void {}
