/*
 * Builds the service's data in memory: members first, then works that need the members, then
 * channels that need both, all indexed by id in Maps. A single seeded generator runs through these
 * steps and furnishMembers, so the order of the calls decides which values each one draws. The
 * furnish steps then change the same stored objects in place.
 */
import { createDisplays } from '../displays/displays';
import { playFirstContent } from '../displays/first-content';
import { createArtworks } from './artworks';
import { createChannels } from './channels';
import { pictureAddress } from './media-address';
import { createMembers } from './members';
import { furnishMembers, furnishRareLists } from './own-lists';
import { createRandom } from './random';
import { furnishRareMembers } from './rare-members';
import { createTransfers } from './transfers';
import { CATEGORIES, THEMES } from './vocabulary';
import type { World } from './world';

const SEED = 7;

/** Keywords of only a few works, for lists with an early end. */
const RARE_TAGS = { comet: [1003, 1004, 1005], lantern: [1006, 1007, 1008, 1009, 1010] };

export function createWorld(): World {
  const random = createRandom(SEED);
  // A Map keeps the order of the list, which later steps use when they pick entries by position.
  const byId = <T>(list: T[], idOf: (item: T) => number) => new Map(list.map((item) => [idOf(item), item]));

  const accounts = createMembers(random);
  const artworks = createArtworks(random, accounts, THEMES.length);
  // Changes the records themselves, so the tags also show in the Map built from this list below.
  Object.entries(RARE_TAGS).forEach(([text, ids]) =>
    artworks
      .filter(({ record }) => ids.includes(record.id))
      .forEach(({ record }) => {
        record.tags = [{ text }, ...(record.tags ?? [])];
      }),
  );
  const { channels, sets } = createChannels(random, accounts, artworks, THEMES.length);
  const { displays, groups } = createDisplays([1, 5]);
  // The first id handed out is 9001, above the fixed set ids 8001 and 8002 of furnishRareLists.
  let lastId = 9000;

  const world: World = {
    accounts: byId(accounts, ({ user }) => user.id),
    artworks: byId(artworks, ({ record }) => record.id),
    channels: byId(channels, ({ record }) => record.id),
    sets: byId(sets, ({ id }) => id),
    displays: byId(displays, ({ device }) => device.id),
    groups,
    themes: THEMES.map((name, index) => ({
      id: index + 1,
      name,
      thumbnail_path: pictureAddress('themes', index + 1),
    })),
    categories: CATEGORIES.map((category, index) => ({
      id: index + 1,
      ...category,
      thumbnail_path: pictureAddress('categories', index + 1),
    })),
    transfers: new Map(createTransfers(1003).map((transfer) => [transfer.uniqueSeq, transfer])),
    endedSessions: new Set(),
    uploads: new Map(),
    mails: [],
    storePurchases: new Map(),
    newId: () => ++lastId,
  };
  // furnishRareLists reads and overwrites lists that this call fills, so it has to come later.
  furnishMembers(random, world);
  furnishRareLists(world);
  furnishRareMembers(world);
  playFirstContent(world);
  return world;
}
