import type { Artwork } from './artwork';
import type { Channel } from './channel';
import type { PlayOnModalContext } from './play-on-contexts';

/** A work with the channel, and the set in it, that it was opened in. */
export type PlayOnArtwork = Artwork & {
  chID?: number;
  channelID?: number;
  collectionID?: number;
};

export type PlayOnChannel = Channel & {
  collectionID?: number;
  /** Stands for the loose works of a queue: of the phone's, or with `isFromAATV` of a TV's. */
  isCustomQueue?: boolean;
};

/** What the in-app player plays. */
export interface PlayerData {
  currentArtwork?: PlayOnArtwork | null;
  currentChannel?: Channel | null;
}

/** What a display is sent. */
export type PlayOnContent =
  | { kind: 'artwork'; artwork: PlayOnArtwork }
  | { kind: 'channel'; channel: PlayOnChannel }
  /** The loose works of a TV's queue. */
  | { kind: 'works'; artworks: Artwork[] }
  | { kind: 'player'; artwork?: PlayOnArtwork | null; channel?: Channel | null }
  | { kind: 'nothing' };

export const channelIdOf = ({ channelID, chID }: PlayOnArtwork) => channelID ?? chID;

type ContentRecord = PlayOnArtwork | PlayOnChannel;

export const isChannel = (data: Partial<ContentRecord>): data is PlayOnChannel =>
  'type' in data && Boolean(data.type);

export interface PlayOnSource {
  context?: PlayOnModalContext | '';
  data?: Partial<ContentRecord>;
  playerData?: PlayerData;
  /** Opened from the TV remote: its display can't be chosen. */
  isFromAATV?: boolean;
}

/** The place where play-on was opened decides what it sends. */
export function getPlayOnContent({
  context,
  data = {},
  playerData = {},
  isFromAATV,
}: PlayOnSource): PlayOnContent {
  switch (context) {
    case 'COLLAPSED_PLAYER':
    case 'EXPANDED_PLAYER':
      return { kind: 'player', artwork: playerData.currentArtwork, channel: playerData.currentChannel };
    case 'ARTCAST':
    case 'CATALOG':
    case 'CH_POPUP': {
      const channel = data as PlayOnChannel;
      if (isFromAATV && channel.isCustomQueue) return { kind: 'works', artworks: channel.artworks ?? [] };
      return { kind: 'channel', channel };
    }
    case 'ARTWORK':
    case 'ART_TOUR':
    case 'AW_POPUP':
      return { kind: 'artwork', artwork: data as PlayOnArtwork };
    case 'ADD_TO':
      return isChannel(data)
        ? { kind: 'channel', channel: data }
        : { kind: 'artwork', artwork: data as PlayOnArtwork };
    default:
      return { kind: 'nothing' };
  }
}
