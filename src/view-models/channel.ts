/*
 * Prepares a channel for the screens: its works in playing order, picture, name, curator, type,
 * count and covers. `formatChannel` is the way in; it handles a missing channel and leaves the
 * rest to `viewOf`, which calls the smaller helpers. Those are exported too, for callers that need
 * a single value. `getRelatedTags` stands apart and isn't part of the view.
 */
import type { ImageSourcePropType } from 'react-native';

import type { Tag } from '@/models/artwork';
import { genreTypes, mediaCategories } from '@/models/artwork-codes';
import type { Channel, ChannelCover } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { curationTypes } from '@/models/channel-codes';
import { translate } from '@/strings/translate';

import { normilizeLink } from './media-links';

/**
 * Derived from `viewOf`, so a field added there reaches the signatures below by itself.
 */
type View = ReturnType<typeof viewOf>;

/** What every screen shows of a channel; empty for a missing one. `presetKey` is that of Home's layout. */
export function formatChannel(channel: Channel, presetKey: string | null): View;
/**
 * Callers that may lack a channel get each field as optional; those that surely have one match the
 * first signature and need no checks.
 */
export function formatChannel(channel: Channel | null | undefined, presetKey: string | null): Partial<View>;
export function formatChannel(channel: Channel | null | undefined, presetKey: string | null) {
  return channel ? viewOf(channel, presetKey) : {};
}

function viewOf(channel: Channel, presetKey: string | null) {
  const { type, creator, curation_type: curationType } = channel;
  const artworks = getChannelAWs(channel);
  const texts = translate('channelTypes');

  // The count prefers the works at hand and turns to `total_artworks` when there are none, for
  // example 4 for a channel that came without its works. A curation type of "OT" uses the
  // channel's own wording instead of the list.
  return {
    artworks,
    image: getChannelImage(channel),
    name: getChannelName(channel.name, presetKey),
    curator: channel.curated_by || creator?.display_name,
    curatorType:
      curationType === 'OT'
        ? channel.curation_type_other
        : curationTypes.find(({ id }) => id === curationType)?.text,
    channeltype: type === 'AC' ? texts.artcast : texts.catalog,
    numberOfArtworks: artworks.length || (channel.total_artworks ?? 0),
    coverImages: getCoverImages(channel.cover, channel.cover_extra),
  };
}

/** Under the "forYou" preset, names such as "Weekly: Blue Hours" show only what follows the colon. */
export function getChannelName(name: string, presetKey?: string | null): string {
  // `||` also catches an empty piece: "Weekly:  " is trimmed to nothing and keeps its full name.
  return (presetKey === 'forYou' && name.split(':')[1]?.trim()) || name;
}

export function getCoverImages(cover?: ChannelCover | null, extra?: ChannelCover[] | null) {
  // The main cover stays first, and null on either side adds nothing, so the result may be empty.
  return [...(cover ? [cover] : []), ...(extra ?? [])].map(({ path }) => ({ uri: normilizeLink(path) }));
}

/** The cover, else the first work's thumbnail, else a placeholder. */
export function getChannelImage(channel: Channel): ImageSourcePropType {
  // "First" means first in playing order, not in the order of the record. An empty cover path
  // counts as no cover.
  const path = channel.cover?.path || getChannelAWs(channel)[0]?.thumbnail_path;
  return path ? { uri: normilizeLink(path) } : require('@/assets/placeholder.png');
}

/** The channel's own tags, then its genres and categories. */
export function getRelatedTags({ tags, genre, secondary_genre, categories }: Channel): Tag[] {
  const named = [
    genreTypes.find(({ id }) => id === genre),
    genreTypes.find(({ id }) => id === secondary_genre),
    ...(categories ?? []).map(({ code }) => mediaCategories.find(({ id }) => id === code)),
  ];
  // Tags that are missing or have no text are skipped, as are codes without an entry in the lists.
  return [
    ...(tags ?? []).filter((tag) => tag?.text),
    ...named.flatMap((found) => (found ? [{ text: found.text }] : [])),
  ];
}
