import type { ConfigPlugin } from 'expo/config-plugins';
import { require as load } from 'tsx/cjs/api';

import type * as LinkedPages from '../../src/environment/linked-pages';
import type * as Settings from '../../src/environment/settings';

const { ATTRIBUTION_LINK_HOSTS, SITE_HOSTS, WEB_ORIGINS }: typeof Settings = load(
  '../../src/environment/settings.ts',
  __filename,
);
const { MAIL_PAGES, UNIVERSAL_LINKS_PATHES }: typeof LinkedPages = load(
  '../../src/environment/linked-pages.ts',
  __filename,
);

// Phones verify over https that a host's links belong to the app, so the local service can't be included.
const ownHosts = Object.values(WEB_ORIGINS)
  .filter((origin) => origin.startsWith('https:'))
  .map((origin) => new URL(origin).host);
const webHosts = [...new Set([...ownHosts, ...SITE_HOSTS])];

/** Matches "/member" and "/member/anna", but not "/membership". */
const pages = [...Object.values(UNIVERSAL_LINKS_PATHES), ...MAIL_PAGES].flatMap((page) => [
  { path: `/${page}` },
  { pathPrefix: `/${page}/` },
]);

/** One intent filter. Android combines all hosts of a filter with all its paths. */
const opens = (hosts: string[], paths: object[] = []) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https' }, { scheme: 'http' }, ...hosts.map((host) => ({ host })), ...paths],
});

/** Links to the service's pages open the app. On iOS, the hosts themselves list these pages. */
const withAppLinks: ConfigPlugin = (config) => ({
  ...config,
  ios: {
    ...config.ios,
    associatedDomains: [...webHosts, ...ATTRIBUTION_LINK_HOSTS].map((host) => `applinks:${host}`),
  },
  android: {
    ...config.android,
    intentFilters: [opens(webHosts, pages), opens(ATTRIBUTION_LINK_HOSTS)],
  },
});

export default withAppLinks;
