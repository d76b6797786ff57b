import type { Artwork } from '@/models/artwork';

import { CLIPS, type Clip, TURNED_CLIPS } from '../media/clips';
import type { Recipe } from '../pictures/draw';
import { PALETTE_NAMES } from '../pictures/palettes';
import { STYLE_NAMES } from '../pictures/styles';
import { clipAddress, MEDIA_HOST, pictureAddress } from './media-address';
import { daysAgo, type Account } from './members';
import type { Random } from './random';
import {
  CATEGORIES,
  DESCRIPTIONS,
  LONG_DESCRIPTION,
  GENRES,
  TAGS,
  TITLE_BEGINNINGS,
  TITLE_ENDINGS,
  TITLES,
} from './vocabulary';

/** A work with the data to render and to find it. */
export interface StoredArtwork {
  record: Artwork;
  recipe: Recipe;
  themes: number[];
  /** Editions that their owner gave away over a private link. */
  handedOver?: { edition: number; to: number }[];
}

const STILL_SHAPES = [
  [1600, 1200],
  [1600, 1067],
  [1200, 1600],
  [1200, 1500],
  [1400, 1400],
  [1920, 1080],
] as const;

/** The states that a work goes through between upload and screen. */
const UNFINISHED: Artwork['status'][] = [
  'PREVIEW_READY',
  'UPLOADING',
  'UPLOAD_ABORTED',
  'UPLOAD_FAILED',
  'DAMAGED',
  'PENDING',
  'FAILED',
];

const toDuration = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

function describeFilm(random: Random, id: number, clip: Clip): Partial<Artwork> {
  const address = clipAddress(`${clip.name}.mp4`);
  return {
    filename: `${id}.mp4`,
    file_metadata: {
      media_type: 'VIDEO',
      width: clip.width * 2,
      height: clip.height * 2,
      video_fps: 25,
      video_codec: 'h264',
      video_duration: toDuration(random.whole(20, 900)),
    },
    preview: address,
    preview_original: address,
    preview_art_tour: address,
    preview_file: { file_type: 'mp4' },
  };
}

/** Index of the work whose audio guide has no file. */
const LOST_GUIDE = 15;

function describeSale(random: Random, index: number): Partial<Artwork> {
  if (index % 5 === 0) return { sale_type: 'FRE' };
  if (index % 17 === 0) return { sale_type: 'WIP' };
  if (index % 19 === 0) return { sale_type: 'PRE', preview_wm: 1 };
  const total = random.pick([5, 7, 10, 25, 50]);
  const sold = index % 23 === 0 ? total : random.whole(0, total - 2);
  const [loan_price, loan_period] = [random.pick([2, 4, 6, 9]), random.pick([1, 3, 6])];
  const rent = { price: loan_price, currency: 'USD', periodInMonths: loan_period, periodType: 'M' };
  return {
    sale_type: 'SRB',
    price: random.pick([12, 25, 45, 80, 120, 180, 240, 350, 600, 1200]),
    hide_price: index % 29 === 0,
    total_copies: total,
    purchased_copies: sold,
    loan_price,
    loan_period,
    loan_period_type: 'M',
    default_preset_actions: [{ id: '3', name: 'rent', parameters: JSON.stringify(rent) }],
  };
}

export interface NewArtwork {
  id: number;
  title: string;
  owner: Account['user'];
}

