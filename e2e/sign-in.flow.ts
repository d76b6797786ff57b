import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import { loseAnswer } from './support/lose-answer';
import { DEMO_MEMBER as MEMBER, openLogin, signIn, waitForHome } from './support/sign-in';
import { answerProvider } from './support/social-account';
import { until } from './support/until';

const SECURE_MEMBER = { email: 'secure@orvo.test', password: 'orvo1234' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

async function assertSignedOut({ page }: OpenedApp) {
  assert.equal(await stored(page, 'token'), null);
  assert.equal(await stored(page, 'userData'), null);
}

/** Waits up to ten seconds for a matching record. */
async function recorded<Entry>(
  { service, page }: OpenedApp,
  kind: string,
  isWanted: (entry: Entry) => boolean,
) {
  for (let tries = 0; tries < 100; tries++) {
    const found = (await service.records<Entry>(kind)).find(isWanted);
    if (found) return found;
    await page.waitForTimeout(100);
  }
  throw new Error(`No such record among ${kind}`);
}

interface AnalyticsEntry {
  event?: string;
  properties?: Record<string, unknown>;
  userId?: string | null;
}

flow('signing in by e-mail opens Home', {}, async (app) => {
  const { page, service } = app;
  await button(page, 'Next page').first().click();
  await openLogin(page);
  assert.ok(await button(page, 'Login').isDisabled());
  await signIn(page, MEMBER);
  await waitForHome(page);

  const token = await stored(page, 'token');
  assert.match(token ?? '', /^orvo-1-/);
  const [request] = (await service.requests()).filter(({ path }) => path.endsWith('/users/signIn'));
  assert.deepEqual(request.fields, [['json', JSON.stringify({ User: { ...MEMBER, accessToken: '' } })]]);
  const left = await recorded<AnalyticsEntry>(app, 'analytics', ({ event }) => event === 'Act on PVP Screen');
  assert.equal(left.properties?.Action, 'Login');
  // The pages also turn by themselves.
  assert.ok(Number(left.properties?.Progress) >= 2);
  await recorded<{ call: string }>(app, 'support-chat', ({ call }) => call === 'signIn');

  await page.reload();
  await waitForHome(page);
});

flow('a sign-in that was left takes over from nobody', {}, async (app) => {
  const { page, service } = app;
  await openLogin(page);
  await service.fault({ path: '/users/signIn', kind: 'late', ms: 3000, times: 1 });
  const lateAnswer = page.waitForResponse('**/users/signIn');
  await signIn(page, MEMBER);
  await page.goBack();
  await openLogin(page);
  await signIn(page, { email: 'admin@orvo.test', password: 'orvo1234' });
  await waitForHome(page);
  await page.getByRole('tab', { name: 'Search' }).click();

  await (await lateAnswer).finished();
  // Gives the late response time to open something.
  await page.waitForTimeout(500);
  await page.getByRole('tab', { name: 'Artcasts' }).click();
  assert.match((await stored(page, 'token')) ?? '', /^orvo-4-/);
});

flow('a member with a second factor is asked for the code', {}, async ({ page, service }) => {
  await openLogin(page);
  await signIn(page, SECURE_MEMBER);
  const code = field(page, 'Enter Your 2FA code');
  await code.waitFor();
  assert.equal(await stored(page, 'token'), null);
  await code.fill('۱۲۳ ۴۵۶ ');
  await code.press('Enter');
  await waitForHome(page);

  const records = (await service.requests())
    .filter(({ path }) => path.endsWith('/users/signIn'))
    .map(({ fields }) => JSON.parse(fields[0][1]) as { User: { tfa_code?: string } });
  assert.deepEqual(
    records.map(({ User }) => User.tfa_code),
    [undefined, '123456'],
  );
});

flow('what goes wrong at the login is told, and the form stays', {}, async (app) => {
  const { page, service } = app;
  await openLogin(page);
  await field(page, 'Enter Your Email').fill('demo@');
  await field(page, 'Enter Your Password').focus();
  await page.getByText("That format doesn't look right.").waitFor();

  await signIn(page, { ...MEMBER, password: 'wrong123' });
  await page.getByText('The e-mail address or the password is wrong.').waitFor();
  await button(page, 'OK').click();
  const banner = page.getByRole('alert').filter({ hasText: 'You entered an incorrect email' });
  await banner.waitFor();
  await field(page, 'Enter Your Password').fill(MEMBER.password);
  await banner.waitFor({ state: 'detached' });

  await service.fault({ path: '/users/signIn', kind: 'status', status: 403, text: 'Blocked.', times: 1 });
  await button(page, 'Login').click();
  await page.getByText('Blocked.').waitFor();
  await button(page, 'OK').click();
  assert.ok(await banner.isHidden());

  await service.fault({ path: '/users/signIn', kind: 'drop' });
  await button(page, 'Login').click();
  await page.getByText('An unexpected error occurred').waitFor();
  await button(page, 'OK').click();
  await assertSignedOut(app);

  await service.mendFaults();
  await button(page, 'Login').click();
  await waitForHome(page);
});

const KNOWN = 'Noa Lindqvist';
const NEW = 'Sky Rivers';
const TAKEN = 'Theo Vidal';

for (const provider of ['Google', 'Apple', 'Facebook']) {
  flow(`a member signs in with ${provider}, after a refusal and a failure`, {}, async (app) => {
    const { page } = app;
    await openLogin(page);
    for (const answer of ['Cancel', 'Let it fail']) {
      await answerProvider(page, provider, KNOWN, answer);
      await page.getByRole('progressbar').waitFor({ state: 'detached' });
      await assertSignedOut(app);
    }
    await answerProvider(page, provider, KNOWN, 'Continue');
    await waitForHome(page);
    const attempt = await recorded<AnalyticsEntry>(
      app,
      'analytics',
      ({ event }) => event === 'Attempt Social Connect',
    );
    assert.equal(attempt.properties?.Origin, 'Login Screen');
  });
}

flow('a newcomer with a social account goes on to the sign-up', {}, async ({ page }) => {
  await button(page, 'Join for free').click();
  await answerProvider(page, 'Google', TAKEN, 'Continue');
  await page.getByText('A user with the same email address already exists').waitFor();
  await button(page, 'Close').click();
  await answerProvider(page, 'Google', NEW, 'Continue');
  await page.getByText("What's your intended use for Orvo?").waitFor();
});

flow('a forgotten password is replaced through the mailed link', {}, async (app) => {
  const { page, service } = app;
  await openLogin(page);
  await page.getByRole('link', { name: 'Forgot your password?' }).click();
  const email = field(page, 'Enter Your Email').filter({ visible: true });
  const waitForAnswer = () => page.getByRole('button', { name: 'Reset Password', disabled: false }).waitFor();
  await email.fill('nobody@orvo.test');
  await button(page, 'Reset Password').click();
  const failure = page.getByText('No Account found for this email address');
  await failure.waitFor();

  await service.fault({ path: '/users/resetPassword', kind: 'delay', ms: 500, times: 1 });
  await button(page, 'Reset Password').click();
  await email.fill(MEMBER.email);
  await waitForAnswer();
  assert.ok(await failure.isHidden(), 'The answer was about the address before.');

  await button(page, 'Reset Password').click();
  await page.getByText('A reset link was sent to your email.').waitFor();
  await page.getByRole('link', { name: 'Send again.' }).click();
  await waitForAnswer();
  await page.goto(`${service.url}/mail`);
  await page.getByRole('link', { name: 'Set a new password' }).first().click();
  await button(page, 'Back').click();
  // A reload must not open the link again.
  await page.waitForURL(`${service.url}/`);
  await page.goto(`${service.url}/mail`);
  await page.getByRole('link', { name: 'Set a new password' }).first().click();
  await field(page, 'New Password').fill('sunrise7');
  await field(page, 'Confirm New Password').fill('sunrise8');
  await field(page, 'New Password').focus();
  assert.ok(await button(page, 'Change Password').isDisabled());
  await field(page, 'Confirm New Password').fill('sunrise7');
  await button(page, 'Change Password').click();

  await page.getByRole('heading', { name: 'Login' }).waitFor();
  assert.equal(await field(page, 'Enter Your Email').inputValue(), MEMBER.email);
  await field(page, 'Enter Your Password').fill('sunrise7');
  await button(page, 'Login').click();
  await waitForHome(page);

  // Another member's link on the same device: no data of this session may get into theirs.
  const request = new FormData();
  request.set('email', SECURE_MEMBER.email);
  await fetch(`${service.url}/Server/users/resetPassword`, { method: 'POST', body: request });
  await page.goto(`${service.url}/mail`);
  await page.getByRole('link', { name: 'Set a new password' }).first().click();
  await field(page, 'New Password').fill('sunset77');
  await field(page, 'Confirm New Password').fill('sunset77');
  // The password is set, but the answer gets lost.
  await loseAnswer(page, /updateNewPassword/);
  await button(page, 'Change Password').click();
  await page.getByText('unexpected error').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Change Password').click();
  await page.getByText('The password was changed!').waitFor();
  await page.getByRole('heading', { name: 'Login' }).waitFor();
  assert.equal(await field(page, 'Enter Your Email').inputValue(), SECURE_MEMBER.email);
  await assertSignedOut(app);
});

flow('signing out leaves nothing of the session', { signedIn: true }, async (app) => {
  const { page, service } = app;
  // The push token is registered after the start.
  await until('a token for push messages', async () => Boolean(await stored(page, 'pushyToken')));
  const token = await stored(page, 'token');
  await button(page, 'Settings').click();
  await service.forgetRequests();
  await service.fault({ path: '/users/signOut', kind: 'delay', ms: 10_000 });
  await button(page, 'Log Out').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log Out' }).click();
  await button(page, 'I already have an account').waitFor();
  // The data must be cleared before the service responds, as somebody else may sign in by then.
  await page.waitForFunction(() => !JSON.parse(localStorage['persist:userDataReducer']).id, null, {
    timeout: 2000,
  });
  await recorded<{ call: string }>(app, 'support-chat', ({ call }) => call === 'signOut');
  await recorded<AnalyticsEntry>(app, 'analytics', ({ userId }) => userId === null);
  await assertSignedOut(app);

  const leaving = (await service.requests()).find(({ path }) => path.includes('/unregisterRemoteForUser'));
  assert.equal(leaving?.headers['x-myapitokenheader'], token);
  await page.reload();
  await button(page, 'I already have an account').waitFor();
});
