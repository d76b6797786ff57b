import { waitFor } from '@testing-library/react';

import { generateTokenForTV } from '@/api/account';
import { setItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { exchangeOverTcp } from '@/platform/tcp';

import { tvDeeplinkHandler } from './tv-login';

jest.mock('@/api/account');
jest.mock('@/platform/system-alert');
jest.mock('@/platform/tcp');

beforeEach(async () => {
  jest.clearAllMocks();
  window.localStorage.clear();
  jest.mocked(generateTokenForTV).mockResolvedValue(undefined);
  await setItem('token', 'phone');
  await setItem('userData', JSON.stringify({ id: 5, token: 'phone', isFilterKnown: false }));
});

it.each([
  ['192.168.1.20', '5000', true],
  ['172.31.0.1', '65535', true],
  ['fe80::1', '5000', true],
  ['fe80%3A%3A1', '5000', true],
  ['172.32.0.1', '5000', false],
  ['8.8.8.8', '5000', false],
  ['192.168.1.20.evil.example', '5000', false],
  ['192.168.1.999', '5000', false],
  ['tv.local', '5000', false],
  ['192.168.1.20', '0', false],
  ['192.168.1.20', '65536', false],
  ['192.168.1.20', '5e3', false],
])('sends the session to %s:%s: %s', async (host, port, isSent) => {
  await tvDeeplinkHandler(`orvoart://loginOnTV?host=${host}&port=${port}`, true);
  expect(exchangeOverTcp).toHaveBeenCalledTimes(isSent ? 1 : 0);
});

it('gives the TV a token of its own, or else the phone’s', async () => {
  const link = 'orvoart://loginOnTV?host=10.0.0.2&port=5000';
  const sent = () => {
    const { text } = jest.mocked(exchangeOverTcp).mock.lastCall![0];
    expect(text.endsWith('}endoffileEOF""')).toBe(true);
    return JSON.parse(text.replace('endoffileEOF""', ''));
  };
  jest.mocked(generateTokenForTV).mockResolvedValue('tv');
  await tvDeeplinkHandler(link, true);
  expect(Object.keys(sent())).toEqual(['userData', 'API', 'publicToken', 'token']);
  expect(sent()).toMatchObject({ token: 'tv', API: null });
  expect(sent().userData).toEqual({ id: 5, token: 'tv' });

  jest.mocked(generateTokenForTV).mockResolvedValue(404);
  await tvDeeplinkHandler(link, true);
  expect(sent()).toMatchObject({ token: 'phone', userData: { token: 'phone' } });
  expect(systemAlert).not.toHaveBeenCalled();
});

it('asks before it follows a link that nobody scanned', async () => {
  const answer = async (text: string) => {
    const asked = tvDeeplinkHandler('orvoart://loginOnTV?host=192.168.1.66&port=5000', false);
    await waitFor(() => expect(systemAlert).toHaveBeenCalled());
    const [title, , buttons] = jest.mocked(systemAlert).mock.lastCall!;
    expect(title).toBe('Sign in on the TV at 192.168.1.66?');
    buttons?.find((button) => button.text === text)?.onPress?.();
    await asked;
  };
  await answer('Cancel');
  expect(generateTokenForTV).not.toHaveBeenCalled();
  expect(exchangeOverTcp).not.toHaveBeenCalled();
  await answer('Sign in');
  expect(exchangeOverTcp).toHaveBeenCalledTimes(1);
});
