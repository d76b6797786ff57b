import { createContext, use } from 'react';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import type { useCollapsibleHeader } from '@/hooks/use-collapsible-header';
import { useAppSelector } from '@/store/hooks';

import type { useMyArea } from './use-my-area';

/** What the screen shares with its tabs. */
interface MyAreaValue
  extends
    ReturnType<typeof useMyArea>,
    Pick<ReturnType<typeof useCollapsibleHeader>, 'scrollHandler' | 'roomBelow'> {
  areTabsVisible: boolean;
}

const MyAreaContext = createContext<MyAreaValue | null>(null);
export const MyAreaProvider = MyAreaContext.Provider;

export function useMyAreaContext(): MyAreaValue {
  const value = use(MyAreaContext);
  if (!value) throw new Error('The tabs of My area stand inside its screen');
  return value;
}

/** How the last load of a section went; `isLoading` until everything has been loaded once. */
export function useSectionLoad(section: MyAreaLayoutItem) {
  const { unread, loadOne } = useMyAreaContext();
  const isLoading = useAppSelector(({ myArea }) => !myArea.loaded);
  return { isLoading, hasFailed: unread.has(section.type), reload: () => void loadOne(section) };
}
