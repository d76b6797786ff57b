import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { keepFiled } from '@/actions/own-lists/add-to-playlist';
import { createOnce } from '@/actions/own-lists/create-once';
import { renewOwnChannels } from '@/actions/own-lists/renew-own-channels';
import { sayRefusal } from '@/actions/say-refusal';
import { createChannel } from '@/api/editing';
import { isAccepted } from '@/api/reply';
import { useFormValues } from '@/hooks/use-form-values';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { showShortToast } from '@/platform/short-toast';
import { closeStackOf } from '@/routes/close-routes';
import { rememberFlow } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { worksAmong } from './channel-content';
import { createForm, toRecord } from './new-channel';

/** The form of a new channel, and the request that creates it. */
export function useChannelCreator() {
  const { key } = useRoute();
  const { context } = useParams('CreateChannel');
  const [blank] = useState(() => createForm(context === APP_CONTEXTS.MY_AREA.MY_AREA_CATALOGS ? 'CT' : 'AC'));
  const form = useFormValues([blank]);
  const { leave, withoutAsking } = useLeaveGuard(form.changed.length > 0);
  const { isRunning: isSaving, run } = useOneRun();

  const create = async () => {
    const here = rememberFlow();
    const { values } = form;
    const record = toRecord(values);
    const reply = await createOnce(record, (channelId) => createChannel({ ...record, channelId }));
    if (!isAccepted(reply)) return sayRefusal(reply);

    const isPlaylist = values.type === 'AC';
    if (isPlaylist) void keepFiled(worksAmong(values.content));
    // If the user has left meanwhile, only their lists are reloaded.
    const way = here();
    withoutAsking(() => closeStackOf(key));
    showShortToast(translate('toastMessages').toastRequestSuccessfully);
    if (way) way.navigate(isPlaylist ? 'MyPlaylists' : 'MyCatalogs', { action: 'update' });
    else void renewOwnChannels(values.type);
  };

  return { form, isSaving, create: () => run(create), leave };
}
