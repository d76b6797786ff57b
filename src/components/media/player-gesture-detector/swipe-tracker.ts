import { type SharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { recognise, type Swipe, type SwipeRoads, thresholdsIn } from './swipes';

/** Touches in the bottom strip of this height belong to the controls there. */
const DEAD_STRIP = 20;
const CLOSE = { duration: 150 };
const SLIDE_IN = { duration: 500 };
const SPRING_BACK_DELAY = 100;
const CLOSED_AFTER = 100;
const COOL_DOWN = 1000;
const RESET_AFTER = 1000;

interface Drag {
  translationX: number;
  translationY: number;
  /** From the top of the content. */
  y: number;
}

export interface SwipeRules {
  window: { width: number; height: number };
  roads: SwipeRoads;
  onPrevious: () => void;
  onNext: () => void;
  onClose: () => void;
}

/** Tracks one drag after another, and moves the content along. */
export class SwipeTracker {
  private height = 0;
  private swipe?: Swipe;
  private isCoolingDown = false;
  private timers = new Set<ReturnType<typeof setTimeout>>();
  private reset?: ReturnType<typeof setTimeout>;

  constructor(
    private x: SharedValue<number>,
    private y: SharedValue<number>,
  ) {}

  measure(height: number) {
    this.height = height;
  }

  dispose = () => this.timers.forEach(clearTimeout);

  private after(delay: number, run: () => void) {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      run();
    }, delay);
    this.timers.add(timer);
    return timer;
  }

  private isInReach = (drag: Drag) => drag.y <= this.height - DEAD_STRIP;

  move(drag: Drag, { window, roads }: SwipeRules) {
    if (!this.isInReach(drag)) return;
    clearTimeout(this.reset);
    const travel = { x: drag.translationX, y: drag.translationY };
    this.swipe = recognise(this.swipe, travel, thresholdsIn(window), roads);
    if (this.swipe === 'BOTTOM_SWIPE') this.y.set(Math.max(0, travel.y));
    else if (roads.sideways) this.x.set(travel.x);
  }

  private springBack = () => this.x.set(withDelay(SPRING_BACK_DELAY, withTiming(0)));

  release(drag: Drag, { window, roads, onPrevious, onNext, onClose }: SwipeRules) {
    if (!this.isInReach(drag)) return;
    const { translationX: dx, translationY: dy } = drag;
    const threshold = thresholdsIn(window);
    if (this.swipe === 'BOTTOM_SWIPE') {
      if (this.isCoolingDown || dy < threshold.y) return this.springBack();
      this.y.set(withTiming(window.height, CLOSE));
      this.after(CLOSED_AFTER, onClose);
      return;
    }
    // False past the first and the last item, where `recognise` finds no swipe.
    const isOnItsWay = this.swipe === (dx > 0 ? 'LEFT_SWIPE' : 'RIGHT_SWIPE');
    if (!roads.sideways || !isOnItsWay || Math.abs(dx) < threshold.x || this.isCoolingDown) {
      return this.springBack();
    }
    // The next item slides in from the side that this one has left.
    this.x.set(dx > 0 ? -window.width : window.width);
    if (this.swipe === 'LEFT_SWIPE') onPrevious();
    if (this.swipe === 'RIGHT_SWIPE') onNext();
  }

  /** Call this after every gesture, even one that never became a drag. */
  settle({ roads }: SwipeRules) {
    const done = this.swipe;
    this.swipe = undefined;
    if (!done) {
      clearTimeout(this.reset);
      this.reset = this.after(RESET_AFTER, () => {
        this.x.set(0);
        this.y.set(0);
      });
      return;
    }
    if (done === 'BOTTOM_SWIPE') {
      // Sideways, too: few swipes go straight down.
      [this.x, this.y].forEach((offset) => offset.set(roads.down ? withTiming(0, CLOSE) : 0));
    } else {
      this.x.set(withTiming(0, SLIDE_IN));
    }
    this.isCoolingDown = true;
    this.after(COOL_DOWN, () => {
      this.isCoolingDown = false;
    });
  }
}
