import { isOwnWebLink } from '@/environment/web-links';

export const APP_SCHEME = 'orvoart://';

/** What a link asks for: "artwork/12?share=abc" is the page "artwork", the target "12" and one query value. */
export interface AppLink {
  page: string;
  target: string;
  /** In the order of the link, not decoded. */
  query: [key: string, value: string][];
}

function pathOf(link: string): string | undefined {
  if (link.includes(APP_SCHEME)) return link.split(APP_SCHEME)[1];
  return isOwnWebLink(link) ? link.replace(/^https?:\/\/[^/]*\//, '') : undefined;
}

function readPair(pair: string): [string, string] {
  const equals = pair.indexOf('=');
  return equals < 0 ? [pair, ''] : [pair.slice(0, equals), pair.slice(equals + 1)];
}

/** Undefined for a link that isn't ours, or that names no page. */
export function readAppLink(link: string): AppLink | undefined {
  // "artwork?url=12" is another way to write "artwork/12".
  const path = pathOf(link)
    ?.split('#')[0]
    .replace(/^([^/?]*)\?url=/, '$1/');
  if (!path) return undefined;
  const [place, ...queries] = path.split(/[?&]/);
  const [page, target = ''] = place.split('/');
  return { page, target, query: queries.filter(Boolean).map(readPair) };
}

/** Returns the name as it is when it can't be decoded: a display may be called "50% off". */
export function decodeName(name: string, decode: typeof decodeURI) {
  try {
    return decode(name);
  } catch {
    return name;
  }
}

const SECRETS = new Set(['code', 'shortSecret', 'share', 'password', 'token']);

/** A value can itself be a link with secrets: its "=" is then encoded, once or more. */
const isLinkWithValues = (value: string) => /%(25)*3D/i.test(value);

/** The link with its secrets masked, to be stored and shown in the developer menu. */
export function maskSecrets(link: string): string {
  const isShare = link.includes('share=');
  return link.replace(/([?&]([^=&?#]+)=)([^&?#]*)/g, (pair, start: string, key: string, value: string) =>
    isShare || SECRETS.has(key) || isLinkWithValues(value) ? `${start}***` : pair,
  );
}

export const isSecret = (key: string) => SECRETS.has(key);
