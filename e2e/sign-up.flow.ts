import assert from 'node:assert/strict';

import { flow } from './support/app';
import {
  chooseCountry,
  chooseState,
  continueWithGoogle,
  enterEmail,
  enterPassword,
  field,
  fillCity,
  fillNames,
  newMember,
  ORGANIZATIONS,
  PASSWORD,
  press,
  ROLES,
  signUpAs,
  startAnew,
  steps,
  submit,
} from './support/sign-up';

const CONTACT = { contact_name: '', contact_title: '', contact_phone: '' };

flow('everyone but organisations signs up by e-mail', {}, async (app) => {
  for (const [index, role] of ROLES.entries()) {
    const email = `new-${index}@example.org`;
    const sent = await signUpAs(app, role, email);
    assert.deepEqual(sent, { ...role.sent, email, password: PASSWORD });
    await startAnew(app.page);
  }
  const screens = ['Enter Email', 'Create Password', 'Private or Business Use', 'Private Use Roles'];
  const oneWay = [...screens, 'Enter Details'].map((screen) => `${screen}: Next`);
  assert.deepEqual(await steps(app.service), Array(ROLES.length).fill(oneWay).flat());
});

flow('every kind of organisation signs up', { size: 'tablet', theme: 'light' }, async (app) => {
  for (const [index, role] of ORGANIZATIONS.entries()) {
    const email = `org-${index}@example.org`;
    const sent = await signUpAs(app, role, email);
    const place = { titles: ['5'], country: 'Japan', city: 'Kyoto' };
    const contact = { ...CONTACT, contact_email: email };
    assert.deepEqual(sent, { ...place, ...contact, ...role.sent, email, password: PASSWORD });
    await startAnew(app.page);
  }
});

flow('a social account brings its name and address along', {}, async (app) => {
  const { page, service } = app;
  await continueWithGoogle(page);
  await press(page, /^Private Use/);
  await press(page, 'Curator');
  assert.equal(await field(page, 'First Name').inputValue(), 'Sky');
  await chooseCountry(page, 'Italy');
  await fillCity(page, 'Turin');
  const sent = await newMember(app);
  assert.deepEqual(sent, {
    titles: ['3'],
    first_name: 'Sky',
    last_name: 'Rivers',
    url: 'sky-rivers',
    email: 'sky.rivers@social.example',
    password: null,
    country: 'Italy',
    city: 'Turin',
    provider: 'google',
    oid: 'google-new',
    accessToken: 'local-google-new',
  });
  const events = await service.records<{ event?: string; properties: Record<string, string> }>('analytics');
  const accounts = events.filter(({ event }) => event === 'Act on Sign Up');
  assert.ok(accounts.every(({ properties }) => properties.Account === 'Google'));
});

flow('a slow answer about an old address leads nowhere', {}, async ({ page, service }) => {
  await service.fault({ path: '/users/isEmailAvailable', kind: 'delay', ms: 1500, times: 1 });
  await enterEmail(page, 'wrong@example.org');
  await field(page, 'Enter Your Email').fill('right@example.org');
  await page.waitForTimeout(2000);
  assert.equal(await field(page, 'Enter Your Email').inputValue(), 'right@example.org');

  await service.fault({ path: '/users/isEmailAvailable', kind: 'delay', ms: 1000, times: 1 });
  await press(page, 'Continue');
  await press(page, 'Back');
  await page.waitForTimeout(1500);
  assert.ok(await page.getByRole('button', { name: 'Sign Up with Email' }).isVisible());
  assert.deepEqual(await steps(service, 1), ['Enter Email: Previous']);
});

flow('a refused sign-up keeps the form as it is', {}, async (app) => {
  const { page, service } = app;
  await enterEmail(page, 'demo@orvo.test');
  await page.getByText('This email is already in use').waitFor();
  await field(page, 'Enter Your Email').fill('late@example.org');
  await press(page, 'Continue');
  await enterPassword(page);
  await press(page, /^Private Use/);
  await press(page, 'Art Fan');
  await fillNames(page, 'Lou', 'Late');
  assert.ok(await submit(page).isDisabled());
  await chooseState(page, 'CA');

  await service.fault({ path: '/users/signUp', kind: 'status', text: 'No new members today', times: 1 });
  await submit(page).click();
  await page.getByText('No new members today').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  const { first_name: name } = await newMember(app);
  assert.equal(name, 'Lou');
});
