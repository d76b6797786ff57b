import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getChannelData } from '@/api/content';
import { useOneRun } from '@/hooks/use-one-run';
import type { Channel } from '@/models/channel';
import { PLAY_ON_MODAL_CONTEXTS, type PlayOnModalContext } from '@/models/play-on-contexts';
import { rememberPlace } from '@/routes/place';

interface PlayOnOptions {
  /** Defaults to the context of the channel's type. */
  context?: PlayOnModalContext;
  /** For analytics. */
  origin?: string;
}

/** Plays a channel on a display. Loads all of its works first, since list responses hold only a few. */
export function usePlayOn() {
  const { isRunning: isBusy, run } = useOneRun();

  const fetchAndSend = async (id: Channel['id'], { context, origin }: PlayOnOptions) => {
    const here = rememberPlace();
    const data = await getChannelData(id, 1);
    if (data) {
      const ownContext = PLAY_ON_MODAL_CONTEXTS[data.type === 'AC' ? 'ARTCAST' : 'CATALOG'];
      here()?.navigate('PlayOn', { context: context ?? ownContext, data, origin });
    } else {
      void showSomeErrorHappenedAlert();
    }
  };

  return {
    isBusy,
    playOn: (id: Channel['id'], options: PlayOnOptions = {}) => run(() => fetchAndSend(id, options)),
  };
}
