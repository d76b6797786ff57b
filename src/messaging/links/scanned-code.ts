import { BASE_WEB_LINKS } from '@/environment/web-links';
import { BARE_WEB_DOMAIN } from '@/environment/settings';

import { canHandleLink } from './universal-links';

export type ScannedCode =
  /** Shown in an advertisement on a TV, beside the code that pairs it. */
  | { kind: 'campaign' }
  /** The app's own links open its pages, a web page opens inside the app or outside. */
  | { kind: 'appLink' | 'ownPage' | 'otherPage'; link: string }
  | { kind: 'unknown' };

/** What the text of a code leads to. */
export function readScannedCode(text: string): ScannedCode {
  if (text === `${BARE_WEB_DOMAIN}/samsung-tv`) return { kind: 'campaign' };
  if (canHandleLink(text)) return { kind: 'appLink', link: text };
  if (BASE_WEB_LINKS.some((start) => text.startsWith(start))) return { kind: 'ownPage', link: text };
  if (/^https?:\/\//.test(text)) return { kind: 'otherPage', link: text };
  return text.startsWith(BARE_WEB_DOMAIN)
    ? { kind: 'otherPage', link: `https://${text}` }
    : { kind: 'unknown' };
}
