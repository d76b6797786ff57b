/*
 * Takes one artist through editing, saving and deleting works, with refused input and a failed
 * save on the way. Each step relies on the state that the one before it left: the renamed work is
 * opened again under its new title, and must still be listed at the end. Buttons and fields are
 * looked up anew at each use, as screens and questions open over one another and repeat the same
 * names.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { middleInReach } from './support/in-reach';

/**
 * Takes the last match in the document. So a second "Delete" presses the button of the question
 * and not the one in the editor that raised it.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).last();

const openWork = (page: Page, title: string) =>
  page
    .getByRole('button', { name: `${title}, Noa Lindqvist` })
    .first()
    .click();

async function openEditor(page: Page, title: string) {
  // While the page slides in, a click is retried after scrolling, which would move on to the next work.
  await middleInReach(page.getByRole('button', { name: 'Edit' }).last());
  await press(page, 'Edit');
  await page.getByRole('heading', { name: 'Edit Artwork' }).waitFor();
  await field(page, /^Artwork Title/).waitFor();
  assert.equal(await field(page, /^Artwork Title/).inputValue(), title);
}

flow('an artist edits a work, loses nothing on the way, and deletes it', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await page.getByRole('tab', { name: 'My Area' }).click();
  await page
    .getByRole('button', { name: /^Velvet Lantern, Noa/ })
    .first()
    .click();
  await openEditor(page, 'Velvet Lantern');

  const title = field(page, /^Artwork Title/);
  const save = page.getByRole('button', { name: 'Save', exact: true });
  // The "#" isn't allowed in a title, and with it the Save button disappears altogether.
  await title.fill('Lantern #1');
  await page.getByText('The field can not contain characters').waitFor();
  assert.equal(await save.count(), 0);
  // One above the limit, the smallest whole number that must be refused.
  await field(page, 'Price per edition*').fill('100001');
  await page.getByText('Maximum allowed is 100000.').waitFor();
  await field(page, 'Price per edition*').fill('1500');
  // The work has five editions: 5 × 1,500 = 7,500.
  await page.getByText('Total price per entire edition: $7,500').waitFor();
  await title.fill('Velvet Lantern II');
  await press(page, 'Enter Keywords');
  await field(page, 'Enter Keywords').fill('night_garden');
  await press(page, 'Add keyword');

  // The file can't be changed while the form holds unsaved edits.
  await press(page, 'Change file');
  await page.getByText('Please save form data first').waitFor();
  await press(page, 'Close');
  // Staying must keep all that was typed; the new title and the keyword are looked for after
  // saving.
  await press(page, 'Stay on Page');

  // The first save gets an unreadable reply. The form must survive it, so that the second one
  // sends the same edits.
  await service.fault({ path: '/artworks/createNewArtwork', kind: 'notJson', times: 1 });
  await save.click();
  await page.getByText('Some error happened').waitFor();
  await save.click();
  await press(page, 'OK');
  await page.getByRole('heading', { name: /^Velvet Lantern II/ }).waitFor();
  await page.getByText('#night_garden').waitFor();

  await openEditor(page, 'Velvet Lantern II');
  await press(page, 'Delete');
  await page.getByRole('alertdialog', { name: 'Delete Artwork Velvet Lantern II' }).waitFor();
  await press(page, 'Delete');
  // A work with a sold copy isn't deleted, even after the question was answered.
  await page.getByText(/at least 1 copy of it was sold/).waitFor();
  await press(page, 'OK');
  await press(page, 'Close');
  await press(page, 'Back');

  await openWork(page, 'Velvet Cathedral');
  await openEditor(page, 'Velvet Cathedral');
  // Nothing was changed, so closing asks no question and the editor can be opened again at once.
  await press(page, 'Close');
  await openEditor(page, 'Velvet Cathedral');
  await press(page, 'Delete');
  await press(page, 'Delete');
  await page.getByText('The artwork was deleted.').waitFor();
  await page.getByRole('button', { name: 'Show All: My Portfolio' }).waitFor();
  await page
    .getByRole('button', { name: /^Velvet Lantern II, Noa/ })
    .first()
    .waitFor();
  // A count doesn't wait. The renamed work is awaited first, so that an empty list can't pass for
  // a deletion.
  assert.equal(await page.getByRole('button', { name: /^Velvet Cathedral/ }).count(), 0);
});
