import { translate } from '@/strings/translate';

/** "Loaded 15 of 42 Artworks in Purchased". */
export function countLoaded(loaded: number, total: number, place?: string): string {
  const texts = translate('subtitles');
  const count = `${texts.loaded} ${loaded} ${texts.of} ${total} ${texts.artworks}`;
  return place ? `${count} ${texts.in} ${place}` : count;
}
