import type { Channel } from '@/models/channel';

import { pictureAddress } from './media-address';
import { daysAgo, toSlug, type Account } from './members';
import type { Random } from './random';
import { ARTCAST_NAMES, CATALOGUE_NAMES, CATEGORIES, GENRES, TAGS } from './vocabulary';
import type { StoredArtwork } from './artworks';

/** A named group of works, in a member's own lists or in a channel. */
export interface StoredSet {
  id: number;
  name: string;
  owner: number;
  artworks: number[];
  /** Its works are in none of the owner's other lists. */
  isOnlyPlace?: boolean;
}

/** A channel; its works and sets share one scale of positions. */
export interface StoredChannel {
  record: Channel;
  artworks: { id: number; order: number }[];
  sets: { id: number; order: number }[];
  themes: number[];
  /** The days since it was made. */
  age: number;
}

export interface NewChannel {
  id: number;
  name: string;
  type: Channel['type'];
  owner: Account['user'];
  artworks: number[];
}

export function createChannel({ id, name, type, owner, artworks }: NewChannel): StoredChannel {
  return {
    age: 0,
    themes: [],
    sets: [],
    artworks: artworks.map((artwork, index) => ({ id: artwork, order: index + 1 })),
    record: {
      id,
      type,
      name,
      url_name: `${id}-${toSlug(name)}`,
      subtitle: '',
      description: '',
      creator: {
        user_id: owner.id,
        // Read each time, as members can change them.
        get display_name() {
          return owner.display_name;
        },
        get profile_path() {
          return owner.profile_path;
        },
        get url() {
          return owner.url;
        },
      },
      user_id: owner.id,
      curated_by: '',
      curation_type: 'CB',
      visible: true,
      created: daysAgo(0),
      featured: false,
      cover: null,
      cover_extra: [],
      genre: '',
      secondary_genre: '',
      theme: null,
      categories: [],
      tags: [],
      ...(type === 'CT' && { commercial_rule: 'inquire' as const }),
      price: null,
      currency: 'USD',
      password: null,
      hide_prices: false,
      download_to_display: true,
      display_with_watermark: false,
      display_guidelines: { landscape_mode: true, portrait_mode: false },
      view_properties_json: {
        display_set_titles: true,
        display_artworks_numbers: true,
        artwork_sorting_type: 'artwork_order',
      },
    },
  };
}

const SUBTITLES = [
  'Works that reward a second look',
  'For the hour when the lights go on',
  'Chosen for large and quiet rooms',
  'New voices beside old friends',
  'Let it run all day',
];

/** Rare cases, to test the app with. */
export const EMPTY_CHANNEL = 2087;
const CHANNEL_OF_PRIVATE_CURATOR = 2005;
const CATALOG_WITHOUT_PRICES = 3004;
/** Its first work is a film that shows as a preview until it is bought. */
const CATALOG_WITH_PREVIEW = 3003;
export const PREVIEW_FILM = 1020;

export function createChannels(
  random: Random,
  accounts: Account[],
  artworks: StoredArtwork[],
  themes: number,
) {
  const curators = accounts.filter(({ user }) => ['3', '5'].includes(user.titles[0]) || user.id === 1);
  const sets: StoredSet[] = [];
  const isShown = ({ record }: StoredArtwork) => record.visible && record.status === 'READY';
  const shown = artworks.filter(isShown);
  const isUpright = ({ recipe }: StoredArtwork) => recipe.height > recipe.width;
  const sides = { upright: shown.filter(isUpright), wide: shown.filter((artwork) => !isUpright(artwork)) };
  const previews = new Map(artworks.map(({ record }) => [record.id, record.preview]));
  const forSale = shown.filter(({ record }) => record.sale_type === 'SRB');

  let lastFilm: string | undefined;

  const make = (name: string, type: Channel['type'], index: number): StoredChannel => {
    const id = (type === 'AC' ? 2001 : 3001) + index;
    const isPortrait = index % 5 === 3;
    const source = type === 'CT' ? forSale : isPortrait ? sides.upright : index % 3 ? sides.wide : shown;
    const chosen = random.some(source, random.whole(8, 22)).map(({ record }) => record.id);
    const owner = (index % 12 === 0 ? accounts[0] : random.pick(curators)).user;
    const channel = createChannel({ id, name, type, owner, artworks: chosen });
    if (index % 4 === 1) {
      const set: StoredSet = {
        id: 5001 + sets.length,
        name: random.pick(['Overture', 'The Quiet Part', 'Three Studies', 'Encore']),
        owner: owner.id,
        artworks: random.some(source, 4).map(({ record }) => record.id),
      };
      sets.push(set);
      channel.sets.push({ id: set.id, order: 3 });
    }
    // Two adjacent channels with the same film would look like a bug.
    const film = chosen
      .map((artwork) => previews.get(artwork))
      .find((address) => address?.endsWith('.mp4') && address !== lastFilm);
    lastFilm = film;
    const preview = film ?? pictureAddress('channels', id);
    Object.assign(channel.record, {
      subtitle: random.pick(SUBTITLES),
      description: `${name} brings together works by artists from around the world. ${random.pick(SUBTITLES)}.`,
      curated_by: index % 3 ? '' : random.pick(curators).user.display_name,
      curation_type: random.pick(['CB', 'CURB', 'SB', 'PB']),
      // The app asks for featured artcasts at any place up to the hundredth.
      featured: type === 'AC' || index % 3 !== 2,
      visible: index % 29 !== 28,
      cover: { path: pictureAddress('channels', id), preview, preview_art_tour: preview },
      cover_extra:
        index % 7 === 0
          ? chosen.slice(1, 4).map((artwork) => ({ path: pictureAddress('artworks', artwork) }))
          : [],
      genre: random.pick(GENRES),
      secondary_genre: random.pick(GENRES),
      categories: random.some(CATEGORIES, 2).map(({ code }) => ({ code })),
      tags: random.some(TAGS, 3).map((text) => ({ text })),
      ...(type === 'CT' && {
        commercial_rule: (['sell', 'sell_loan', 'loan', 'inquire'] as const)[index % 4],
      }),
      display_guidelines: { portrait_mode: isPortrait || index % 3 === 0, landscape_mode: !isPortrait },
    } satisfies Partial<Channel>);
    channel.themes = random.some(
      Array.from({ length: themes }, (_, theme) => theme + 1),
      3,
    );
    channel.record.theme = String(channel.themes[0]);
    channel.age = random.whole(0, 600);
    channel.record.created = daysAgo(channel.age);
    if (id === EMPTY_CHANNEL) channel.artworks = [];
    if (id === CATALOG_WITH_PREVIEW) channel.artworks.unshift({ id: PREVIEW_FILM, order: 0 });
    if (id === CATALOG_WITHOUT_PRICES) channel.record.hide_prices = true;
    if (id === CHANNEL_OF_PRIVATE_CURATOR) owner.visible = false;
    return channel;
  };

  const channels = [
    ...ARTCAST_NAMES.map((name, index) => make(name, 'AC', index)),
    ...CATALOGUE_NAMES.map((name, index) => make(name, 'CT', index)),
  ];
  return { channels, sets };
}
