import { getDynamicEnvs } from '@/environment/environment';
import { UNIVERSAL_LINKS_PATHES } from '@/environment/linked-pages';
import { ATTRIBUTION_LINK_HOSTS } from '@/environment/settings';
import { BASE_WEB_LINKS } from '@/environment/web-links';

import { APP_SCHEME } from './app-link';

/** Links that pair a display. */
export const PAIRING_PAGES: readonly string[] = [
  UNIVERSAL_LINKS_PATHES.PAIRING,
  UNIVERSAL_LINKS_PATHES.ART_GIFT,
  UNIVERSAL_LINKS_PATHES.SAMSUNG_TV,
];

/** A short link, which only the attribution service can read. */
export const isAttributionLink = (link: string) =>
  ATTRIBUTION_LINK_HOSTS.some((host: string) => link.includes(host));

let universalLinks: string[] | undefined;

/** The prefixes of links to these pages. Built once, with the deployments known by then. */
function generateUniversalLinks(): string[] {
  const bases = [...BASE_WEB_LINKS, ...getDynamicEnvs().map(({ url }) => url)];
  universalLinks = bases.flatMap((base) => Object.values(UNIVERSAL_LINKS_PATHES).map((page) => base + page));
  return universalLinks;
}

/** Whether a scanned text is a link that `deepLinkHandler` opens. */
export const canHandleLink = (text: string): boolean =>
  text.startsWith(APP_SCHEME) ||
  isAttributionLink(text) ||
  (universalLinks ?? generateUniversalLinks()).some((start) => text.startsWith(start));
