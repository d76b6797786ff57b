import type { Artwork } from './artwork';
import type { Channel } from './channel';

/** A work in a player, with where it plays from. */
export interface PlayingItem {
  artwork: Artwork;
  /** Null for a loose artwork. */
  channel: Channel | null;
}

interface Entry {
  id: Artwork['id'];
  channelID?: Channel['id'] | null;
}

/** One work may wait in a queue several times, and several works may share a file. */
export const keyOfEntry = ({ id, channelID }: Entry) => `${id} in ${channelID ?? 'custom'}`;

export const keyOfItem = ({ artwork, channel }: PlayingItem) =>
  keyOfEntry({ id: artwork.id, channelID: channel?.id });
