import type { Page } from 'playwright-core';

/** Opens a provider's sign-in window, chooses an account and presses a button. */
export async function answerProvider(page: Page, provider: string, person: string, answer: string) {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: `Continue with ${provider}` }).click();
  const popup = await opened;
  await popup.getByRole('radio', { name: person }).check();
  const closed = popup.waitForEvent('close');
  // Clicks after this call has returned, as the click closes the window.
  await popup
    .getByRole('button', { name: answer })
    .evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
  await closed;
}
