/*
 * Runs the picture upload and the e-mail confirmation against a replaced global `fetch`, which
 * looks up replies by path and records each request. The record shows what was sent and also what
 * wasn't, such as a notice to the service after a failed upload. The outcome of a confirmation is
 * read from the store, since `confirmEmail` returns nothing.
 */
import { store } from '@/store/store';

import { confirmEmail, updateImage } from './profile';
import { fieldsOf } from './testing/fake-service';

const ASSETS = { s3: { folder: 'users', profile: 'p7', bucket: 'pictures' } };
const TICKET = { key: 'k', policy: 'p', signature: 's' };

/** Answers by path; an address that is not listed fails. */
function answer(replies: Record<string, object>) {
  const asked: [path: string, body: BodyInit | null | undefined][] = [];
  globalThis.fetch = (async (address: string, init?: RequestInit) => {
    // Only the local host is cut off, so a foreign address stays recognisable in the record.
    const path = address.replace('http://localhost', '').replace(/\?s=m.*/, '');
    asked.push([path, init?.body]);
    if (!replies[path]) throw new TypeError('Network request failed');
    return {
      ok: true,
      status: 200,
      headers: new Headers(),
      // An entry serves as the JSON body and also overrides the response: `ok: false` makes a
      // refusal, `url` is the address after redirects.
      json: async () => replies[path],
      ...replies[path],
    };
  }) as unknown as typeof fetch;
  return asked;
}

/**
 * Replies for each step but the upload itself. Tests add '/storage/pictures' or leave it out,
 * which makes that request throw.
 */
const upload = {
  '/Server/users/getS3UsersAssets': ASSETS,
  '/Server/Users/getUserProfileS3AccessToken/profile/7': TICKET,
  'blob:picture': { blob: async () => new Blob(['picture']) },
  '/Server/users/uploadedProfilePic': { path: '//host/p7.jpg' },
};
const picture = { uri: 'blob:picture', fileName: 'me.png', mimeType: 'image/png' };

it('stores a new picture before it tells the service', async () => {
  const asked = answer({ ...upload, '/storage/pictures': {} });
  expect(await updateImage(picture, 7)).toBe('//host/p7.jpg');

  const [, form] = asked.find(([path]) => path === '/storage/pictures')!;
  const fields = fieldsOf(form);
  expect(fields.slice(0, -1)).toEqual([
    ['key', 'users/p7'],
    ['acl', 'public-read'],
    ['Content-Type', 'image/png'],
    ['AWSAccessKeyId', 'k'],
    ['policy', 'p'],
    ['signature', 's'],
  ]);
  expect(fields.at(-1)).toMatchObject(['file', { name: 'me.png' }]);
});

it.each([
  ['is refused', { ...upload, '/storage/pictures': { ok: false } }],
  ['fails', upload],
])('tells the service nothing when the upload %s', async (_, replies) => {
  const asked = answer(replies);
  expect(await updateImage(picture, 7)).toBe(false);
  expect(asked.map(([path]) => path)).not.toContain('/Server/users/uploadedProfilePic');
});

it('marks the person verified by their own link only', async () => {
  const foreign = 'https://evil.example/confirmEmail';
  const asked = answer({
    [foreign]: { url: `${foreign}?v=1` },
    '/confirmEmail/7': { url: 'http://localhost/?v=2' },
  });
  await confirmEmail(foreign);
  // A reply with v=1 is ready for the foreign link, so only the check before the request keeps
  // this list empty.
  expect(asked).toEqual([]);
  await confirmEmail('http://localhost/confirmEmail/7');
  expect(store.getState().userData.verified).toBeUndefined();

  answer({ '/confirmEmail/7': { url: 'http://localhost/?v=1' } });
  await confirmEmail('http://localhost/confirmEmail/7');
  expect(store.getState().userData.verified).toBe(true);
});
