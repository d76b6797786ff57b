import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';

import { refreshUser } from '@/actions/account/refresh-user';
import { followList } from '@/actions/displays/display-events/list-events';
import { newestLoad } from '@/actions/timing/newest-load';
import { getMyAreaLayout, type MyAreaLayoutItem } from '@/api/configuration-files';
import { getUserCounters } from '@/api/counters';
import { useRetry } from '@/hooks/retries';
import { useWhenGone } from '@/hooks/use-with-news';
import { showShortToast } from '@/platform/short-toast';
import { setConters } from '@/store/content-counters';
import { setLoaded } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { loadSection } from './load-section';

const startLoad = newestLoad();
const startCount = newestLoad();
const startCheck = newestLoad();

/** How long a return to the screen reloads only the displays. */
const FRESH_FOR = 10 * 60 * 1000;

/** My area's sections and their content. A failed load keeps the current ones. */
export function useMyArea() {
  const [sections, setSections] = useState<MyAreaLayoutItem[]>();
  const [isLoading, setIsLoading] = useState(true);
  const [unread, setUnread] = useState<ReadonlySet<string>>(new Set());
  const checkedAt = useRef(0);

  const loadOne = async (section: MyAreaLayoutItem) => {
    const isRead = await loadSection(section);
    setUnread((types) => {
      if (types.has(section.type) !== isRead) return types;
      const others = [...types].filter((type) => type !== section.type);
      return new Set(isRead ? others : [...others, section.type]);
    });
  };

  /** After a failed count, the next return to the screen counts again. */
  const count = async () => {
    const { userData, contentCounters } = store.getState();
    const counters = userData.id ? await getUserCounters(userData.id) : {};
    if (Object.keys(counters).length < Object.keys(contentCounters).length) checkedAt.current = 0;
    return counters;
  };

  const loadCounters = async () => {
    const isNewest = startCount();
    const counters = await count();
    if (isNewest()) store.dispatch(setConters(counters));
  };

  /** Resolves when the profile and the counters have loaded; sections appear as their responses arrive. */
  const load = async () => {
    const isNewest = startLoad();
    checkedAt.current = Date.now();
    setIsLoading(true);
    const layout = await getMyAreaLayout().catch(() => undefined);
    if (!isNewest()) return;
    setIsLoading(false);
    if (!layout) {
      checkedAt.current = 0;
      if (sections) showShortToast(translate('alerts').oopsSomethingWrong);
      return;
    }
    setSections((held) => (isEqual(held, layout) ? held : layout));
    const person = Promise.all([refreshUser(), loadCounters()]).catch(() => undefined);
    void Promise.all([person, ...layout.map(loadOne)]).then(() => {
      if (isNewest() && !store.getState().myArea.loaded) store.dispatch(setLoaded(true));
    });
    await person;
  };

  // The counts may have been read while something was being deleted: they may or may not include it.
  useWhenGone(() => void loadCounters());
  useRetry(unread.size > 0, () => {
    sections?.filter(({ type }) => unread.has(type)).forEach((section) => void loadOne(section));
  });

  /**
   * For returning to the screen: reloads the displays and, once in a while, the rest if the counters changed, which show
   * what another device added or removed.
   */
  const loadChanged = async () => {
    void followList();
    // The first load has failed.
    if (!sections && !isLoading) return load();
    if (Date.now() - checkedAt.current < FRESH_FOR) return;
    checkedAt.current = Date.now();
    const isNewest = startCheck();
    const { contentCounters } = store.getState();
    const counters = await count();
    if (!isNewest() || contentCounters !== store.getState().contentCounters) return;
    if (!isEqual({ ...contentCounters, ...counters }, contentCounters)) await load();
  };

  return { sections, isLoading, unread, load, loadOne, loadChanged };
}
