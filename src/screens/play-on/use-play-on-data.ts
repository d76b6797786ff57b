import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';

import { loadDisplays } from '@/actions/load-displays';
import { getPlayOnURL, readPublishedFile } from '@/api/configuration-files';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import type { PlayOnFile } from './play-on-file';

/** Reads the displays, and the file with the screen's picture and texts. Each does without the other. */
export function usePlayOnData() {
  const [file, setFile] = useState<PlayOnFile>();
  const [isRefreshing, setIsRefreshing] = useState(true);

  const load = () => {
    readPublishedFile<PlayOnFile>(getPlayOnURL()).then(
      (fresh) => setFile((held) => (isEqual(fresh, held) ? held : fresh)),
      // The app's own picture and texts show.
      () => setFile((held) => held ?? {}),
    );
    void loadDisplays().then((displays) => {
      setIsRefreshing(false);
      // Without a list the screen itself says so.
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
