import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { systemAlert } from '@/platform/system-alert';

import { getUserLocation, isEmailAvailable, isUrlAvailable, requestSignIn } from './account';

jest.mock('@/alerts/alert-presets', () => ({ showSomeErrorHappenedAlert: jest.fn() }));
jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));

const fetchMock = jest.fn();
const answerWith = (status: number, text: string) =>
  fetchMock.mockResolvedValue({ status, headers: new Headers(), json: async () => JSON.parse(text) });

beforeEach(() => {
  jest.clearAllMocks();
  global.fetch = fetchMock;
});

test('a sign-in sends its record, and gives the session with the title that counts', async () => {
  answerWith(200, '{"data":{"token":"t","titles":["3","1"]}}');
  const answer = await requestSignIn({ email: 'a@b.example', password: 'orvo1234', tfa_code: '123456' });
  expect(answer).toEqual({ user: { token: 't', titles: ['3', '1'], title: '3' } });
  const [address, { body, headers }] = fetchMock.mock.calls[0];
  expect(address).toMatch(/\/Server\/users\/signIn$/);
  expect(Object.keys(headers)).toEqual(['X-MyApiTokenHeaderPublic']);
  expect([...body]).toEqual([
    ['json', '{"User":{"email":"a@b.example","password":"orvo1234","accessToken":"","tfa_code":"123456"}}'],
  ]);
});

test.each([
  [412, '{}', '2FA', 0, 0],
  [500, '{"message":{"text":"Wrong password"}}', 'missmatch', 1, 0],
  [403, '{"message":{"text":"Account frozen"}}', 'Account frozen', 1, 0],
  [500, '{}', 'error', 0, 1],
  [200, '{"data":{"token":"t"}}', false, 0, 1],
  [200, '{"data":{"id":7,"titles":["3"]},"message":{"text":"Welcome"}}', false, 0, 1],
  [200, '<html>', false, 0, 1],
])('a sign-in answered with %i %s is refused as %s', async (status, text, refusal, texts, errors) => {
  answerWith(status, text);
  expect(await requestSignIn({ email: 'a@b.example', password: 'x' })).toEqual({ refusal });
  expect(systemAlert).toHaveBeenCalledTimes(texts);
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(errors);
});

test('an address is neither free nor taken, with an alert, when nobody answers', async () => {
  fetchMock.mockRejectedValue(new Error('offline'));
  expect(await isUrlAvailable('jane')).toBeUndefined();
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledWith('isUrlAvailable - catch');
  answerWith(503, '{"available":false}');
  expect(await isEmailAvailable('jane@b.example')).toBeUndefined();
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(2);
  // A refused one can't be used, and the field says so.
  answerWith(422, '{"message":{"text":"Too short"}}');
  expect(await isEmailAvailable('j@b.example')).toBe(false);
  expect(await isUrlAvailable('j')).toEqual({ available: false });
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(2);
});

test.each([
  ['{"data":{"location":{"country":"NL","city":"Delft"}}}', { country: 'Netherlands', city: 'Delft' }],
  ['{"data":{"location":{"country":"??"}}}', { country: undefined }],
  ['{}', {}],
])('the location in %s names the country as the sign-up does', async (text, location) => {
  answerWith(200, text);
  expect(await getUserLocation()).toEqual(location);
});
