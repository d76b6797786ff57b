/*
 * Checks that only links on the service's own host, with something after `artwork`, `channel` or
 * `member`, open in the app.
 */
import { getURL } from '@/environment/environment';

import { opensInApp } from './opens-in-app';

const OWN = getURL();

// Some rows hide the service's address in a query or a longer host name, where it mustn't count.
test.each([
  [`${OWN}/artwork/1008`, true],
  [`${OWN}/channel/2001-slow-mornings?artworkId=1001`, true],
  [`${OWN}/member/marek-quist`, true],
  [`${OWN}/blog/slow-pictures`, false],
  [`${OWN}/blog/artwork/1008`, false],
  [`${OWN}/artwork/`, false],
  [`${OWN}/away?to=${OWN}/artwork/1008`, false],
  [`https://notes.example/artwork/1008`, false],
  [`https://notes.example/?about=${OWN}/artwork/1008`, false],
  [`${OWN}.notes.example/artwork/1008`, false],
])('%s opens in the app: %s', (link, expected) => {
  expect(opensInApp(link)).toBe(expected);
});
