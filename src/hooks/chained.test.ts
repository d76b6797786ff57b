/*
 * Runs chained lists through a real ListPager, so the offsets, retries and removals are those that
 * a pager produces. The helper keeps the shown items in a variable that the pager's setter
 * replaces, and hands the pager fresh inputs before each load, as a screen does after a render.
 * The tests then read the shown ids as one string.
 */
import { chained } from './chained';
import { ListPager, type PageSource } from './pager';

type Item = { id: string };

const listOf =
  (...ids: string[]): PageSource<Item> =>
  async (limit, offset) =>
    ids.slice(offset, offset + limit).map((id) => ({ id }));

function open(sources: PageSource<Item>[], pageSize = 2) {
  let items: Item[] = [];
  const source = chained(sources);
  // Built anew for each call, because the setter replaces `items` and an older inputs object would
  // still hold the previous list.
  const inputs = () => ({
    lists: [items],
    setters: [(list: Item[]) => void (items = list)],
    sources: [source],
    pageSize,
    load: 2,
  });
  const pager = new ListPager<Item>(inputs());
  return {
    shown: () => items.map(({ id }) => id).join(''),
    flags: pager.getFlags,
    // Reports the shorter list at once, so that a running request learns of the removal before its
    // response is used.
    remove: (removed: string) => {
      items = items.filter(({ id }) => id !== removed);
      pager.takeInputs(inputs());
    },
    next: async (how: 'init' | 'onEndReached' | 'onRefresh' = 'onEndReached') => {
      pager.takeInputs(inputs());
      await pager[how]();
    },
  };
}

test('one list after the other, each item once, and all anew after a pull', async () => {
  // The second list only repeats items of the first.
  const list = open([listOf('a', 'b', 'c'), listOf('b', 'a'), listOf(), listOf('c', 'd')]);
  await list.next('init');
  expect(list.shown()).toBe('ab');
  // The first list gives c and ends, the second has nothing new, the third is empty, and the
  // fourth adds d: one page out of four lists.
  await list.next();
  expect(list.shown()).toBe('abcd');
  expect(list.flags().endReached).toBe(false);
  await list.next();
  expect(list.flags().endReached).toBe(true);
  await list.next('onRefresh');
  expect(list.shown()).toBe('ab');
});

test('a list that gives no answer is asked again, and none behind it is shown before', async () => {
  let isDown = true;
  const failing: PageSource<Item> = async (...page) => (isDown ? undefined : listOf('c')(...page));
  const list = open([listOf('a'), failing, listOf('d')]);
  await list.next('init');
  // The first list leaves the page one short and the next gives no answer, so the page ends early
  // with a alone.
  expect(list.shown()).toBe('a');
  await list.next();
  expect(list.shown()).toBe('a');
  expect(list.flags().isPageMissing).toBe(true);
  isDown = false;
  await list.next();
  expect(list.shown()).toBe('acd');
});

test('a removal during a load leaves no gap, and a list that repeats itself ends', async () => {
  const served = [...'abcdefgh'];
  const during: (() => void)[] = [];
  const growing: PageSource<Item> = async (...page) => {
    // Runs before the slice, so the response already comes from the shortened list while the
    // offset was counted on the longer one.
    during.shift()?.();
    return listOf(...served)(...page);
  };
  // The second source ignores its offset and gives y and z each time; without the check for
  // repeats it would never end.
  const list = open([growing, () => listOf('y', 'z')(2, 0, 0)], 3);
  await list.next('init');
  during.push(() => {
    served.splice(0, 1);
    list.remove('a');
  });
  await list.next();
  // Offset 3 of the shortened list starts at e and would skip d. The pager asks again from 2 and
  // gets d, e and f.
  expect(list.shown()).toBe('bcdef');
  await list.next();
  await list.next();
  await list.next();
  expect(list.shown()).toBe('bcdefghyz');
  expect(list.flags().endReached).toBe(true);
});
