import type { ArtTourPage } from '@/models/art-tour-params';
import type { Supply } from './supply';

/** How many pages are loaded ahead of the current one. */
const AHEAD = 5;

interface TourState {
  pages: ArtTourPage[];
  hasEnded: boolean;
  /** The last request failed; the next swipe or a press on retry repeats it. */
  hasFailed: boolean;
}

/** The loaded pages of one tour. Pages are only ever added at the end. */
export class Tour {
  private state: TourState = { pages: [], hasEnded: false, hasFailed: false };
  private isLoading = false;
  private shown = 0;
  private onChange?: () => void;

  constructor(private supply: Supply) {}

  getState = () => this.state;

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
    };
  };

  private set(change: Partial<TourState>) {
    this.state = { ...this.state, ...change };
    this.onChange?.();
  }

  private get isShort() {
    const { pages, hasEnded } = this.state;
    return !hasEnded && this.shown >= pages.length - AHEAD;
  }

  /** Loads until there are enough pages after this one. */
  see = async (index: number) => {
    this.shown = index;
    if (this.isLoading) return;
    this.isLoading = true;
    while (this.isShort) {
      if (this.state.hasFailed) this.set({ hasFailed: false });
      const pages = await this.supply().catch(() => undefined);
      if (pages === 'end') this.set({ hasEnded: true });
      else if (pages) this.set({ pages: [...this.state.pages, ...pages] });
      else {
        this.set({ hasFailed: true });
        break;
      }
    }
    this.isLoading = false;
  };
}
