/*
 * Tests My Area for an established member and for a new one. The first flow lets the layout fail,
 * then single sections, and repairs each by Try Again before it goes on to refreshing and
 * filtering. The second fails the confirmation mail once, sends it again, and follows the way to
 * the first upload. The helpers take the whole opened app, as the flows need both its page and the
 * control of its service.
 */
import assert from 'node:assert/strict';

import { flow, type OpenedApp } from './support/app';
import { pullDown } from './support/drag';
import type { ServiceControl } from './support/service-control';
import { until } from './support/until';

/**
 * There is no last() here, so a click fails if two buttons bear the name. The presses of Try Again
 * thus also show that there is only one.
 */
const button = ({ page }: OpenedApp, name: string) => page.getByRole('button', { name, exact: true });

async function openMyArea({ page }: OpenedApp) {
  await page.getByRole('tab', { name: 'My Area', exact: true }).click();
  await page.getByRole('heading', { name: 'My Area', exact: true }).waitFor();
}

async function scrollTo({ page }: OpenedApp, text: string) {
  await page.mouse.move(200, 500);
  // Checks before it scrolls, so a text already in view costs no step. The limit of 40 steps turns
  // an endless search into a failure.
  for (let step = 0; !(await page.getByText(text, { exact: true }).last().isVisible()); step++) {
    assert.ok(step < 40, `scrolled in vain for ${text}`);
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(200);
  }
  await page.getByText(text, { exact: true }).last().scrollIntoViewIfNeeded();
}

const failSections = async ({ fault }: ServiceControl) => {
  await fault({ path: '/Server/portfolioArtworks/getPortfolioByUser', kind: 'notJson' });
  await fault({ path: '/Server/artworks/getConsignedByUser', kind: 'notJson' });
  await fault({ path: '/Server/collections/getCollectionsByUser', kind: 'notJson' });
  await fault({ path: '/Server/channels/getCuratedChannelsCount', kind: 'notJson' });
};

flow(
  'a section that does not come says so, and the others stand',
  {
    signedIn: true,
    prepare: ({ fault }) => fault({ path: '/published/my-area-structure.json', kind: 'notJson' }),
  },
  async (app) => {
    const { page, service } = app;
    const playlists = page.getByText(/^\d+ Playlists$/);
    await openMyArea(app);
    await button(app, 'Try Again').waitFor();
    // The order matters: the layout is mended and the sections are broken before the press, so the
    // retry gets a layout whose sections then fail.
    await service.mendFaults();
    await failSections(service);
    await button(app, 'Try Again').click();
    await playlists.waitFor();
    await page.getByText('Oops! Something went wrong').waitFor();
    // A portfolio that failed to load must not invite an upload as an empty one would.
    assert.equal(await page.getByText('Upload & Import Art to Portfolio').count(), 0);
    await service.mendFaults();
    await button(app, 'Try Again').click();
    await page.getByText('Oops! Something went wrong').waitFor({ state: 'hidden' });
    // So does a count, when people return.
    assert.equal(await page.getByText('17 Playlists').count(), 0);
    // Try Again brought back the sections but not the count, which is asked for again on the
    // return to the tab.
    await page.getByRole('tab', { name: 'For You', exact: true }).click();
    await openMyArea(app);
    await page.getByText('17 Playlists').waitFor();

    // Clears the requests of the earlier loads, so that only the pull can satisfy the check.
    await service.forgetRequests();
    await pullDown(page, 250);
    const isAsked = async () =>
      (await service.requests()).some(({ path }) => path.includes('my-area-structure'));
    await until('a reloaded My Area', isAsked);

    await button(app, 'Sections').click();
    await button(app, 'My Art').click();
    await page
      .getByText(/^\d+ Members$/)
      .last()
      .waitFor();
    // The hidden tab keeps its own sections.
    assert.equal(await playlists.count(), 1);
    await button(app, 'Sections').click();
    await playlists.waitFor();
    assert.equal(await button(app, 'My Art').count(), 0);

    await scrollTo(app, 'Website');
    await page.getByRole('link', { name: 'Website' }).click();
    await page.locator('iframe[src="https://noa-lindqvist.example"]').waitFor();
  },
);

flow(
  'a new member confirms the address, and finds the way to the first art',
  {
    signedIn: { email: 'new@orvo.test', password: 'orvo1234' },
    // Without a count the fault would hit every further try, so it is mended before the second
    // press.
    prepare: ({ fault }) =>
      fault({ path: '/Server/users/reSendConfirmationMail', kind: 'status', status: 500 }),
  },
  async (app) => {
    const { page, service } = app;
    const strip = page.getByText('Verify your account.');
    await openMyArea(app);
    await button(app, 'Send Email').click();
    await page.getByText('Some error happened').waitFor();
    await strip.waitFor();
    await service.mendFaults();
    await service.forgetRequests();
    // The second click of the pair must not send another mail. The requests were cleared above
    // because the failed try would count as well.
    await button(app, 'Send Email').dblclick();
    await strip.waitFor({ state: 'hidden' });
    const mails = (await service.requests()).filter(({ path }) => path.endsWith('/reSendConfirmationMail'));
    assert.equal(mails.length, 1);

    await page.getByRole('main').getByRole('button', { name: 'Add Display' }).waitFor();
    await button(app, 'Upload & Import Art to Vault').click();
    await page.getByRole('heading', { name: 'Upload to Vault' }).waitFor();
    await page.reload();
    await openMyArea(app);
    await button(app, 'Upload & Import Art to Vault').waitFor();
    // Read only after the upload button is there, when My Area has been drawn again; the strip
    // must stay away after a reload.
    assert.equal(await strip.count(), 0);
  },
);
