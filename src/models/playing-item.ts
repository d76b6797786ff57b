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

/** Identifies a queue entry: a work can be in the queue several times, and several works can share a file. */
export const keyOfEntry = ({ id, channelID }: Entry) => `${id} in ${channelID ?? 'custom'}`;

export const keyOfItem = ({ artwork, channel }: PlayingItem) =>
  keyOfEntry({ id: artwork.id, channelID: channel?.id });
