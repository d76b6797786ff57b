import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';

import { loadDisplays } from '@/actions/displays/load-displays';
import { getPlayOnURL, readPublishedFile } from '@/api/configuration-files';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import type { PlayOnFile } from './play-on-file';

/** Loads the displays, and the file with the screen's picture and texts. Either works without the other. */
export function usePlayOnData() {
  const [file, setFile] = useState<PlayOnFile>();
  const [isRefreshing, setIsRefreshing] = useState(true);

  const load = () => {
    readPublishedFile<PlayOnFile>(getPlayOnURL()).then(
      (fresh) => setFile((held) => (isEqual(fresh, held) ? held : fresh)),
      // Falls back to the app's own picture and texts.
      () => setFile((held) => held ?? {}),
    );
    void loadDisplays().then((displays) => {
      setIsRefreshing(false);
      // If there is no list at all, the screen itself shows the failure.
      if (!displays && store.getState().remote.devices)
        showShortToast(translate('alerts').oopsSomethingWrong);
    });
  };
  const refresh = () => {
    setIsRefreshing(true);
    load();
  };
  useEffect(load, []);

  return { file, isRefreshing, refresh };
}
