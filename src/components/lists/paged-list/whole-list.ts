import type { PagedItems } from './use-paged-items';

const doNothing = () => {};

/** For a list that was loaded whole: there are no further pages. */
export const wholeList = <Item>(items: Item[]): PagedItems<Item> => ({
  items,
  isLoading: false,
  isRefreshing: false,
  isLoadingMore: false,
  hasEnded: true,
  hasFailed: false,
  isPageMissing: false,
  loadMore: doNothing,
  reload: doNothing,
});
