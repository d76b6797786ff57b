import { deleteChannel } from '@/api/editing';
import { holdsId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { closeRoutes } from '@/routes/close-routes';
import { removeFromArtcasts, removeFromCatalogs, unsubscribeFromArtcast } from '@/store/my-area';
import { store } from '@/store/store';
import { tellGone } from '@/store/tell-news';
import { translate } from '@/strings/translate';

/** Nothing may lead back to what is gone. */
const closePages = (id: Channel['id']) =>
  closeRoutes(
    ({ name, params }) =>
      (name === 'Devozor' || name === 'Catalog') && (params as { data?: Channel }).data?.id === id,
  );

/** Takes the channel out of the lists that have a counter, so that these follow, before all others hear. */
function forget({ id, type }: Channel) {
  store.dispatch(type === 'CT' ? removeFromCatalogs(id) : removeFromArtcasts(id));
  // People can save their own playlists, too.
  if (holdsId(store.getState().myArea.subscribedArtcasts, id)) store.dispatch(unsubscribeFromArtcast(id));
  tellGone('channel', id);
}

async function remove(channel: Channel, whenDeleted?: () => void) {
  const { id } = channel;
  const message = await deleteChannel(id);
  const texts = translate('alerts');
  if (message?.type === 'success') {
    forget(channel);
    whenDeleted?.();
    closePages(id);
    showShortToast(message.text);
  } else if (message?.type === 'error' && message.text) {
    systemAlert(texts.deleteChannel, message.text);
  } else {
    showShortToast(texts.someErrorHappened);
  }
}

/** Deletes one's own playlist or catalogue after asking, and closes its pages. */
export function askToDeleteChannel(channel: Channel, whenDeleted?: () => void) {
  const { deleteChannel: title, questionDeleteChannel } = translate('alerts');
  systemAlert(`${title} ${channel.name}`, questionDeleteChannel, [
    { text: translate('buttons').cancel, style: 'cancel' },
    {
      text: translate('buttons').delete,
      style: 'destructive',
      onPress: () => void remove(channel, whenDeleted),
    },
  ]);
}
