/*
 * Pairs view keys with translated labels, which come from the artworks texts for whichever list
 * asks.
 */
import { translate } from '@/strings/translate';

export type ViewKey = 'all' | 'featured' | 'latest';

export interface View {
  key: ViewKey;
  label: string;
}

/** In display order. */
export const toViews = (...keys: ViewKey[]): View[] =>
  keys.map((key) => ({ key, label: translate('discoverArtworks').viewOptions[key] }));
