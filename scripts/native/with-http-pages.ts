import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';
import { require as load } from 'tsx/cjs/api';

import type * as Settings from '../../src/environment/settings';

const { WEB_ORIGINS }: typeof Settings = load('../../src/environment/settings.ts', __filename);

const RULES = 'network_security_config';

// The local service has no https.
const serviceHosts = Object.values(WEB_ORIGINS)
  .filter((origin) => origin.startsWith('https:'))
  .map((origin) => `<domain includeSubdomains="true">${new URL(origin).hostname}</domain>`);

const XML = `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
  <domain-config cleartextTrafficPermitted="false">
    ${serviceHosts.join('\n    ')}
  </domain-config>
</network-security-config>
`;

/**
 * Members link to pages that have no https, which Android opens only with this permission. It can't be limited to web
 * views, as on iOS (`app.json`), so the service's own hosts are excluded from it.
 */
const withHttpPages: ConfigPlugin = (config) =>
  withAndroidManifest(
    withDangerousMod(config, [
      'android',
      (project) => {
        const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, `${RULES}.xml`), XML);
        return project;
      },
    ]),
    (manifest) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
      application.$['android:networkSecurityConfig'] = `@xml/${RULES}`;
      return manifest;
    },
  );

export default withHttpPages;
