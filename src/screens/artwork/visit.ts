import type { CloseEvent } from '@/messaging/analytics/log-analytics-event';
import { ANALYTICS_EVENTS, ANALYTICS_EVENTS_PROPERTIES } from '@/messaging/analytics/names';

/** Why a page is left; null where no reason has a name. */
export type LeaveOrigin = string | null;

/** What takes the person away does so at once; a reason that led nowhere says nothing of a later leaving. */
const REASON_HOLDS_MS = 2000;

/** One look at a page: one event when it begins and one when it ends, however many signals tell of either. */
export class Visit {
  private close?: CloseEvent;
  private reason?: { origin: LeaveOrigin; givenAt: number };

  begin(logView: () => CloseEvent) {
    this.close ??= logView();
  }

  /** Whatever takes the person away says so just before. */
  setReason = (origin: LeaveOrigin) => {
    this.reason = { origin, givenAt: Date.now() };
  };

  /** Nobody may have given a reason; then it is this one. */
  end(otherwise?: LeaveOrigin) {
    const isGiven = this.reason && Date.now() - this.reason.givenAt < REASON_HOLDS_MS;
    const origin = isGiven ? this.reason?.origin : otherwise;
    this.reason = undefined;
    this.close?.(
      ANALYTICS_EVENTS.LEAVE_ARTWORK_INFO,
      { [ANALYTICS_EVENTS_PROPERTIES.ORIGIN]: origin ?? undefined },
      true,
    );
    this.close = undefined;
  }
}
