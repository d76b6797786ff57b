import { getDynamicEnvs } from './environment';
import { SITE_HOSTS, WEB_ORIGINS } from './settings';

const hostOf = (origin: string) => origin.replace(/^https?:\/\//, '');

const HOSTS = [hostOf(WEB_ORIGINS.prod), ...SITE_HOSTS, hostOf(WEB_ORIGINS.dev), hostOf(WEB_ORIGINS.pre)];

/** What a link to one of the service's web hosts can start with. */
export const BASE_WEB_LINKS = HOSTS.flatMap((host) => [`http://${host}/`, `https://${host}/`]);

/** Everything that our editors write. */
export const STORIES_PAGE = `${WEB_ORIGINS.prod}/blog`;

/** Whether a link leads to the service itself, in any of its environments. */
export const isOwnWebLink = (link: string) =>
  [...BASE_WEB_LINKS, ...getDynamicEnvs().map(({ url }) => url)].some((start) => link.startsWith(start));
