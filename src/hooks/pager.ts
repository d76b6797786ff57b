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

function merge<Item extends Identified>(list: Item[], page: Item[]): Item[] {
  const known = new Set(list.map(({ id }) => id));
  const fresh = page.filter(({ id }) => !known.has(id) && known.add(id));
  return fresh.length ? [...list, ...fresh] : list;
}

const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0;

/**
 * The paging of one screen. Its flags change at once, not after a render: two end-reached events in one
 * frame send one request.
 */
export class Pager<Item extends Identified> {
  flags: PagingFlags;

  constructor(
    public inputs: PagingInputs<Item>,
    private readonly onFlags: (flags: PagingFlags) => void,
  ) {
    const loaded = inputs.lists.length > 0 && inputs.lists.every(isFilled);
    this.flags = { loadingMore: false, refreshing: false, loaded, endReached: false };
  }

  private set(change: Partial<PagingFlags>) {
    this.flags = { ...this.flags, ...change };
    this.onFlags(this.flags);
  }

  private get isOneList() {
    return this.inputs.lists.length === 1;
  }

  /** Asks the sources one after another until `take` accepts a page; the end is reached when none was. */
  private async askInTurn(offsetOf: (index: number) => number, take: (page: Item[], index: number) => boolean) {
    const { sources, pageSize, load } = this.inputs;
    for (const [index, source] of sources.entries()) {
      const page = await source(pageSize, offsetOf(index), load);
      if (take(page, index)) return;
      if (index === sources.length - 1) this.set({ endReached: true });
    }
  }

  init = async () => {
    this.set({ loaded: false });
    const { setters, pageSize, sources } = this.inputs;
    try {
      if (!this.isOneList) {
        await this.askInTurn(
          () => 0,
          (page, index) => {
            if (page.length) setters[index](page);
            return page.length > 0;
          },
        );
        return;
      }
      let result: Item[] = [];
      await this.askInTurn(
        () => 0,
        (page, index) => {
          result = merge(result, page);
          const isLast = index === sources.length - 1;
          return page.length > 0 && (isLast || result.length >= pageSize);
        },
      );
      setters[0](result);
    } finally {
      this.set({ loaded: true });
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
      await this.askInTurn(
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
      if (this.isOneList) setters[0](result);
    } finally {
      this.set({ refreshing: false });
    }
  };

  setEndReached = (endReached: boolean) => this.set({ endReached });
}
