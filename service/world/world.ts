import type { PresetAction } from '@/models/artwork';
import type { ArtTheme, Category } from '@/models/theme';
import type { StorePurchase } from '@/platform/store-purchases';

import type { StoredDisplay, StoredGroup } from '../displays/displays';
import type { StoredArtwork } from './artworks';
import type { StoredChannel, StoredSet } from './channels';
import type { Account } from './members';

/** A private link to one work or one channel, with what its recipient may do. */
export interface Transfer {
  uniqueSeq: string;
  isActive: boolean;
  /** Empty when the link needs none. */
  password: string;
  artworkId?: number;
  channelId?: number;
  actions: PresetAction[];
}

/** What the service would have mailed; the page "/mail" shows it. */
export interface Mail {
  to: string;
  subject: string;
  text?: string;
  /** Where its button leads: a page of the app. */
  link?: string;
}

/** The state of one running service, in memory only. */
export interface World {
  accounts: Map<number, Account>;
  artworks: Map<number, StoredArtwork>;
  channels: Map<number, StoredChannel>;
  /** Named groups of works, in channels and in members' own lists. */
  sets: Map<number, StoredSet>;
  displays: Map<number, StoredDisplay>;
  groups: StoredGroup[];
  themes: ArtTheme[];
  categories: Category[];
  transfers: Map<string, Transfer>;
  /** Tokens of sessions that ended. */
  endedSessions: Set<string>;
  /** Pictures that people uploaded, by their path. */
  uploads: Map<string, File>;
  /** The latest first. */
  mails: Mail[];
  /** What was bought in the phone's store, by transaction. */
  storePurchases: Map<string, StorePurchase & { device: string; isCredited?: boolean; isFinished?: boolean }>;
  /** Returns an unused id. */
  newId(): number;
}
