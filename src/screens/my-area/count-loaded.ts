import { translate } from '@/strings/translate';

/** "Loaded 15 of 42 Artworks in Purchased". Right after a change the list may be ahead of the count. */
export function countLoaded(loaded: number, total: number, noun: string, place?: string): string {
  const texts = translate('subtitles');
  const count = `${texts.loaded} ${loaded} ${texts.of} ${Math.max(loaded, total)} ${noun}`;
  return place ? `${count} ${texts.in} ${place}` : count;
}
