/** The client of the product-analytics service. It never keeps a caller waiting and never throws. */
import { recordForService } from '../service-records';

export type EventValue = string | number | string[] | null | undefined;
export type EventProperties = Record<string, EventValue>;

type Values = Record<string, Exclude<EventValue, null>>;

/** One batch of changes to what the service knows of a person. */
export interface UserChanges {
  set?: Values;
  /** Only where there is no value yet. */
  setOnce?: Values;
  /** Adds to a number. */
  add?: Record<string, number>;
  /** Adds to the end of a list. */
  append?: Values;
  /** Adds to the end of a list that doesn't hold the value yet. */
  postInsert?: Values;
}

/** What a browser records in place of sending it. */
export type AnalyticsRecord =
  { event: string; properties: EventProperties } | { userChanges: UserChanges } | { userId: string | null };

const record = (entry: AnalyticsRecord) => recordForService('analytics', entry);

/** Starts the client with the key of the project that its events belong to. */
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

/** What follows belongs to nobody, until the next person is set. */
export function forgetAnalyticsUser(): void {
  record({ userId: null });
}

/** Sends what still waits. */
export function flushAnalytics(): void {}
