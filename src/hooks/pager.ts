import { uniqueById } from '@/models/by-id';

export interface Identified {
  id: number | string;
}

/** Gives the items from `offset` on, at most `limit`; none at the end of the list and after a failed request. */
export type PageSource<Item> = (limit: number, offset: number, load: number) => Promise<Item[]>;

export interface PagingInputs<Item> {
  /** What the screen shows now. One list takes from all sources in turn; of several, each has its own source. */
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
}

/** The same list when the page brings nothing new. */
function merge<Item extends Identified>(list: Item[], page: Item[]): Item[] {
  const known = new Set(list.map(({ id }) => id));
  return page.some(({ id }) => !known.has(id)) ? uniqueById([...list, ...page]) : list;
}

const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0;

/**
 * The paging of one screen. Its flags change at once, not after a render: two end-reached events in one
 * frame send one request.
 */
export class Pager<Item extends Identified> {
  private flags: PagingFlags;
  private firstLoads = 0;
  private onChange?: () => void;

  constructor(private inputs: PagingInputs<Item>) {
    const loaded = inputs.lists.every(isFilled);
    this.flags = { loadingMore: false, refreshing: false, loaded, endReached: false };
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
    };
  };

  /** The screen's lists as they stand now. */
  takeInputs(inputs: PagingInputs<Item>) {
    this.inputs = inputs;
  }

  private get isOneList() {
    return this.inputs.lists.length === 1;
  }

  /**
   * Asks the sources one after another until `take` accepts a page; the end is reached when none was. False
   * when the list was begun anew meanwhile, for another filter say: what still arrives here is out of date.
   */
  private async askInTurn(
    offsetOf: (index: number) => number,
    take: (page: Item[], index: number) => boolean,
  ): Promise<boolean> {
    const { sources, pageSize, load } = this.inputs;
    const { firstLoads } = this;
    for (const [index, source] of sources.entries()) {
      const page = await source(pageSize, offsetOf(index), load);
      if (firstLoads !== this.firstLoads) return false;
      if (take(page, index)) break;
      if (index === sources.length - 1) this.set({ endReached: true });
    }
    return true;
  }

  init = async () => {
    const firstLoad = ++this.firstLoads;
    this.set({ loaded: false });
    const { setters, pageSize, sources } = this.inputs;
    let result: Item[] = [];
    try {
      const isCurrent = await this.askInTurn(
        () => 0,
        (page, index) => {
          if (!page.length) return false;
          if (!this.isOneList) {
            setters[index](page);
            return true;
          }
          result = merge(result, page);
          return index === sources.length - 1 || result.length >= pageSize;
        },
      );
      if (isCurrent && this.isOneList) setters[0](result);
    } finally {
      if (firstLoad === this.firstLoads) this.set({ loaded: true });
    }
  };

  onEndReached = async () => {
    const { loadingMore, refreshing, endReached, loaded } = this.flags;
    if (loadingMore || refreshing || endReached || !loaded) return;
    this.set({ loadingMore: true });
    try {
      const offsets = this.inputs.lists.map((list) => list.length);
      const listOf = (index: number) => (this.isOneList ? 0 : index);
      await this.askInTurn(
        (index) => offsets[listOf(index)] ?? 0,
        (page, index) => {
          // Merged onto the list of this moment: what was removed while the request was out stays removed.
          const list = this.inputs.lists[listOf(index)];
          const merged = merge(list, page);
          if (merged === list) return false;
          this.inputs.setters[listOf(index)](merged);
          return true;
        },
      );
    } finally {
      this.set({ loadingMore: false });
    }
  };

  onRefresh = async () => {
    if (this.flags.loadingMore || this.flags.refreshing) return;
    this.set({ refreshing: true, endReached: false });
    const { setters, sources } = this.inputs;
    try {
      let result: Item[] = [];
      const isCurrent = await this.askInTurn(
        () => 0,
        (page, index) => {
          if (this.isOneList) {
            result = page;
            return page.length > 0;
          }
          if (!page.length && sources.length > 1) return false;
          setters.forEach((setList, other) => setList(other === index ? page : []));
          return true;
        },
      );
      if (isCurrent && this.isOneList) setters[0](result);
    } finally {
      this.set({ refreshing: false });
    }
  };

  setEndReached = (endReached: boolean) => this.set({ endReached });
}
