import { type CastMedia, receiver, type ReceiverStatus } from '@/platform/cast-receiver';
import { everySecond } from '@/platform/clock';
import { store } from '@/store/store';

import { ReceiverTracker } from './receiver-tracker';

const MOST_ATTEMPTS = 5;

const readPlayer = () => store.getState().videoPlayer;
const aSecond = () =>
  new Promise<void>((resolve) => {
    const stop = everySecond(() => {
      stop();
      resolve();
    });
  });

/** What goes to the receiver, and what its answers mean. It outlives the phone's own player, which is away at times. */
class ReceiverLink {
  private tracker = new ReceiverTracker();
  /** What the receiver was last sent. */
  private sentKey?: string;
  /** Counts what was sent: people go on and come back to a work before its first answer. */
  private sendings = 0;
  /** What a receiver did when it was found, until the phone has sent it anything. */
  private found?: ReceiverStatus;
  private stopListening = () => {};

  holds = (key: string) => this.sentKey === key;
  read = (status: ReceiverStatus) => this.tracker.read(status);

  /** It is gone. */
  forget() {
    this.sentKey = undefined;
    this.found = undefined;
    this.tracker = new ReceiverTracker();
  }

  find(status: ReceiverStatus | undefined) {
    if (!this.sentKey) this.found = status;
  }

  /**
   * Whether the receiver has the work already, from before the app was started again or the connection came back. It
   * is steered from where it is then.
   */
  takeOver(key: string, addresses: (string | undefined)[]): ReceiverStatus['state'] | undefined {
    const { state, url } = this.found ?? {};
    if (!url || state === 'idle' || !addresses.includes(url)) return undefined;
    this.found = undefined;
    this.sentKey = key;
    return state;
  }

  /** Starts as the phone stands at that moment. False when the receiver refuses again and again. */
  async send(key: string, media: Omit<CastMedia, 'isPaused'>): Promise<boolean> {
    this.sentKey = key;
    this.found = undefined;
    this.sendings += 1;
    const sending = this.sendings;
    const isWanted = () => this.holds(key) && this.sendings === sending;
    for (let attempt = 1; attempt <= MOST_ATTEMPTS; attempt++) {
      const isPaused = readPlayer().paused;
      this.tracker.beginLoad(isPaused ? 'paused' : 'playing');
      const isTaken = await receiver.load({ ...media, isPaused }).then(
        () => true,
        () => false,
      );
      // Another work has taken its place, or the receiver is gone.
      if (!isWanted()) return true;
      if (isTaken) {
        this.tracker.endLoad();
        // The person may have pressed a button while it was on its way.
        this.follow(readPlayer().paused);
        return true;
      }
      await aSecond();
      if (!isWanted()) return true;
    }
    return false;
  }

  /** What the phone doesn't show is not to be seen elsewhere. */
  clear() {
    this.forget();
    receiver.clear().catch(() => undefined);
  }

  /** Pauses and plays with the phone. */
  follow(isPaused: boolean) {
    const { tracker } = this;
    if (!tracker.expect(isPaused ? 'paused' : 'playing')) return;
    (isPaused ? receiver.pause() : receiver.play()).then(
      () => tracker.answer(true),
      () => tracker.answer(false),
    );
  }

  /** The phone's player is away: nobody but the store tells then that something else on the phone began to play. */
  standAlone() {
    let wasPaused = readPlayer().paused;
    this.stopListening = store.subscribe(() => {
      const isPaused = readPlayer().paused;
      if (this.sentKey && isPaused !== wasPaused) this.follow(isPaused);
      wasPaused = isPaused;
    });
  }

  /** It is back. */
  hearPlayer = () => this.stopListening();

  end() {
    this.forget();
    // One that doesn't answer is gone anyway.
    receiver.end().catch(() => undefined);
  }
}

export const receiverLink = new ReceiverLink();
