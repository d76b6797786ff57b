import { useEffect, useRef, useState } from 'react';

import { followList } from '@/actions/displays/display-events/list-events';
import {
  keepHomeLayout,
  loadCategoriesAndOwnThings,
  loadFeaturedArtcasts,
  readHomeLayout,
  shareOutArtcasts,
} from '@/actions/home-structure';
import { newestLoad } from '@/actions/timing/newest-load';
import { applyEnvsList } from '@/environment/environment';
import { useReconnected } from '@/hooks/use-reconnected';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { showShortToast } from '@/platform/short-toast';
import { setDiscoverArtcastsLoaded } from '@/store/discover';
import { useAppSelector } from '@/store/hooks';
import { setDiscoverLayoutPresetKey } from '@/store/layouts';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { loadRecommendationLayout } from './session-start';

const startLoad = newestLoad();

const sayItFailed = () => showShortToast(translate('alerts').oopsSomethingWrong);

/** Home's sections. A failed load keeps the current ones. */
export function useHomeSections() {
  const selectedKey = useAppSelector(({ layouts }) => layouts.selectedDiscoverLayoutPresetKey);
  const shownKey = useRef<string>(undefined);
  const [sections, setSections] = useState<DiscoverLayoutItem[]>();
  const [isLoading, setIsLoading] = useState(true);
  const [isPulled, setIsPulled] = useState(false);

  const load = async () => {
    const isNewest = startLoad();
    setIsLoading(true);
    void applyEnvsList();
    const layout = await readHomeLayout().catch(() => undefined);
    if (!isNewest()) return;
    setIsLoading(false);
    setIsPulled(false);
    if (!layout) {
      // The artcasts in the store can be used again.
      store.dispatch(setDiscoverArtcastsLoaded(true));
      if (shownKey.current) {
        // Resets the key, so that the layout that failed to load can be chosen again.
        store.dispatch(setDiscoverLayoutPresetKey(shownKey.current));
        sayItFailed();
      }
      return;
    }
    shownKey.current = layout.key;
    keepHomeLayout(layout);
    setSections(shareOutArtcasts(layout.sections));
    void loadCategoriesAndOwnThings(isNewest);
    void loadFeaturedArtcasts(layout.sections, isNewest);
  };

  useEffect(() => {
    // `load` may set the key itself.
    if (!shownKey.current || selectedKey !== shownKey.current) void load();
  }, [selectedKey]);

  /** Data that several sections share; they retry the rest themselves. */
  const loadShared = () => {
    // The event that the current display was deleted can get lost.
    void followList();
    void loadRecommendationLayout();
  };
  const refresh = () => {
    setIsPulled(true);
    store.dispatch(setDiscoverArtcastsLoaded(false));
    loadShared();
    void load();
  };
  useReconnected(() => {
    loadShared();
    // Connections come and go: loads only what is missing.
    if (!sections || !store.getState().discover.artcasts.length) void load();
  });

  return { sections, isLoading, isPulled, load, refresh };
}
