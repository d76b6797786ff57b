import type { ReceiverStatus } from '@/platform/cast-receiver';

type Running = 'playing' | 'paused';

/**
 * Filters a receiver's status reports. They lag behind: ignored are those about the previous work, and those that
 * contradict a command still under way.
 */
export class ReceiverTracker {
  private isLoading = false;
  private hasBegun = false;
  private known?: Running;
  private expected?: Running;
  /** Commands without a response yet. */
  private unanswered = 0;

  /** Call before a load request. */
  beginLoad(state: Running) {
    this.isLoading = true;
    this.hasBegun = false;
    this.known = undefined;
    this.expected = state;
  }

  /** Call when the load request has succeeded. */
  endLoad() {
    this.isLoading = false;
  }

  /** Whether a command is needed to reach this state; if so, counts it as sent. */
  expect(state: Running): boolean {
    if (!this.expected && this.known === state) return false;
    this.expected = state;
    this.unanswered += 1;
    return true;
  }

  /** Call with each command's response. Reports count again once the last command was carried out or refused. */
  answer(isTaken: boolean) {
    this.unanswered -= 1;
    if (this.unanswered || this.isLoading) return;
    if (!isTaken || this.known === this.expected) this.expected = undefined;
  }

  read({ state, hasFinished }: ReceiverStatus): Running | 'ended' | undefined {
    if (this.isLoading) return undefined;
    if (state === 'idle') {
      // An idle receiver repeats this report: the end must be returned only once.
      const hasEnded = this.hasBegun && hasFinished;
      this.hasBegun = false;
      return hasEnded ? 'ended' : undefined;
    }
    this.hasBegun = true;
    if (state === 'loading' || (this.expected && state !== this.expected)) return undefined;
    // A matching report may date from before two quick presses, so `expected` stays until all commands are answered.
    if (!this.unanswered) this.expected = undefined;
    this.known = state;
    return state;
  }
}
