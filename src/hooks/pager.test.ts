/*
 * Tests ListPager without React: plain arrays stand for the screen's lists and slices of arrays
 * for the service. The tests drive it through its load methods and compare lists, flags and the
 * requests sent. Where a list changes other than through the pager, what matters is whether
 * takeInputs reports it, since removals and reloads by others are noticed there. Several tests run
 * a callback inside the source to change the data in the middle of a request.
 */
import { ListPager, type PageSource } from './pager';

interface Item {
  id: number;
}

const items = (...ids: number[]): Item[] => ids.map((id) => ({ id }));
/**
 * The second argument is a count, not an end: range(10, 3) gives 10, 11 and 12.
 */
const range = (from: number, count: number) => items(...Array.from({ length: count }, (_, i) => from + i));

/** A screen with its lists. Each source pages over its own items; an undefined one stands for failing requests. */
function screen(held: Item[][], served: (Item[] | undefined)[], pageSize = 15) {
  const asked: string[] = [];
  // The pager gets this very array, so it sees what the setters write without a call of
  // takeInputs.
  const lists = [...held];
  const sources = served.map((_, index): PageSource<Item> => async (limit, offset) => {
    // Records source and offset, so 1@15 is a request to the second source from its 16th item on.
    asked.push(`${index}@${offset}`);
    // Looked up at each request, so a test can replace an entry of `served` to let a source fail,
    // recover or shrink.
    return served[index]?.slice(offset, offset + limit);
  });
  const setters = held.map((_, index) => (list: Item[]) => void (lists[index] = list));
  const sayItFailed = jest.fn();
  const pager = new ListPager<Item>({ lists, setters, sources, pageSize, load: 2 }, sayItFailed);
  return {
    pager,
    asked,
    served,
    lists,
    sayItFailed,
    ids: () => lists.map((list) => list.map(({ id }) => id)),
  };
}

