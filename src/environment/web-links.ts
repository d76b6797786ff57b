import { getDynamicEnvs } from './environment';
import { SITE_HOSTS, WEB_ORIGINS } from './settings';

const hostOf = (origin: string) => origin.replace(/^https?:\/\//, '');

const HOSTS = [hostOf(WEB_ORIGINS.prod), ...SITE_HOSTS, hostOf(WEB_ORIGINS.dev), hostOf(WEB_ORIGINS.pre)];

/** The possible starts of links to the service's web hosts. */
export const BASE_WEB_LINKS = HOSTS.flatMap((host) => [`http://${host}/`, `https://${host}/`]);

/** The page with all of our editors' articles. */
export const STORIES_PAGE = `${WEB_ORIGINS.prod}/blog`;

/** Whether a link leads to the service itself, in any of its environments. */
export const isOwnWebLink = (link: string) =>
  [...BASE_WEB_LINKS, ...getDynamicEnvs().map(({ url }) => url)].some((start) => link.startsWith(start));
