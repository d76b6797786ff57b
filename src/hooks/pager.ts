import { awaitedUntil } from '@/api/awaited';
import { holdsId, uniqueById } from '@/models/by-id';

export interface Identified {
  id: number | string;
}

/** Returns up to `limit` items from `offset` on: none at the end of the list, undefined if the request failed. */
export type PageSource<Item> = (limit: number, offset: number, load: number) => Promise<Item[] | undefined>;

export interface PagingInputs<Item> {
  /** What the screen shows now. A single list takes items from all sources; several lists have one source each. */
  lists: Item[][];
  setters: ((items: Item[]) => void)[];
  sources: PageSource<Item>[];
  pageSize: number;
  load: number;
}

export interface PagingFlags {
  loadingMore: boolean;
  refreshing: boolean;
  loaded: boolean;
  endReached: boolean;
  /** The first page failed to load: there is nothing to show, and the list may or may not be empty. */
  hasFailed: boolean;
  /** A further page failed to load: the list is incomplete until somebody retries. */
  isPageMissing: boolean;
}

/** What a source has delivered so far; the list may have more items, or lack some of these. */
interface Progress {
  delivered: Set<Identified['id']>;
  hasEnded: boolean;
}

/**
 * Items that others put into a list are requested again, to find the first missing one: at most this many at once.
 */
const MOST_CAUGHT_UP = 200;

const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0;

const IDLE = { loadingMore: false, refreshing: false, isPageMissing: false };

/**
 * The paging of one screen. Its flags change synchronously, not after a render: two end-reached events in one frame
 * send one request.
 */
export class ListPager<Item extends Identified> {
  private flags: PagingFlags;
  private progress = new Map<number, Progress>();
  /** Incremented to invalidate running requests: a late response may belong to another filter. */
  private beginnings = 0;
  /** Aborts requests whose response nobody needs any more. */
  private reading = new AbortController();
  private nextPage?: Promise<void>;
  /** Items removed from the lists since the first page was requested. */
  private removed = new Set<Identified['id']>();
  /** Higher than the number of `removed` if some came back and were removed again. */
  private removals = 0;
  private onChange?: () => void;

  constructor(
    private inputs: PagingInputs<Item>,
    /** Called when a page failed to load and the list stays as it is. */
    private sayItFailed: () => void = () => {},
  ) {
    this.flags = { ...IDLE, loaded: inputs.lists.every(isFilled), endReached: false, hasFailed: false };
  }

  private set(change: Partial<PagingFlags>) {
    this.flags = { ...this.flags, ...change };
    this.onChange?.();
  }

