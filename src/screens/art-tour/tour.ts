import type { ArtTourPage } from '@/models/art-tour-params';
import type { Supply } from './supply';

/** So many pages lie ready ahead of the one shown. */
const AHEAD = 5;

interface TourState {
  pages: ArtTourPage[];
  hasEnded: boolean;
  /** The service didn't answer; the next swipe, or the person, asks again. */
  hasFailed: boolean;
}

/** The pages of one tour, as far as they are known. Pages are only ever added at the end. */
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

  /** Loads until enough pages lie ahead of this one. */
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
