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

/** Closes all pages of the deleted channel. */
const closePages = (id: Channel['id']) =>
  closeRoutes(
    ({ name, params }) =>
      (name === 'Devozor' || name === 'Catalog') && (params as { data?: Channel }).data?.id === id,
  );

/**
 * Removes the channel first from the lists with a counter, each by its own action, which updates the counter; then
 * from all others.
 */
function forget({ id, type }: Channel) {
  store.dispatch(type === 'CT' ? removeFromCatalogs(id) : removeFromArtcasts(id));
  // Users can also subscribe to their own playlists.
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

/** Deletes the user's own playlist or catalogue after a confirmation, and closes its pages. */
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