  getFlags = () => this.flags;

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
      this.end();
      this.set(IDLE);
    };
  };

  /** Aborts running requests and ignores their responses. */
  private end() {
    this.beginnings++;
    this.reading.abort();
    this.reading = new AbortController();
  }

  /** Call this with the screen's current lists after each render. */
  takeInputs(inputs: PagingInputs<Item>) {
    const before = this.inputs.lists;
    this.inputs = inputs;
    inputs.lists.forEach((list, index) => this.noteLosses(before[index] ?? [], list, index));
  }

  /**
   * Another screen that shows the same list may have reloaded its first page: the items after that are missing and
   * must be loaded again. People remove works one at a time, and those stay away.
   */
  private noteLosses(before: Item[], list: Item[], listIndex: number) {
    if (list.length >= before.length) return;
    const held = new Set(list.map(({ id }) => id));
    const gone = before.filter(({ id }) => !held.has(id));
    if (gone.length === 1 || list.length > this.inputs.pageSize) {
      gone.forEach(({ id }) => this.removed.add(id));
      this.removals += gone.length;
      return;
    }
    const sources = this.isOneList ? this.inputs.sources.keys() : [listIndex];
    for (const index of sources) {
      const progress = this.progressOf(index);
      const lost = gone.filter(({ id }) => progress.delivered.has(id));
      if (lost.length < 2) continue;
      lost.forEach(({ id }) => progress.delivered.delete(id));
      progress.hasEnded = false;
      // The response of a running request would leave a gap before its items.
      this.beginnings++;
      this.set({ ...IDLE, endReached: false });
    }
  }

  private get isOneList() {
    return this.inputs.lists.length === 1;
  }

  private progressOf(index: number): Progress {
    const progress = this.progress.get(index) ?? { delivered: new Set(), hasEnded: false };
    this.progress.set(index, progress);
    return progress;
  }

  /** Gives undefined if the source fails in any way. */
  private ask = (index: number, limit: number, offset: number) => {
    const { sources, load } = this.inputs;
    return awaitedUntil(this.reading.signal, () => sources[index](limit, offset, load)).catch(
      () => undefined,
    );
  };

  /** Returns the items that the source had not delivered before. A source that repeats itself has ended. */
  private takeNote(index: number, page: Item[], offset: number): Item[] {
    const progress = this.progressOf(index);
    const { delivered } = progress;
    const isBeyond = offset >= delivered.size;
    const news = page.filter(({ id }) => !delivered.has(id) && delivered.add(id));
    progress.hasEnded = !page.length || (!news.length && isBeyond);
    return news;
  }

  private hasEnded() {
    return this.inputs.sources.every((_, index) => this.progressOf(index).hasEnded);
  }

  /** Reloads from the first page; false if the request failed. The lists keep their items until the response. */
  private async begin(): Promise<boolean> {
    this.end();
    const beginning = this.beginnings;
    const { progress } = this;
    this.progress = new Map();
    this.removed = new Set();
    const { sources, setters, pageSize } = this.inputs;
    const pages: Item[][] = setters.map(() => []);
    let isAnswered = true;
    for (const index of sources.keys()) {
      const page = await this.ask(index, pageSize, 0);
      if (beginning !== this.beginnings) return true;
      isAnswered = page !== undefined;
      if (!page) break;
      const list = this.isOneList ? 0 : index;
      pages[list] = uniqueById([...pages[list], ...this.takeNote(index, page, 0)]);
      if (pages[list].length >= (this.isOneList ? pageSize : 1)) break;
    }
    const hasItems = pages.some(isFilled);
    if (isAnswered || hasItems) {
      const { lists } = this.inputs;
      // Several lists are read one after the other: only a single one can be answered in part.
      if (!isAnswered) pages[0] = uniqueById([...pages[0], ...lists[0]]);
      const isLeft = (index: number, { id }: Item) => !this.removed.has(id) || holdsId(lists[index], id);
      setters.forEach((setList, index) => setList(pages[index].filter((item) => isLeft(index, item))));
      const endReached = this.hasEnded();
      this.set({ ...IDLE, loaded: true, hasFailed: false, endReached, isPageMissing: !isAnswered });
      return true;
    }
    this.progress = progress;
    this.set({ ...IDLE, hasFailed: !this.flags.loaded });
    return false;
  }

  /** Loads the first page, initially or for another filter. */
  init = async () => {
    this.set({ ...IDLE, loaded: false, endReached: false, hasFailed: false });
    await this.begin();
  };

  onRefresh = async () => {
    if (this.flags.loadingMore || this.flags.refreshing) return;
    this.set({ refreshing: true, endReached: false });
    if (!(await this.begin()) && this.flags.loaded) this.sayItFailed();
  };

  /** Loads pages of one source until its list gets a new item; false if a request failed. */
  private async extend(index: number): Promise<boolean> {
    const { beginnings } = this;
    const { pageSize, sources, lists } = this.inputs;
    const listIndex = this.isOneList ? 0 : index;
    const { delivered } = this.progressOf(index);
    const held = lists[listIndex];
    // Items removed from the list are gone from the service's list too, which shifts the offset.
    let offset = held.filter(({ id }) => delivered.has(id)).length;
    const isShared = sources.length > lists.length;
    const limit = pageSize + (isShared ? 0 : Math.min(held.length - offset, MOST_CAUGHT_UP));

    while (!this.progressOf(index).hasEnded) {
      const { removals } = this;
      const page = await this.ask(index, limit, offset);
      if (beginnings !== this.beginnings) return true;
      if (!page) return false;
      if (this.removals > removals) {
        // The page may begin too late.
        offset = Math.max(0, offset - this.removals + removals);
        continue;
      }
      const list = this.inputs.lists[listIndex];
      // Merged into the current list: items removed during the request stay removed.
      const merged = uniqueById([...list, ...this.takeNote(index, page, offset)]);
      offset += page.length;
      if (merged.length <= list.length) continue;
      this.inputs.setters[listIndex](merged);
      return true;
    }
    return true;
  }

  /** A call during a running request waits for that one. */
  onEndReached = async () => {
    const { loadingMore, refreshing, endReached, loaded } = this.flags;
    if (refreshing || endReached || !loaded) return;
    if (!loadingMore) this.nextPage = this.readOn();
    await this.nextPage;
  };

  private async readOn() {
    const { beginnings } = this;
    this.set({ loadingMore: true, isPageMissing: false });
    let isAnswered = true;
    for (const index of this.inputs.sources.keys()) {
      if (this.progressOf(index).hasEnded) continue;
      isAnswered = await this.extend(index);
      if (beginnings !== this.beginnings) return;
      if (!isAnswered || !this.progressOf(index).hasEnded) break;
    }
    this.set({ loadingMore: false, endReached: this.hasEnded(), isPageMissing: !isAnswered });
    if (!isAnswered) this.sayItFailed();
  }

  setEndReached = (endReached: boolean) => {
    if (!endReached) this.progress.forEach((progress) => (progress.hasEnded = false));
    this.set({ endReached });
  };
}
