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

/** Sends commands to the cast receiver and interprets its status. */
class ReceiverLink {
  private tracker = new ReceiverTracker();
  /** `mediaKey` of the work that was last sent. */
  private sentKey?: string;
  /** Tells sendings of the same work apart: people may leave it and come back before the first response. */
  private sendings = 0;
  /** The receiver's status on connecting; cleared once the phone has sent it anything. */
  private found?: ReceiverStatus;
  /** The receiver's sound, or what it is to become with the first work. */
  isMuted = true;

  holds = (key: string) => this.sentKey === key;
  read = (status: ReceiverStatus) => this.tracker.read(status);

  /** Resets all state: the connection, or the work on the receiver, is gone. */
  forget() {
    this.sentKey = undefined;
    this.found = undefined;
    this.tracker = new ReceiverTracker();
  }

  find(status: ReceiverStatus | undefined) {
    if (this.sentKey) return;
    this.found = status;
    if (status?.url) this.isMuted = status.isMuted;
  }

  /**
   * If the receiver already plays this work (the app was restarted, or the connection was lost for a while), takes
   * control of it without loading it again, and returns its state.
   */
  takeOver(key: string, addresses: (string | undefined)[]): ReceiverStatus['state'] | undefined {
    const { state, url } = this.found ?? {};
    if (!url || state === 'idle' || !addresses.includes(url)) return undefined;
    this.found = undefined;
    this.sentKey = key;
    return state;
  }

  /** Loads the work, playing or paused like the phone. False when every attempt failed. */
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
      // Replaced by another work, or disconnected.
      if (!isWanted()) return true;
      if (isTaken) {
        this.tracker.endLoad();
        // Play or pause may have been pressed during the request.
        this.follow(readPlayer().paused);
        this.sendVolume();
        return true;
      }
      await aSecond();
      if (!isWanted()) return true;
    }
    return false;
  }

  /** Takes the work off the TV, for works that the phone itself covers or can't show. */
  clear() {
    this.forget();
    receiver.clear().catch(() => undefined);
  }

  /** Sends play or pause, unless the receiver is in that state already. */
  follow(isPaused: boolean) {
    const { tracker } = this;
    if (!tracker.expect(isPaused ? 'paused' : 'playing')) return;
    (isPaused ? receiver.pause() : receiver.play()).then(
      () => tracker.answer(true),
      () => tracker.answer(false),
    );
  }

  mute(isMuted: boolean) {
    if (this.isMuted === isMuted) return;
    this.isMuted = isMuted;
    if (this.sentKey) this.sendVolume();
  }

  private sendVolume() {
    // Some receivers refuse to change their volume; that is no reason to stop.
    receiver.setVolume(this.isMuted ? 0 : 1).catch(() => undefined);
  }

  end() {
    this.forget();
    // A receiver that doesn't respond is gone anyway.
    receiver.end().catch(() => undefined);
  }
}

export const receiverLink = new ReceiverLink();