/** A still picture with the plainest record that the app can show. */
export function createStill({ id, title, owner }: NewArtwork, recipe: Recipe): StoredArtwork {
  const picture = pictureAddress('artworks', id);
  const original = pictureAddress('originals', id);
  return {
    recipe,
    themes: [],
    record: {
      id,
      title,
      artist: {
        user_id: owner.id,
        display_name: owner.display_name,
        first_name: owner.first_name,
        last_name: owner.last_name,
        url: owner.url,
        profile_path: owner.profile_path,
        titles: owner.titles,
      },
      uploader: {
        user_id: owner.id,
        display_name: owner.display_name,
        url: owner.url,
        visible: true,
        profile_path: owner.profile_path,
      },
      uploader_type: owner.titles[0] === '5' ? 'ORGANIZATION' : 'ARTIST',
      user_id: owner.id,
      description: '',
      link: '',
      status: 'READY',
      created: daysAgo(0),
      creation_date: `01/${new Date().getFullYear()}`,
      filename: `${id}.jpg`,
      file_metadata: { media_type: 'STILL_IMAGE', width: recipe.width, height: recipe.height },
      thumbnail_path: picture,
      preview: original,
      preview_original: original,
      preview_art_tour: original,
      preview_file: { file_type: 'jpg' },
      preview_wm: 0,
      display_guidelines: {
        portrait_mode: recipe.height > recipe.width,
        portrait_submode: 1,
        landscape_mode: recipe.width >= recipe.height,
      },
      extra_metadata: {},
      category: 'OT',
      tags: [],
      restricted: 'E',
      visible: true,
      featured: false,
      sale_type: 'FRE',
      price: null,
      currency: 'USD',
      hide_price: false,
      purchased_copies: 0,
      editions: [],
      default_preset_actions: [],
      entity_type: 'artwork',
    },
  };
}

/** Every clip once, then any of them for about a third of the works. */
function chooseClip(random: Random, index: number) {
  if (index % 2 === 0) return undefined;
  const place = (index - 1) / 2;
  if (place < CLIPS.length) return CLIPS[place];
  return random.chance(0.7) ? random.pick(CLIPS) : undefined;
}

export function createArtworks(random: Random, accounts: Account[], themes: number): StoredArtwork[] {
  const artists = accounts.filter(({ user }) => user.titles[0] === '1');
  const hands = new Map(artists.map(({ user }) => [user.id, random.some(STYLE_NAMES, 3)]));
  const used = new Set<string>();
  const name = (style: keyof typeof TITLES) => {
    let title = random.pick(TITLES[style]);
    while (used.has(title)) title = `${random.pick(TITLE_BEGINNINGS)} ${random.pick(TITLE_ENDINGS)}`;
    used.add(title);
    return title;
  };

  return Array.from({ length: 440 }, (_, index): StoredArtwork => {
    const id = 1001 + index;
    // The demo member is an artist too, with a portfolio of realistic size.
    const artist = (index % 14 === 0 ? artists[0] : random.pick(artists)).user;
    const clip = chooseClip(random, index);
    const style = clip?.style ?? random.pick(hands.get(artist.id) ?? STYLE_NAMES);
    const [width, height] = clip ? [clip.width * 2, clip.height * 2] : random.pick(STILL_SHAPES);
    // The first work of each clip is the clip itself; the others are its relatives.
    const seed = clip && index < CLIPS.length * 2 ? clip.seed : id;
    const recipe: Recipe = {
      style,
      palette: clip?.palette ?? random.pick(PALETTE_NAMES),
      seed,
      width,
      height,
    };
    const still = createStill({ id, title: name(style), owner: artist }, recipe);
    const record: Artwork = {
      ...still.record,
      description: random.pick(DESCRIPTIONS),
      created: daysAgo((440 - index) * 1.6 + random.next()),
      creation_date: `${String(random.whole(1, 12)).padStart(2, '0')}/${random.whole(2012, new Date().getFullYear() - 1)}`,
      extra_metadata: {
        style: random.pick(GENRES),
        medium_primary: clip ? 'Digital video' : 'Digital print',
        manual_duration: 0,
        artists_proof: index % 4 === 0 ? 3 : 0,
      },
      category: clip ? random.pick(['MI', 'VA', 'AN', 'CA']) : random.pick(CATEGORIES).code,
      tags: random.some(TAGS, random.whole(2, 5)).map((text) => ({ text })),
      restricted: index % 31 === 30 ? 'A' : index % 21 === 20 ? 'M' : index % 15 === 14 ? 'T' : 'E',
      featured: index % 6 === 1 || index % 10 === 4,
      visible: index % 37 !== 36,
      ...describeSale(random, index),
    };
    const [month, year] = record.creation_date.split('/');
    record.extra_metadata.created = `${year}-${month}-01 12:00:00`;
    if (clip) Object.assign(record, describeFilm(random, id, clip));
    if (index % 12 === 3) {
      record.educational_file = {
        visible: true,
        file_type: 'mp3',
        path: clipAddress(index === LOST_GUIDE ? 'lost.mp3' : 'guide.mp3'),
        title: `${record.artist.display_name} on this work`,
      };
      record.description = LONG_DESCRIPTION;
    }
    return {
      record,
      recipe,
      themes: random.some(
        Array.from({ length: themes }, (__, theme) => theme + 1),
        random.whole(1, 3),
      ),
    };
  }).map((artwork, index) => makeUnusual(artwork, index));
}

