import type { CloseEvent } from '@/messaging/analytics/log-analytics-event';

/** Why a page is left; null or undefined if the reason has no name. */
export type LeaveOrigin = string | null | undefined;

/**
 * A reason counts only if the page is left within this time: one that led nowhere says nothing about a later exit.
 */
const REASON_HOLDS_MS = 2000;

/** One visit of a page: logs one view and one leave event, however many signals report either. */
export class PageVisit {
  private close?: CloseEvent;
  private reason?: { origin: LeaveOrigin; givenAt: number };

  begin(logView: () => CloseEvent) {
    this.close ??= logView();
  }

  /** Call this right before whatever leaves the page. */
  setReason = (origin?: LeaveOrigin) => {
    this.reason = { origin, givenAt: Date.now() };
  };

  /** `otherwise` applies if no reason was set. */
  end(otherwise: LeaveOrigin, describe: (origin?: string) => Parameters<CloseEvent>) {
    const isGiven = this.reason && Date.now() - this.reason.givenAt < REASON_HOLDS_MS;
    const origin = isGiven ? this.reason?.origin : otherwise;
    this.reason = undefined;
    this.close?.(...describe(origin ?? undefined));
    this.close = undefined;
  }
}
