/*
 * Drives login and signUp with the account requests and alerts mocked, and checks the navigation,
 * the stored token and the user data in the store. A sign-up first goes through the attempts that
 * createAccount remembers, and then through login, which begins the session. The attempts live in
 * the module and outlast a test, so the tests that sign up each use their own e-mail address.
 */
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { isEmailAvailable, requestSignIn, requestSignUp } from '@/api/account';
import type { User } from '@/models/member';
import { setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { setLandingLoader } from '@/store/landing-loader';
import { reset, store } from '@/store/store';

import { login } from './sign-in';
import { signUp } from './sign-up';

jest.mock('@/api/account');
jest.mock('@/alerts/alert-presets');
// Storage keeps working as usual; setItem is wrapped only so that a test can make a single write
// fail.
jest.mock('@/platform/storage', () => {
  const real = jest.requireActual('@/platform/storage');
  return { ...real, setItem: jest.fn(real.setItem) };
});

const user = { id: 7, token: 't', titles: ['1'], title: '1', email: 'a@b.example' } as unknown as User;
const credentials = { email: 'a@b.example', password: 'orvo1234' };

beforeEach(() => {
  // This forgets recorded calls but keeps implementations, so a mockResolvedValue or a spy set up
  // by one test still applies in the next.
  jest.clearAllMocks();
  localStorage.clear();
  store.dispatch(reset());
  // Starts as true, so that a false after a failed login proves that login itself has turned the
  // loader off.
  store.dispatch(setLandingLoader(true));
});

test('after a sign-up the questionnaire comes first', async () => {
  jest.mocked(requestSignUp).mockResolvedValue({ id: 7 });
  jest.mocked(requestSignIn).mockResolvedValue({ user });
  const open = jest.spyOn(NavigationService, 'navigateWithoutBackAction');
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const newUser = { ...credentials, titles: ['1'], first_name: 'Ann', country: 'Peru' };
  expect(await signUp(newUser)).toBe(true);
  expect(open).toHaveBeenCalledWith('Questionnaire', {
    provider: undefined,
    fromSignup: true,
    backButton: false,
  });
  expect(navigate).not.toHaveBeenCalled();
  expect(localStorage.getItem('token')).toBe('t');
});

test('a form that is sent again while it creates the account enters that one', async () => {
  const newUser = { ...credentials, email: 'b@b.example', titles: ['1'], first_name: 'Ann', country: 'Peru' };
  let answer: (created: { id: number }) => void = () => undefined;
  // The request stays open until answer is called, so the second signUp finds it in attempts and
  // waits for the same promise.
  jest.mocked(requestSignUp).mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  jest.mocked(requestSignIn).mockResolvedValue({ user });
  // Asked by the second signUp once the first request has resolved. An address that is taken then
  // means that the account exists, so no other request is sent.
  jest.mocked(isEmailAvailable).mockResolvedValueOnce(false);
  const both = [signUp(newUser), signUp(newUser)];
  answer({ id: 7 });
  // Both report an existing account, but the second call has made the first one's place invalid.
  // Only the second signs in, hence the single requestSignIn.
  expect(await Promise.all(both)).toEqual([true, true]);
  expect(requestSignUp).toHaveBeenCalledTimes(1);
  expect(requestSignIn).toHaveBeenCalledTimes(1);
  expect(localStorage.getItem('token')).toBe('t');
});

test('an account whose answer got lost is entered, not created again', async () => {
  const newUser = { ...credentials, email: 'c@b.example', titles: ['1'], first_name: 'Ann', country: 'Peru' };
  jest.mocked(requestSignIn).mockResolvedValue({ user });
  // Any string means that no account is confirmed, so signUp returns false. The attempt is still
  // remembered, and the next call asks for the address before it creates anything.
  jest.mocked(requestSignUp).mockResolvedValue('unanswered');
  expect(await signUp(newUser)).toBe(false);
  // Still offline: unknown whether the account exists.
  jest.mocked(isEmailAvailable).mockResolvedValueOnce(undefined);
  expect(await signUp(newUser)).toBe(false);
  jest.mocked(isEmailAvailable).mockResolvedValueOnce(false);
  expect(await signUp(newUser)).toBe(true);
  expect(requestSignUp).toHaveBeenCalledTimes(1);
  expect(localStorage.getItem('token')).toBe('t');

  // A free address shows that the lost request created nothing, so this time a second one is sent.
  jest.mocked(isEmailAvailable).mockResolvedValueOnce(true);
  jest.mocked(requestSignUp).mockResolvedValue({ id: 7 });
  expect(await signUp(newUser)).toBe(true);
  expect(requestSignUp).toHaveBeenCalledTimes(2);
});

test('Home opens once the device holds whose session it is', async () => {
  jest.mocked(requestSignIn).mockResolvedValue({ user });
  let stored: string | null = null;
  // Reads the storage at the moment of navigation. A look after login has returned couldn't tell
  // whether the flush came before Home opened.
  jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {
    stored = localStorage.getItem('persist:userDataReducer');
  });
  expect(await login(credentials)).toBe('success');
  // The persisted state holds each field as its own JSON string, so the id 7 is read back as '7'.
  expect(JSON.parse(stored ?? '{}')).toMatchObject({ id: '7' });
});

test('a session that cannot be stored is none', async () => {
  jest.mocked(requestSignIn).mockResolvedValue({ user });
  // Hits the write of the token, which comes after userData. storeSession then removes userData
  // again and rethrows, before the store has received the user.
  jest.mocked(setItem).mockRejectedValueOnce(new Error('No room'));
  expect(await login(credentials)).toBe(false);
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledWith('login - catch');
  expect(localStorage.getItem('userData')).toBeNull();
  expect(store.getState().userData.id).toBeUndefined();
  expect(store.getState().landingLoader.loading).toBe(false);
});

test('of two sign-ins only the newest counts, also for what is told', async () => {
  let answerFirst: (answer: { user: User }) => void = () => undefined;
  jest.mocked(requestSignIn).mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)));
  jest.mocked(requestSignIn).mockResolvedValueOnce({ user });
  const first = login({ email: 'other@b.example', password: 'x' });
  expect(await login(credentials)).toBe('success');
  // The check that the first login passed along with its request; it turns false as soon as the
  // second sign-in starts.
  const isAwaited = jest.mocked(requestSignIn).mock.calls[0][1];
  expect(isAwaited?.()).toBe(false);

  // The late answer for user 8 must not replace user 7: login returns 'left' before it begins a
  // session.
  answerFirst({ user: { ...user, id: 8, token: 'other' } });
  expect(await first).toBe('left');
  expect([store.getState().userData.id, localStorage.getItem('token')]).toEqual([7, 't']);
});
