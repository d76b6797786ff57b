import type { Page } from 'playwright-core';

/** Opens a provider's window as one of the people it knows, and presses one of its buttons. */
export async function answerProvider(page: Page, provider: string, person: string, answer: string) {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: `Continue with ${provider}` }).click();
  const popup = await opened;
  await popup.getByRole('radio', { name: person }).check();
  const closed = popup.waitForEvent('close');
  // The window closes under the press, so the press comes after this call has returned.
  await popup
    .getByRole('button', { name: answer })
    .evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
  await closed;
}
