/*
 * Pins how links become addresses: http(s) schemes survive in either case, spaces and leading
 * slashes go, and everything else gets https.
 */
import { toWebAddress } from './web-address';

it.each([
  ['https://noa.example/art', 'https://noa.example/art'],
  ['HTTP://noa.example', 'HTTP://noa.example'],
  [' www.noa.example/a:b ', 'https://www.noa.example/a:b'],
  ['//noa.example', 'https://noa.example'],
  ['javascript:alert(1)', 'https://javascript:alert(1)'],
])('a browser can open %j', (link, address) => expect(toWebAddress(link)).toBe(address));
