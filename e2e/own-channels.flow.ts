/*
 * Makes a playlist from three works, then edits it and checks the order that is saved. The form is
 * driven as a person would use it: selecting, going back, a refused save, dragging, deleting and
 * renaming. In between, a work is added to the same playlist from elsewhere, so the last save has
 * to bring both changes together. What the app sent is read from the service's record of requests,
 * where creating and editing end in the same call.
 */
import assert from 'node:assert/strict';

import { flow, type OpenedApp } from './support/app';
import { dragRow } from './support/drag';
import { callElsewhere } from './support/elsewhere';

/**
 * Screens below the current one can hold buttons of the same name, so only visible ones count, and
 * of these the last.
 */
const button = ({ page }: OpenedApp, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();

/** The rows of a form's content, in their order. */
const content = ({ page }: OpenedApp) =>
  page
    .getByRole('button', { name: /^Move: / })
    .evaluateAll((handles) => handles.map((handle) => handle.getAttribute('aria-label')?.slice(6)));

/**
 * Takes the newest request to the path and throws if there was none, so the app must have sent it
 * before this is called.
 */
async function lastSent<Request>({ service }: OpenedApp, path: string) {
  const { fields } = (await service.requests()).findLast((call) => call.path.endsWith(path))!;
  return JSON.parse(Object.fromEntries(fields).json) as Request;
}

/** The last saved channel. */
const lastSaved = (app: OpenedApp) =>
  lastSent<{ aws: { id: number; order: number }[] }>(app, '/createNewChannel');

async function dragDown({ page }: OpenedApp, name: string, rows: number) {
  const handle = page.getByRole('button', { name: `Move: ${name}` });
  const { height } = (await handle.boundingBox())!;
  // The handle's height serves as the measure of a row. The extra fifth carries the row past its
  // neighbour's place: a height of 50 and one row make 60.
  await dragRow(handle, height * (rows + 0.2));
}

flow('art of one’s own becomes a playlist, and is put in order', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await page.getByRole('tab', { name: 'My Area', exact: true }).click();
  await page.getByRole('heading', { name: 'My Portfolio' }).waitFor();
  await button(app, 'Sections').click();
  await button(app, 'Playlists').click();
  await page.getByRole('button', { name: /: My Playlists$/ }).click();
  const counter = page.getByText(/^Loaded 10 of \d+ Playlists$/).last();
  await counter.waitFor();
  // The fourth word is the total: “Loaded 10 of 12 Playlists” gives 12.
  const total = Number((await counter.innerText()).split(' ')[3]);
  await button(app, 'Create Channel').click();

  await page.getByLabel(/^Channel Name/).fill('Light for Later');
  await button(app, 'Add Content').click();
  // Leaves out the checkboxes whose names begin with Landscape or Portrait, which would otherwise
  // take up places in the count.
  const works = page.getByRole('checkbox', { name: /^(?!Landscape|Portrait)/ }).locator('visible=true');
  for (const index of [0, 1, 2]) await works.nth(index).click();
  // Going back keeps the selection, just as the button does.
  await button(app, 'Back').click();
  await page.getByRole('heading', { name: 'Selected Content' }).waitFor();
  const [first, second, third] = await content(app);

  await button(app, 'Close').click();
  await button(app, 'Stay on Page').click();
  // Only the first save is refused. The form has to keep its content, so that the same button
  // works a second time.
  await service.fault({ path: '/createNewChannel', kind: 'refuse', text: 'Not today', times: 1 });
  await button(app, 'Create Devozor').click();
  await page.getByText('Not today').waitFor();
  await button(app, 'Create Devozor').click();
  // Exactly one more than before: the refused save left no playlist behind.
  await page
    .getByText(`Loaded 10 of ${total + 1} Playlists`)
    .last()
    .waitFor();
  const made = await lastSaved(app);
  assert.deepEqual(
    made.aws.map(({ order }) => order),
    [1, 2, 3],
  );

  // The list's record is incomplete: the form must load the rest.
  await button(app, 'More: Light for Later').click();
  await button(app, 'Edit').click();
  // The third row appears only when the form has all of the content; dragging earlier would work
  // on a shorter list.
  await page.getByRole('button', { name: `Move: ${third}` }).waitFor();
  await dragDown(app, first!, 1);
  // The dropped row still slides to its place.
  await button(app, `Delete: ${third}`).click();
  // Waits until the second work leads the list, which means that the drop has taken effect.
  await page.waitForFunction(
    (name) =>
      document.querySelector('[aria-label^="Move: "]')?.getAttribute('aria-label') === `Move: ${name}`,
    second,
  );
  await page.getByLabel('Channel Name').fill('Light for Now');
  const { channelId } = await lastSent<{ channelId: string }>(app, '/getChannelData');
  // Changes the playlist on the service while the form is open and knows nothing of it.
  await callElsewhere(service, '/channels/addEntitiesToChannel', { channelId, awsToAdd: [1003] });
  await button(app, 'Save').click();
  await page.getByText('Playlist data was successfully changed').waitFor();
  await page.getByRole('heading', { name: 'Light for Now' }).waitFor();
  const [{ id: firstId }, { id: secondId }] = made.aws;
  // From first, second, third the drag makes second, first, third, and the deletion leaves second,
  // first. The work added elsewhere goes to the end, and the orders count from 1 again.
  assert.deepEqual((await lastSaved(app)).aws, [
    { id: secondId, order: 1 },
    { id: firstId, order: 2 },
    { id: 1003, order: 3 },
  ]);
  await button(app, 'Back').click();
  await button(app, 'More: Light for Now').waitFor();
});