/** A film that is stored rotated; its cover is upright. */
function turnFilm({ record, ...artwork }: StoredArtwork, clip: Clip): StoredArtwork {
  const { style, palette, seed, submode } = clip;
  const [width, height] = [clip.width * 2, clip.height * 2];
  const address = clipAddress(`${clip.name}.mp4`);
  return {
    ...artwork,
    recipe: { style, palette, seed, width, height },
    record: {
      ...record,
      filename: `${record.id}.mp4`,
      file_metadata: { media_type: 'VIDEO', width, height, video_codec: 'h264', video_duration: '00:00:06' },
      preview: address,
      preview_original: address,
      preview_art_tour: address,
      preview_file: { file_type: 'mp4' },
      cover_file: {},
      display_guidelines: { portrait_mode: true, portrait_submode: submode },
    },
  };
}

/** The token that the demo member owns. */
export const OWNED_TOKEN = 1011;

/** One work of each rare kind, and one of the demo member's in each unfinished state. */
function makeUnusual(artwork: StoredArtwork, index: number): StoredArtwork {
  const { record } = artwork;
  const stillOf = (changes: Partial<Artwork>): StoredArtwork => ({
    ...artwork,
    record: { ...record, ...changes },
  });
  const status = index % 14 === 0 ? UNFINISHED[index / 14 - 20] : undefined;
  if (status) {
    const isShown = status === 'PREVIEW_READY';
    return stillOf({ status, featured: false, ...(!isShown && { thumbnail_path: '', visible: false }) });
  }
  switch (index) {
    case 2:
      return stillOf({
        filename: 'study.jp2',
        file_metadata: { ...record.file_metadata, media_type: 'STILL_IMAGE_JPEG2000' },
      });
    case 4:
      return stillOf({
        filename: 'loop.gif',
        file_metadata: { ...record.file_metadata, media_type: 'ANIM_GIF' },
      });
    case 6:
      return stillOf({
        filename: 'garden.zip',
        category: 'CA',
        file_metadata: { ...record.file_metadata, media_type: 'INTERACTIVE_ZIP' },
      });
    case 8:
      return stillOf({
        filename: 'untitled.zip',
        thumbnail_path: '',
        category: 'CA',
        file_metadata: { ...record.file_metadata, media_type: 'INTERACTIVE_ZIP' },
      });
    case 10:
      return stillOf({
        entity_type: 'nft',
        nft_data: {
          is_creator: true,
          is_owner: false,
          is_following: false,
          creator_address: '0x71c0a52e4d1b6c0b7d39a4f27d1c9e00b3a8f4de',
          owner_address: '0x0f9be1aa47c2cf6a1d0e5b8c4436a97d21bb70c3',
          metadata_link: `http://${MEDIA_HOST}/tokens/${record.id}.json`,
          etherscan_link: `http://${MEDIA_HOST}/chain/explorer`,
          openSea_link: `http://${MEDIA_HOST}/chain/market`,
        },
      });
    case 12:
      return stillOf({ link: `http://${MEDIA_HOST}/blog/slow-pictures` });
    case 16:
    case 18:
    case 22:
      return stillOf({
        display_guidelines: { portrait_mode: true, portrait_submode: { 16: 2, 18: 3, 22: 4 }[index] },
      });
    case 27:
    case 29:
    case 33:
      return turnFilm(artwork, TURNED_CLIPS[[27, 29, 33].indexOf(index)]);
    case 24:
      return stillOf({
        sale_type: 'SRB',
        price: 1450,
        currency: 'EUR',
        total_copies: 10,
        purchased_copies: 2,
      });
    case 26:
      return stillOf({ artist: { ...record.artist, user_id: undefined, display_name: 'A private artist' } });
    // Among the newest, for everybody to see.
    case 428:
      return stillOf({ status: 'PENDING', featured: false, thumbnail_path: '' });
    default:
      return artwork;
  }
}
