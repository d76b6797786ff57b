import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** An item of a channel's content. Works and sets share one order. */
export type ContentItem = Artwork | ArtworkSet;

export const isSet = (item: ContentItem): item is ArtworkSet => 'artworks' in item;

/** Includes the kind, as a work and a set may have the same id. */
export const keyOf = (item: ContentItem) => `${isSet(item) ? 'set' : 'artwork'}-${item.id}`;

export const holds = (items: ContentItem[], item: ContentItem) =>
  items.some((other) => keyOf(other) === keyOf(item));

export const without = (items: ContentItem[], item: ContentItem) =>
  items.filter((other) => keyOf(other) !== keyOf(item));

export const toggled = (items: ContentItem[], item: ContentItem) =>
  holds(items, item) ? without(items, item) : [...items, item];

export const contentOf = ({ artworks = [], collections = [] }: Channel): ContentItem[] =>
  [...artworks, ...collections].sort((a, b) => Number(a.order) - Number(b.order));

/** The positions in the service's format: works and sets in separate lists, numbered together from 1. */
export function toPlaces(items: ContentItem[]) {
  const places = items.map((item, index) => ({
    isSet: isSet(item),
    place: { id: item.id, order: index + 1 },
  }));
  return {
    aws: places.filter((entry) => !entry.isSet).map(({ place }) => place),
    cols: places.filter((entry) => entry.isSet).map(({ place }) => place),
  };
}

export const worksAmong = (items: ContentItem[]) => items.filter((item): item is Artwork => !isSet(item));

/** The work whose picture represents the item; an empty set has none. */
export const pictureWork = (item?: ContentItem): Artwork | undefined =>
  item && (isSet(item) ? item.artworks[0] : item);
