import { useRef, useState } from 'react';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getChannelData } from '@/api/content';
import type { Channel } from '@/models/channel';
import { PLAY_ON_MODAL_CONTEXTS, type PlayOnModalContext } from '@/models/play-on-contexts';
import { rememberPlace } from '@/routes/place';

interface PlayOnOptions {
  /** The one of the channel's type, unless told otherwise. */
  context?: PlayOnModalContext;
  /** For analytics. */
  origin?: string;
}

/** Sends a channel to a screen. Lists hold a few of its works at most, so all of them are fetched first. */
export function usePlayOn() {
  const [isBusy, setIsBusy] = useState(false);
  // Tells at once, where the state would tell a second press only after a render.
  const isLoading = useRef(false);

  const playOn = async (id: Channel['id'], { context, origin }: PlayOnOptions = {}) => {
    if (isLoading.current) return;
    isLoading.current = true;
    setIsBusy(true);
    const here = rememberPlace();
    const data = await getChannelData(id, 1);
    if (data) {
      const ownContext = PLAY_ON_MODAL_CONTEXTS[data.type === 'AC' ? 'ARTCAST' : 'CATALOG'];
      here()?.navigate('PlayOn', { context: context ?? ownContext, data, origin });
    } else {
      void showSomeErrorHappenedAlert();
    }
    isLoading.current = false;
    setIsBusy(false);
  };

  return { isBusy, playOn };
}
