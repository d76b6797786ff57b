import { Pager, type PageSource } from './pager';

interface Item {
  id: number;
}

const items = (...ids: number[]): Item[] => ids.map((id) => ({ id }));
const range = (from: number, count: number) => items(...Array.from({ length: count }, (_, i) => from + i));

/** A screen with its lists and sources; every source pages over its own items. */
function screen(held: Item[][], served: Item[][], pageSize = 15) {
  const asked: string[] = [];
  const lists = [...held];
  const sources = served.map((all, index): PageSource<Item> => async (limit, offset) => {
    asked.push(`${index}@${offset}`);
    return all.slice(offset, offset + limit);
  });
  const setters = held.map((_, index) => (list: Item[]) => void (lists[index] = list));
  const pager = new Pager<Item>({ lists, setters, sources, pageSize, load: 2 });
  return { pager, asked, ids: () => lists.map((list) => list.map(({ id }) => id)) };
}

describe('one list over a chain of sources', () => {
  it('fills the first page from the next source and drops what it already has', async () => {
    const { pager, ids, asked } = screen([[]], [range(0, 5), range(3, 15)]);
    await pager.init();
    expect(ids()).toEqual([range(0, 18).map(({ id }) => id)]);
    expect(asked).toEqual(['0@0', '1@0']);
    expect(pager.getFlags()).toMatchObject({ loaded: true, endReached: false });
  });

  it('says the end when the last source is empty', async () => {
    const { pager, ids } = screen([[]], [range(0, 5), []]);
    await pager.init();
    expect(ids()).toEqual([[0, 1, 2, 3, 4]]);
    expect(pager.getFlags().endReached).toBe(true);
  });

  it('asks every source at the length of the merged list, and once for two events of one frame', async () => {
    const { pager, asked } = screen([range(0, 23)], [range(0, 23), range(0, 60)]);
    await Promise.all([pager.onEndReached(), pager.onEndReached()]);
    expect(asked).toEqual(['0@23', '1@23']);
    expect(pager.getFlags()).toMatchObject({ loadingMore: false, endReached: false });
  });

  it('becomes empty on a refresh that finds nothing, and pages again after one that does', async () => {
    const empty = screen([range(0, 3)], [[]]);
    await empty.pager.onRefresh();
    expect(empty.ids()).toEqual([[]]);
    expect(empty.pager.getFlags().endReached).toBe(true);
    await empty.pager.onEndReached();
    expect(empty.asked).toEqual(['0@0']);
  });
});

describe('several lists', () => {
  it('moves on to the next list when one gives nothing more', async () => {
    const { pager, ids } = screen([range(0, 2), range(10, 1)], [range(0, 2), range(10, 3)]);
    await pager.onEndReached();
    expect(ids()).toEqual([
      [0, 1],
      [10, 11, 12],
    ]);
  });

  it('keeps what it holds when a refresh finds nothing at all', async () => {
    const { pager, ids } = screen([range(0, 2), range(10, 1)], [[], []]);
    await pager.onRefresh();
    expect(ids()).toEqual([[0, 1], [10]]);
  });
});

it('drops the pages of an earlier filter that arrive after those of the next', async () => {
  let list: Item[] = [];
  const answers: ((page: Item[]) => void)[] = [];
  const source: PageSource<Item> = () => new Promise((resolve) => answers.push(resolve));
  const setters = [(items: Item[]) => void (list = items)];
  const pager = new Pager<Item>({ lists: [list], setters, sources: [source], pageSize: 15, load: 2 });
  const both = Promise.all([pager.init(), pager.init()]);
  answers[1](items(2));
  await Promise.resolve();
  answers[0](items(1));
  await both;
  expect(list).toEqual(items(2));
  expect(pager.getFlags().loaded).toBe(true);
});

it('lowers its flags when a source fails', async () => {
  const failing = async () => Promise.reject(new Error('no network'));
  const pager = new Pager<Item>({
    lists: [range(0, 1)],
    setters: [() => {}],
    sources: [failing],
    pageSize: 15,
    load: 2,
  });
  await expect(pager.onEndReached()).rejects.toThrow('no network');
  await expect(pager.onRefresh()).rejects.toThrow('no network');
  expect(pager.getFlags()).toMatchObject({ loadingMore: false, refreshing: false });
});
