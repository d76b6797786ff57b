import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { saveEdits } from '@/actions/save-edits';
import { sayRefusal } from '@/actions/say-refusal';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getChannelData, getChannelToEdit } from '@/api/content';
import { createChannel } from '@/api/editing';
import { isAccepted, toErrorText } from '@/api/reply';
import { useFormValues } from '@/hooks/use-form-values';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { closePage } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace, type Way } from '@/routes/place';
import { store } from '@/store/store';
import { tellChanged } from '@/store/tell-news';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

import { type ContentItem, without } from './channel-content';
import { mergeForms, toEditedChannel, toChannelForm, toChannelRecord } from './channel-form';

/** Opens the channel's page: the one below the editor, if there is one, else a new one. */
function showPage(way: Way, channel: Channel, context?: string) {
  const name = channel.type === 'AC' ? 'Devozor' : 'Catalog';
  const below = NavigationService.getCurrentRoute();
  const isBelow = below?.routeName === name && (below.params?.data as Channel | undefined)?.id === channel.id;
  (isBelow ? way.navigate : way.pushForce)(name, { data: channel, context });
}

function sayItIsSaved({ type, creator }: Channel) {
  const { catalog, playlist, artcast } = translate('placeholders');
  const isOwn = creator.user_id === store.getState().userData.id;
  const kind = type === 'CT' ? catalog : isOwn ? playlist : artcast;
  showShortToast(fillIn(translate('toastMessages').channelEdited, { type: kind }));
}

/** Loads the channel's current state; the response may lack its type and its sets. */
async function readAgain({ id, type, collections }: Channel) {
  const channel = await getChannelToEdit(id);
  if (!channel || !('id' in channel)) return channel;
  return { ...channel, type: channel.type ?? type, collections: channel.collections ?? collections };
}

/** The form of one of the user's channels, which has to be complete, and the requests to save and delete it. */
export function useChannelEditor(channel: Channel, context?: string) {
  const { key } = useRoute();
  const [bases, setBases] = useState(() => [toChannelForm(channel)]);
  const form = useFormValues(bases);
  const { values, set } = form;
  const hasChanges = form.changed.length > 0;
  const { leave, withoutAsking } = useLeaveGuard(hasChanges);
  const { isRunning: isSaving, run } = useOneRun();

  const remove = (item: ContentItem) => {
    if (values.content.length < 2) return showShortToast(translate('editChannel').cannotDelete);
    set('content')(without(values.content, item));
  };

  const save = async () => {
    const here = rememberPlace();
    const sent = await saveEdits({
      edited: values,
      bases,
      setBases,
      read: () => readAgain(channel),
      toForm: toChannelForm,
      merge: mergeForms,
      send: (now, merged) => createChannel(toChannelRecord(now, merged)),
    });
    if (!sent) return;
    const { reply } = sent;
    if (!isAccepted(reply)) {
      const errors = reply?.errors && toErrorText(reply.errors);
      if (errors) return showShortToast(errors);
      return reply?.message ? sayRefusal(reply) : void showSomeErrorHappenedAlert();
    }
    const read = await getChannelData(channel.id, 1);
    const saved = read ?? toEditedChannel(sent.stored, sent.form);
    if (!read) tellChanged('channel', channel.id, saved);
    const way = here();
    withoutAsking(() => closePage(key));
    sayItIsSaved(saved);
    // Not if the user has left the editor meanwhile.
    if (way) showPage(way, saved, context);
  };

  return {
    form,
    canSave: hasChanges && values.name.trim() !== '',
    isSaving,
    save: () => run(save),
    remove,
    leave,
  };
}
