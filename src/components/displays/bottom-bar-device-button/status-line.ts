/*
 * Turns a display's state into text by checks whose order matters: control, then connection, then
 * artwork.
 */
import type { PlayingArtwork } from '@/actions/displays/read-playing-artwork';
import { translate } from '@/strings/translate';
import { getLastSeenText } from '@/view-models/last-seen';

interface Report {
  isSteered: boolean;
  isOnline: boolean;
  artwork?: PlayingArtwork;
  /** Reported by older players only. */
  lastContact?: Date;
}

/** One line on what a display is doing. */
export function getStatusLine({ isSteered, isOnline, artwork, lastContact }: Report): string {
  const texts = translate('placeholders');
  if (!isSteered) return texts.clickToControl;
  // Comes before the artwork, so an offline display never reads as playing. The general text steps
  // in when there is no last-seen text.
  if (!isOnline) return getLastSeenText(lastContact) ?? texts.offline;
  return artwork ? [artwork.artist, artwork.title].join(', ') : texts.queueEmpty;
}
