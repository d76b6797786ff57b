/** The steps of the sign-up, and what each kind of member enters. */
import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';

import type { Page } from 'playwright-core';

import type { OpenedApp } from './app';
import type { ServiceControl } from './service-control';
import { answerProvider } from './social-account';

export const PASSWORD = 'orvo1234';

export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).last();
export const submit = (page: Page) => page.getByRole('button', { name: /^Create my account/ }).last();

export async function enterEmail(page: Page, email: string) {
  await press(page, 'Join for free');
  await press(page, 'Sign Up with Email');
  await field(page, 'Enter Your Email').fill(email);
  await press(page, 'Continue');
}

export async function enterPassword(page: Page) {
  await field(page, 'Choose a password').fill(PASSWORD);
  await field(page, 'Confirm password').fill(PASSWORD);
  await press(page, 'Continue');
}

async function pick(page: Page, name: RegExp, choice: string) {
  await press(page, name);
  await field(page, 'Search').fill(choice);
  await page.getByRole('radio', { name: choice, exact: true }).click();
  // The closing sheet returns the focus, which would interrupt the next input.
  await page.getByRole('button', { name }).and(page.locator(':focus')).waitFor();
}

/** Submits the sign-up, waits until the member is signed in, and returns the record that was sent. */
export async function newMember({ page, service }: OpenedApp) {
  await submit(page).click();
  await submit(page).waitFor({ state: 'detached' });
  assert.ok(await page.evaluate(() => localStorage.getItem('token')));
  return lastRecord(service);
}

async function lastRecord(service: ServiceControl): Promise<Record<string, unknown>> {
  const call = (await service.requests()).findLast(({ path }) => path.endsWith('/users/signUp'));
  return JSON.parse(call?.fields[0][1] ?? '{}').User;
}

/** The screens reported to analytics. Events arrive late, so this waits for `atLeast` steps. */
export async function steps(service: ServiceControl, atLeast = 0): Promise<string[]> {
  const deadline = Date.now() + 5000;
  for (;;) {
    const records = await service.records<{ event?: string; properties: Record<string, string> }>(
      'analytics',
    );
    const heard = records.filter(({ event }) => event === 'Act on Sign Up');
    if (heard.length >= atLeast || Date.now() > deadline) {
      return heard.map(({ properties }) => `${properties['Screen Name']}: ${properties.Action}`);
    }
    await setTimeout(50);
  }
}

export async function startAnew(page: Page) {
  // Clears and reloads in one call, as the app reloads itself when its session is gone.
  const restart = page.waitForEvent('load');
  await page.evaluate(() => {
    localStorage.clear();
    location.reload();
  });
  await restart;
}

export interface Role {
  use: RegExp;
  role: string;
  fill: (page: Page) => Promise<unknown>;
  sent: Record<string, unknown>;
}

export const fillNames = async (page: Page, first: string, last: string) => {
  await field(page, 'First Name').fill(first);
  await field(page, 'Last Name').fill(last);
};
export const chooseCountry = (page: Page, country: string) => pick(page, /^Country,/, country);
export const chooseState = (page: Page, state: string) => pick(page, /^State/, state);
export const fillCity = (page: Page, city: string) => field(page, 'City').fill(city);

export const ROLES: Role[] = [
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

/** From the sheet that opens by itself. While it closes, it still returns the focus. */
async function chooseType(page: Page, name: string) {
  const type = page.getByRole('radio', { name });
  await type.click();
  await type.waitFor({ state: 'detached' });
}

const fillOrganization = async (page: Page, name: string) => {
  await field(page, 'Organization Name').fill(name);
  await chooseCountry(page, 'Japan');
  await fillCity(page, 'Kyoto');
};

export const ORGANIZATIONS: Role[] = [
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
      await chooseType(page, 'Museum');
      await fillOrganization(page, 'Hall of Light');
    },
    sent: { organization_type: 'MU', first_name: 'Hall of Light', url: 'hall-of-light' },
  },
  {
    use: /^Business Use/,
    role: 'Art Organization',
    fill: async (page) => {
      await chooseType(page, 'Other');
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

export async function continueWithGoogle(page: Page) {
  await press(page, 'Join for free');
  await answerProvider(page, 'Google', 'Sky Rivers', 'Continue');
}

export async function signUpAs(app: OpenedApp, { use, role, fill }: Role, email: string) {
  const { page } = app;
  await enterEmail(page, email);
  await enterPassword(page);
  await press(page, use);
  await press(page, role);
  await fill(page);
  return newMember(app);
}
