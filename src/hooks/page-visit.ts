import type { CloseEvent } from '@/messaging/analytics/log-analytics-event';

/** Why a page is left; none where the reason has no name. */
export type LeaveOrigin = string | null | undefined;

/** What takes the person away does so at once; a reason that led nowhere says nothing of a later leaving. */
const REASON_HOLDS_MS = 2000;

/** One look at a page: one event when it begins and one when it ends, however many signals tell of either. */
export class PageVisit {
  private close?: CloseEvent;
  private reason?: { origin: LeaveOrigin; givenAt: number };

  begin(logView: () => CloseEvent) {
    this.close ??= logView();
  }

  /** Whatever takes the person away says so just before. */
  setReason = (origin?: LeaveOrigin) => {
    this.reason = { origin, givenAt: Date.now() };
  };

  /** Nobody may have given a reason; then it is `otherwise`. */
  end(otherwise: LeaveOrigin, describe: (origin?: string) => Parameters<CloseEvent>) {
    const isGiven = this.reason && Date.now() - this.reason.givenAt < REASON_HOLDS_MS;
    const origin = isGiven ? this.reason?.origin : otherwise;
    this.reason = undefined;
    this.close?.(...describe(origin ?? undefined));
    this.close = undefined;
  }
}
