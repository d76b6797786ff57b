import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import type { ServiceControl } from './support/service-control';

const PASSWORD = 'orvo1234';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).last();
const submit = (page: Page) => page.getByRole('button', { name: /^Create my account/ }).last();

async function enterEmail(page: Page, email: string) {
  await press(page, 'Join for free');
  await press(page, 'Sign Up with Email');
  await field(page, 'Enter Your Email').fill(email);
  await press(page, 'Continue');
}

async function enterPassword(page: Page) {
  await field(page, 'Choose a password').fill(PASSWORD);
  await field(page, 'Confirm password').fill(PASSWORD);
  await press(page, 'Continue');
}

async function pick(page: Page, name: RegExp, choice: string) {
  await press(page, name);
  await field(page, 'Search').fill(choice);
  await page.getByRole('radio', { name: choice, exact: true }).click();
}

/** Waits until the new member is signed in and the sign-up is left, and gives the record that was sent. */
async function newMember({ page, service }: OpenedApp) {
  await submit(page).click();
  await submit(page).waitFor({ state: 'detached' });
  assert.ok(await page.evaluate(() => localStorage.getItem('token')));
  return lastRecord(service);
}

async function lastRecord(service: ServiceControl): Promise<Record<string, unknown>> {
  const call = (await service.requests()).findLast(({ path }) => path.endsWith('/users/signUp'));
  return JSON.parse(call?.fields[0][1] ?? '{}').User;
}

async function steps(service: ServiceControl) {
  const records = await service.records<{ event?: string; properties: Record<string, string> }>('analytics');
  return records
    .filter(({ event }) => event === 'Act on Sign Up')
    .map(({ properties }) => `${properties['Screen Name']}: ${properties.Action}`);
}

async function startAnew(page: Page) {
  await page.evaluate(() => localStorage.clear());
  await page.reload();
}

interface Role {
  use: RegExp;
  role: string;
  fill: (page: Page) => Promise<unknown>;
  sent: Record<string, unknown>;
}

const fillNames = async (page: Page, first: string, last: string) => {
  await field(page, 'First Name').fill(first);
  await field(page, 'Last Name').fill(last);
};
const chooseCountry = (page: Page, country: string) => pick(page, /^Country,/, country);
const chooseState = (page: Page, state: string) => pick(page, /^State/, state);
const fillCity = (page: Page, city: string) => field(page, 'City').fill(city);

const ROLES: Role[] = [
  {
    use: /^Private Use/,
    role: 'Art Fan',
    fill: async (page) => {
      await fillNames(page, 'Ida', 'Fan');
      await chooseState(page, 'NY');
    },
    sent: { titles: ['4'], first_name: 'Ida', last_name: 'Fan', country: 'United States', state: 'NY' },
  },
  {
    use: /^Private Use/,
    role: 'Collector',
    fill: async (page) => {
      await fillNames(page, 'Cleo', 'Hunt');
      await chooseState(page, 'TX');
      await chooseCountry(page, 'France');
    },
    sent: { titles: ['2'], first_name: 'Cleo', last_name: 'Hunt', country: 'France' },
  },
  {
    use: /^Private Use/,
    role: 'Artist',
    fill: async (page) => {
      await fillNames(page, 'Ada', 'Brush');
      await chooseCountry(page, 'Italy');
      await fillCity(page, 'Rome');
      await field(page, 'Username').fill('login');
      await page.getByText('Username is not available').waitFor();
      await field(page, 'Username').fill('ada');
    },
    sent: {
      titles: ['1'],
      first_name: 'Ada',
      last_name: 'Brush',
      country: 'Italy',
      city: 'Rome',
      url: 'ada-brush',
      username: 'ada',
    },
  },
  {
    use: /^Private Use/,
    role: 'Curator',
    fill: async (page) => {
      await fillNames(page, 'Kit', 'Wall');
      await chooseCountry(page, 'Spain');
      await fillCity(page, 'Madrid');
    },
    sent: {
      titles: ['3'],
      first_name: 'Kit',
      last_name: 'Wall',
      country: 'Spain',
      city: 'Madrid',
      url: 'kit-wall',
    },
  },
];

const CONTACT = { contact_name: '', contact_title: '', contact_phone: '' };

const fillOrganization = async (page: Page, name: string) => {
  await field(page, 'Organization Name').fill(name);
  await chooseCountry(page, 'Japan');
  await fillCity(page, 'Kyoto');
};

const ORGANIZATIONS: Role[] = [
  {
    use: /^Business Use/,
    role: 'Business Venue',
    fill: async (page) => {
      await fillOrganization(page, 'Cafe Noon');
      await field(page, 'Contact Title').fill('Owner');
      await field(page, 'Phone Number').fill('(202) 555-0123');
    },
    sent: {
      organization_type: 'BS',
      first_name: 'Cafe Noon',
      url: 'cafe-noon',
      contact_title: 'Owner',
      contact_phone: '12025550123',
    },
  },
  {
    use: /^Business Use/,
    role: 'Art Gallery',
    fill: (page) => fillOrganization(page, 'White Cube Two'),
    sent: { organization_type: 'GA', first_name: 'White Cube Two', url: 'white-cube-two' },
  },
  {
    use: /^Business Use/,
    role: 'Art Organization',
    fill: async (page) => {
      await page.getByRole('radio', { name: 'Museum' }).click();
      await fillOrganization(page, 'Hall of Light');
    },
    sent: { organization_type: 'MU', first_name: 'Hall of Light', url: 'hall-of-light' },
  },
  {
    use: /^Business Use/,
    role: 'Art Organization',
    fill: async (page) => {
      await page.getByRole('radio', { name: 'Other' }).click();
      await fillOrganization(page, 'Night Train');
      assert.ok(await submit(page).isDisabled());
      await field(page, 'Organization Type').fill('Moving gallery');
    },
    sent: {
      organization_type: 'OT',
      organization_type_other: 'Moving gallery',
      first_name: 'Night Train',
      url: 'night-train',
    },
  },
];

async function signUpAs(app: OpenedApp, { use, role, fill }: Role, email: string) {
  const { page } = app;
  await enterEmail(page, email);
  await enterPassword(page);
  await press(page, use);
  await press(page, role);
  await fill(page);
  return newMember(app);
}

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
  await press(page, 'Join for free');
  const opening = page.waitForEvent('popup');
  await press(page, 'Continue with Google');
  await (await opening).getByRole('button', { name: 'Continue' }).click();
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
  assert.deepEqual(await steps(service), ['Enter Email: Previous']);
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