describe('one list over a chain of sources', () => {
  it('fills the first page from the next source and asks each where it left off', async () => {
    const { pager, lists, asked } = screen([[]], [range(0, 5), range(3, 30)]);
    await pager.init();
    // Five items do not fill a page of 15, so the second source is asked too. Its 3 to 17 overlap
    // in 3 and 4, which leaves 18 items.
    expect(lists).toEqual([range(0, 18)]);
    expect(pager.getFlags()).toMatchObject({ loaded: true, endReached: false });
    // The second call finds a load running and waits for it, so the two calls together load one
    // page.
    await Promise.all([pager.onEndReached(), pager.onEndReached()]);
    expect(lists).toEqual([range(0, 33)]);
    // Offsets count per source: the second had delivered 15 items, 3 and 4 included, although the
    // list holds 18.
    expect(asked).toEqual(['0@0', '1@0', '0@5', '1@15']);
    await pager.onEndReached();
    expect(pager.getFlags()).toMatchObject({ loadingMore: false, endReached: true });
  });

  it('waits for a source without an answer, shows an item of several once, and begins anew after a pull', async () => {
    const { pager, served, ids } = screen([[]], [items(1), undefined, items(1), items(), items(3, 4)], 2);
    await pager.init();
    expect(ids()).toEqual([[1]]);
    expect(pager.getFlags()).toMatchObject({ isPageMissing: true, endReached: false });
    await pager.onEndReached();
    expect(ids()).toEqual([[1]]);
    expect(pager.getFlags()).toMatchObject({ isPageMissing: true, endReached: false });
    served[1] = items(2);
    await pager.onEndReached();
    await pager.onEndReached();
    expect(ids()).toEqual([[1, 2, 3, 4]]);
    await pager.onEndReached();
    expect(pager.getFlags().endReached).toBe(true);
    await pager.onRefresh();
    expect(ids()).toEqual([[1, 2]]);
  });

  it('keeps what it had of a source that no longer answers', async () => {
    const { pager, served, ids } = screen([items(1, 2, 3)], [items(4, 1), undefined]);
    await pager.onRefresh();
    // The answered part comes first and the old items follow without duplicates, so 2 and 3
    // survive although their source failed.
    expect(ids()).toEqual([[4, 1, 2, 3]]);
    expect(pager.getFlags()).toMatchObject({ isPageMissing: true, endReached: false });
    served[1] = items(2);
    await pager.onRefresh();
    // Now that both sources answer, the response replaces the list, and 3 is gone.
    expect(ids()).toEqual([[4, 1, 2]]);
  });

  it('leaves no gap after a removal during a load, and ends a source that repeats itself', async () => {
    let served = range(0, 8);
    let list: Item[] = [];
    const during: (() => void)[] = [];
    const growing: PageSource<Item> = async (limit, offset) => {
      during.shift()?.();
      return served.slice(offset, offset + limit);
    };
    // The second source ignores the offset: asked for more, it gives 20 and 21 again, which ends
    // it.
    const sources = [growing, async () => items(20, 21)];
    const setters = [(next: Item[]) => void (list = next)];
    const inputs = () => ({ lists: [list], setters, sources, pageSize: 3, load: 2 });
    const pager = new ListPager<Item>(inputs());
    await pager.init();
    // The request went out with offset 3, but the list has since lost its first item. The pager
    // drops that response and reads from offset 2, where 3 now stands.
    during.push(() => {
      served = range(1, 7);
      list = list.slice(1);
      pager.takeInputs(inputs());
    });
    // Four loads: 3 to 5, then 6 and 7, then 20 and 21 from the second source, and one that finds
    // only repeats.
    for (let page = 0; page < 4; page++) {
      pager.takeInputs(inputs());
      await pager.onEndReached();
    }
    expect(list).toEqual([...range(1, 7), ...items(20, 21)]);
    expect(pager.getFlags().endReached).toBe(true);
  });

  it('finds what is missing in a list that others filled, and misses nothing after a removal', async () => {
    const held = items(3, 20, 8, 35);
    const { pager, lists, ids } = screen([held], [range(0, 40)]);
    await pager.onEndReached();
    // None of the four held items came from this pager, so it reads from offset 0 with a limit of
    // 15 + 4. Of 0 to 18, the list already has 3 and 8, so 17 are added to the 4.
    expect(ids()[0]).toHaveLength(21);
    await pager.onRefresh();
    expect(lists).toEqual([range(0, 15)]);

    const removing = screen([[]], [range(0, 20)]);
    await removing.pager.init();
    // Five items vanish from the list and from the service alike. The offset is counted from the
    // 10 delivered items still held, so the next page starts at 15.
    removing.lists[0] = range(5, 10);
    removing.served[0] = range(5, 15);
    await removing.pager.onEndReached();
    expect(removing.lists).toEqual([range(5, 15)]);
  });

  it('leaves no gap in a list that another screen began anew, at rest or during a load', async () => {
    const { pager, lists, served } = screen([[]], [range(0, 50)]);
    const setters = [(list: Item[]) => void (lists[0] = list)];
    const takeIn = () =>
      pager.takeInputs({ lists: [...lists], setters, sources: [source], pageSize: 15, load: 2 });
    const source: PageSource<Item> = async (limit, offset) => served[0]?.slice(offset, offset + limit);
    await pager.init();
    takeIn();
    for (const isLoading of [false, true]) {
      // Three loads take the list from 15 items to 30, 45 and 50. In the second round this works
      // only if the pager has forgotten the 35 lost items.
      for (let page = 0; page < 3; page++) {
        await pager.onEndReached();
        takeIn();
      }
      expect(lists).toEqual([range(0, 50)]);
      const load = isLoading && pager.onEndReached();
      // Shrinks the list to one page, as a reload elsewhere would: more than one item is gone and
      // no more than a page is left, so this does not count as a removal.
      lists[0] = range(0, 15);
      takeIn();
      await load;
    }
    await pager.onEndReached();
    // The load that was running asked from offset 50, and its response is ignored. This one
    // continues at 15.
    expect(lists).toEqual([range(0, 30)]);
  });
});

describe('several lists', () => {
  it('come one after another', async () => {
    const { pager, lists } = screen([[], items(7)], [range(0, 2), range(10, 3)]);
    await pager.init();
    // The first load stops at the first list with items. The 7 held in the second list is dropped,
    // and its source is read once the first has ended.
    expect(lists).toEqual([range(0, 2), []]);
    await pager.onEndReached();
    expect(lists).toEqual([range(0, 2), range(10, 3)]);
  });

  it('are emptied when the service says that there is nothing', async () => {
    const { pager, lists } = screen([range(0, 2), range(10, 1)], [[], []]);
    await pager.onRefresh();
    // An empty answer is an answer: it clears the lists, whereas a failed request would leave them
    // alone.
    expect(lists).toEqual([[], []]);
    expect(pager.getFlags().endReached).toBe(true);
  });
});

