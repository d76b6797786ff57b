import { BARE_WEB_DOMAIN } from '@/environment/settings';
import { BASE_WEB_LINKS } from '@/environment/web-links';

import { readScannedCode } from './scanned-code';

const [ownHost] = BASE_WEB_LINKS;

test.each([
  [`${ownHost}add-device?deviceId=5`, 'appLink'],
  ['orvoart://loginOnTV?host=10.0.0.2&port=80', 'appLink'],
  [`${ownHost}pricing`, 'ownPage'],
  ['https://museum.example/', 'otherPage'],
  [`${BARE_WEB_DOMAIN}/samsung-tv`, 'campaign'],
  [`${BARE_WEB_DOMAIN}/samsung-tv/more`, 'otherPage'],
  ['WIFI:S:home;P:secret;;', 'unknown'],
  ['12345', 'unknown'],
])('%s', (text, kind) => expect(readScannedCode(text).kind).toBe(kind));
