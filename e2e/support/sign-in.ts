/** Signing in by e-mail. */
import type { Page } from 'playwright-core';

export const DEMO_MEMBER = { email: 'demo@orvo.test', password: 'orvo1234' };

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export async function openLogin(page: Page) {
  await page.getByRole('button', { name: 'I already have an account' }).click();
  await page.getByRole('heading', { name: 'Login' }).waitFor();
}

export async function signIn(page: Page, { email, password }: typeof DEMO_MEMBER) {
  await field(page, 'Enter Your Email').fill(email);
  await field(page, 'Enter Your Password').fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

export const waitForHome = (page: Page) => page.getByRole('tab', { name: 'My Area' }).waitFor();
