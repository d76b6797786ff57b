/*
 * Checks which typed texts become a deployment and which give undefined, and that production is
 * recognised by its normalised URL.
 */
import { PROD_API } from './environment';
import { isProduction, toTypedEnv } from './typed-env';

// A closing /Server is dropped as the API path, but Server-2 is another segment and stays in the
// URL; the branch is the host with its port.
test.each([
  ['https://new.example/', 'https://new.example/', 'new.example'],
  [' http://10.0.0.5:4000', 'http://10.0.0.5:4000/', '10.0.0.5:4000'],
  ['https://new.example/Server', 'https://new.example/', 'new.example'],
  ['https://new.example/branches/Server-2//', 'https://new.example/branches/Server-2/', 'new.example'],
])('"%s" is a deployment', (text, url, branch) => {
  expect(toTypedEnv(text)).toEqual({ url, env: 'dynamic', branch });
});

test.each(['', 'new.example', 'https://', 'https:///Server', 'ftp://new.example/', 'https://new example/'])(
  '"%s" is none',
  (text) => expect(toTypedEnv(text)).toBeUndefined(),
);

test('production is known by its address and by that of its API', () => {
  // With /2 behind it the API path is no longer at the end, so it stays in the URL and the
  // comparison fails.
  const typed = [PROD_API, PROD_API.replace('Server', ''), `${PROD_API}/2`].map((text) => toTypedEnv(text)!);
  expect(typed.map(isProduction)).toEqual([true, true, false]);
});