describe('without an answer', () => {
  it('a first load says so and can be tried again', async () => {
    const { pager, served, lists } = screen([[]], [undefined]);
    await pager.init();
    expect(pager.getFlags()).toMatchObject({ loaded: false, hasFailed: true, endReached: false });
    served[0] = range(0, 3);
    await pager.init();
    expect(pager.getFlags()).toMatchObject({ loaded: true, hasFailed: false });
    expect(lists).toEqual([range(0, 3)]);
  });

  it('the list stays, and paging goes on where it was', async () => {
    const { pager, served, lists, asked, sayItFailed } = screen([[]], [range(0, 40)]);
    await pager.init();
    served[0] = undefined;
    await pager.onRefresh();
    await pager.onEndReached();
    expect(lists).toEqual([range(0, 15)]);
    // Once for the refresh and once for the further page.
    expect(sayItFailed).toHaveBeenCalledTimes(2);
    expect(pager.getFlags()).toEqual({
      loadingMore: false,
      refreshing: false,
      loaded: true,
      endReached: false,
      hasFailed: false,
      isPageMissing: true,
    });
    served[0] = range(0, 40);
    await pager.onEndReached();
    expect(lists).toEqual([range(0, 30)]);
    // The failed refresh restores the earlier progress, so the failed page and its retry both ask
    // from 15 instead of from the start.
    expect(asked.slice(-2)).toEqual(['0@15', '0@15']);
  });
});

it('misses nothing and brings nothing back when items are removed during a load', async () => {
  let served = range(0, 12);
  let list: Item[] = [];
  const during: (() => void)[] = [];
  const setList = (next: Item[]) => {
    list = next;
    // Reports each change of the list at once, whether it comes from the pager or from a removal,
    // so that removals during a request are counted.
    pager.takeInputs(inputs());
  };
  const source: PageSource<Item> = async (limit, offset) => {
    during.shift()?.();
    return served.slice(offset, offset + limit);
  };
  const inputs = () => ({ lists: [list], setters: [setList], sources: [source], pageSize: 5, load: 2 });
  const pager: ListPager<Item> = new ListPager<Item>(inputs());
  const remove = (id: number) => {
    served = served.filter((item) => item.id !== id);
    setList(list.filter((item) => item.id !== id));
  };

  await pager.init();
  during.push(() => remove(2));
  await pager.onEndReached();
  // With 2 gone, offset 5 would start at 6. The pager asks again from 4 and so gets 5 as well.
  expect(list).toEqual([...range(0, 2), ...range(3, 7)]);

  // Two at once, and one that came back during the load.
  const shown = list;
  // Counts three removals, as 9 goes and comes back, though the service loses two items. The
  // offset falls from 9 to 6, one lower than needed, which only reads 9 twice.
  during.push(() => {
    setList(list.filter(({ id }) => id !== 9));
    setList(shown);
    served = served.filter(({ id }) => id !== 3 && id !== 4);
    setList(list.filter(({ id }) => id !== 3 && id !== 4));
  });
  await pager.onEndReached();
  expect(list).toEqual([...range(0, 2), ...range(5, 7)]);

  // The page was read just before the removal.
  const page = served.slice(0, 5);
  // The response still contains 1, which the user has just removed. It is left out because it
  // counts as removed and is not in the current list.
  during.push(() => {
    remove(1);
    served = page;
  });
  await pager.onRefresh();
  expect(list).toEqual(items(0, 5, 6, 7));
});

it('drops what was asked for another filter, whichever load it was', async () => {
  const answers: ((page: Item[] | undefined) => void)[] = [];
  const lists = [range(0, 3)];
  const sources: PageSource<Item>[] = [() => new Promise((resolve) => answers.push(resolve))];
  const setters = [(list: Item[]) => void (lists[0] = list)];
  const pager = new ListPager<Item>({ lists, setters, sources, pageSize: 15, load: 2 });
  // Three loads overlap, and each `init` makes the responses to the loads before it void.
  const loads = [pager.onEndReached(), pager.init(), pager.init()];
  // The newest load is answered first. The older two then bring a page and a failure, which must
  // change neither the list nor the flags.
  answers[2](items(30));
  await loads[2];
  answers[0](items(10));
  answers[1](undefined);
  await Promise.all(loads);
  expect(lists).toEqual([items(30)]);
  expect(pager.getFlags()).toMatchObject({ loaded: true, loadingMore: false, hasFailed: false });
});
