import type { ReceiverStatus } from '@/platform/cast-receiver';

type Running = 'playing' | 'paused';

/**
 * Makes sense of what a receiver tells. That is always a little late: what it says of the work before, or against a
 * command that it hasn't followed yet, means nothing.
 */
export class ReceiverTracker {
  private isLoading = false;
  private hasBegun = false;
  private known?: Running;
  private expected?: Running;
  /** Commands on their way. */
  private unanswered = 0;

  /** A work goes out. */
  beginLoad(state: Running) {
    this.isLoading = true;
    this.hasBegun = false;
    this.known = undefined;
    this.expected = state;
  }

  /** The receiver has taken it, or refused. */
  endLoad() {
    this.isLoading = false;
  }

  /** Whether the receiver has to be told to change to this state. */
  expect(state: Running): boolean {
    if (!this.expected && this.known === state) return false;
    this.expected = state;
    this.unanswered += 1;
    return true;
  }

  /** What the receiver says counts again once it has done the last command, or refused it. */
  answer(isTaken: boolean) {
    this.unanswered -= 1;
    if (this.unanswered || this.isLoading) return;
    if (!isTaken || this.known === this.expected) this.expected = undefined;
  }

  read({ state, hasFinished }: ReceiverStatus): Running | 'ended' | undefined {
    if (this.isLoading) return undefined;
    if (state === 'idle') {
      // It stays idle, and says so again and again.
      const hasEnded = this.hasBegun && hasFinished;
      this.hasBegun = false;
      return hasEnded ? 'ended' : undefined;
    }
    this.hasBegun = true;
    if (state === 'loading' || (this.expected && state !== this.expected)) return undefined;
    // Before its answer that may be old: after two quick presses it stands as it did before them.
    if (!this.unanswered) this.expected = undefined;
    this.known = state;
    return state;
  }
}
