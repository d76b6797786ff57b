/*
 * Follows loginWithApple from Apple's answer to its outcome: login for a member, the first sign-up
 * screen for a newcomer, or an alert. Apple, the service and login are mocked. Storage isn't,
 * because completeAppleAccount keeps there what Apple tells only once; it is cleared before each
 * test, which makes the device a new one.
 */
import { isEmailAvailable } from '@/api/account';
import { externalSignIn, getSocialProfile, isSocialUserExisting } from '@/api/social-accounts';
import { type AppleAccount, askApple } from '@/platform/social-sign-in';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';

import { login } from './sign-in';
import { loginWithApple } from './social-sign-in';

jest.mock('@/api/account');
jest.mock('@/api/social-accounts');
jest.mock('@/platform/social-sign-in');
jest.mock('@/platform/system-alert');
jest.mock('./sign-in');

const account: AppleAccount = { oid: 'a1', accessToken: 'code' };
/**
 * Has the three parts of a JSON Web Token; the address is read from the middle one.
 */
const tokenFor = (email: string) => `head.${btoa(JSON.stringify({ sub: 'a1', email }))}.signature`;
const navigate = jest.spyOn(NavigationService, 'navigate');

async function signInWithApple(answer: Partial<AppleAccount>, isKnown: boolean) {
  jest.mocked(askApple).mockResolvedValue({ ...account, ...answer });
  jest.mocked(isSocialUserExisting).mockResolvedValue(isKnown);
  await loginWithApple('Login Screen');
}

beforeEach(() => {
  jest.clearAllMocks();
  localStorage.clear();
  jest.mocked(isEmailAvailable).mockResolvedValue(true);
});

test('what Apple tells only once serves later sign-ins on this device', async () => {
  await signInWithApple({ email: 'a@b.example', firstName: 'Ann', lastName: 'Lee' }, false);
  navigate.mockClear();
  // The token names another address, and the stored one must win. The stored last name also spares
  // the request for a profile.
  await signInWithApple({ identityToken: tokenFor('other@b.example') }, false);
  expect(navigate).toHaveBeenCalledWith('SignUpSurveyRoleType', {
    email: 'a@b.example',
    password: null,
    provider: 'apple',
    oid: 'a1',
    fname: 'Ann',
    lname: 'Lee',
    accessToken: 'code',
  });
});

test('on another device the token tells the address, and the service the name', async () => {
  // Without a stored last name, askServiceForProfile trades the code for 'r' and loads the profile
  // with it. The token's address only gets the newcomer past the check for a missing one.
  jest.mocked(externalSignIn).mockResolvedValue({ refresh_token: 'r' });
  jest.mocked(getSocialProfile).mockResolvedValue({ email: 'a@b.example', given_name: 'Ann' });
  await signInWithApple({ identityToken: tokenFor('ann@b.example') }, false);
  expect(getSocialProfile).toHaveBeenCalledWith('apple', 'a1', 'r');
  expect(navigate).toHaveBeenCalledWith('SignUpSurveyRoleType', expect.objectContaining({ fname: 'Ann' }));
});

test('without any address a member signs in, and a newcomer is told what to do', async () => {
  // A member is known by the oid, so login is reached before the address is checked; only a
  // newcomer needs one.
  await signInWithApple({}, true);
  expect(login).toHaveBeenCalledWith(
    expect.objectContaining({ email: undefined, provider: 'apple' }),
    false,
    expect.any(Function),
  );
  await signInWithApple({}, false);
  expect(systemAlert).toHaveBeenCalledWith('Oops', expect.stringContaining('Apple ID'));
  expect(navigate).not.toHaveBeenCalled();
});
