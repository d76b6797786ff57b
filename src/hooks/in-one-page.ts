import type { PageSource } from './pager';

/** For a list that the service returns whole: there is no second page. */
export const inOnePage =
  <Item>(read: () => Promise<Item[] | undefined>): PageSource<Item> =>
  async (_limit, offset) =>
    offset > 0 ? [] : read();
