/*
 * Edits a member's profile, password and address, and compares what reached the service with what
 * was typed. The recorded requests hold form fields as pairs, which are turned into an object
 * before the JSON or the message in them is read. callElsewhere acts as a second device that
 * changes the same record while the form is open. Faults are set shortly before the tap that shall
 * meet them and apply once, so that repeating the tap shows whether the form kept its content.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { callElsewhere } from './support/elsewhere';
import { loseAnswer } from './support/lose-answer';
import { DEMO_MEMBER } from './support/sign-in';
import { tapTwice } from './support/tap-twice';

/**
 * A string here matches any part of a name and ignores case, so several buttons can fit; the last
 * one in the document is taken.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).last();

/** A drawing of one dot. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

flow(
  'people change their profile and lose nothing unasked',
  { signedIn: true },
  async ({ page, service }) => {
    await press(page, 'Settings');
    await page.getByRole('button', { name: 'Edit Profile' }).first().click();
    await heading(page, 'Edit Profile').waitFor();
    const save = page.getByRole('button', { name: 'Save', exact: true });
    // Before the form has loaded there is no Save button either, so the count below would prove
    // nothing without this wait.
    await field(page, 'Phone Number').waitFor();
    assert.equal(await save.count(), 0);

    // The wait has to begin before the tap, or the event could pass unnoticed. It isn't awaited
    // here, because it ends only after the tap.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Change Photo');
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
    await page.getByText('Profile Picture Uploaded Successfully').waitFor();
    // The photo is uploaded on its own, so it leaves no change to be saved.
    assert.equal(await save.count(), 0);

    await press(page, 'Change: Age Restriction Filter');
    await page.getByRole('radio', { name: 'Block "M" rated - age 17+ and above' }).click();
    await page.getByText('Block "M" rated').last().waitFor();
    // The closing dialog returns the focus, which would interrupt the typing below.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    assert.equal(await save.count(), 0);

    await field(page, 'City').fill('Kiruna');
    await field(page, 'First Name').fill('');
    await page.getByText(/The field must contain at least 1 characters|Required field/).waitFor();
    // City has changed by now, but an invalid first name is enough to keep Save away.
    assert.equal(await save.count(), 0);
    // Titles of works at Home, below, contain this word, too.
    await page.locator('main:not([inert])').getByRole('button', { name: 'Close', exact: true }).click();
    // Closing with unsaved changes asks first. Staying must keep the city, which is checked
    // further down.
    await press(page, 'Stay on Page');
    await field(page, 'First Name').fill('Noé');

    await service.fault({ path: '/users/updateDetails', kind: 'refuse', text: 'Not today', times: 1 });
    await save.click();
    await page.getByText('Not today').waitFor();
    // A refused save leaves the form open with what was typed, so the next tap can send it again.
    assert.equal(await field(page, 'City').inputValue(), 'Kiruna');
    // Saving first reloads the record, as another device may have changed it; if that fails, nothing is sent.
    await service.fault({ path: '/users/getUserDetailsByUrl', kind: 'notJson', times: 1 });
    await save.click();
    await page.getByText('Some error happened').waitFor();
    await callElsewhere(service, '/users/updateDetails', { User: { about: 'Rewritten', gender: null } });
    // The refused save went to the same path, and find returns the earliest match, so the record
    // is emptied first.
    await service.forgetRequests();
    await save.click();
    await page.getByText('Your request was sent successfully').waitFor();
    await heading(page, 'Edit Profile').waitFor({ state: 'detached' });

    const sent = (await service.requests()).find(({ path }) => path.endsWith('/users/updateDetails'));
    const { User: user } = JSON.parse(Object.fromEntries(sent?.fields ?? []).json);
    // First name and city come from the form. The text about the member was changed elsewhere
    // after the form had opened, so 'Rewritten' shows that the reloaded record was used and not
    // the older one. A gender of null is sent as an empty text.
    assert.deepEqual(
      [
        user.first_name,
        user.city,
        user.country,
        user.contact_phone,
        user.restricted,
        user.about,
        user.gender,
      ],
      ['Noé', 'Kiruna', 'Sweden', '46701740605', 'T', 'Rewritten', ''],
    );
    // The path is sent without a scheme, beginning with two slashes.
    assert.match(user.profile_path, /^\/\//);
    // The copy that the app keeps in the browser must follow the save, or old names would show up
    // from there.
    const stored = await page.evaluate(() => JSON.parse(localStorage.userData));
    assert.deepEqual([stored.first_name, stored.city], ['Noé', 'Kiruna']);
  },
);

flow(
  'a hidden member whose address was changed elsewhere saves only what they change',
  { signedIn: true },
  async ({ page, service }) => {
    await press(page, 'Settings');
    await page.getByRole('button', { name: 'Edit Profile' }).first().click();
    await field(page, 'City').fill('Kiruna');
    // Done while the form is open, so it still holds the former url and knows nothing of the
    // change.
    await callElsewhere(service, '/users/updateDetails', { User: { url: 'noa-moved', visible: false } });
    await press(page, 'Save');
    await page.getByText('Your request was sent successfully').waitFor();
    // The call from elsewhere used the same path; the save came after it, hence the last match.
    const sent = (await service.requests()).findLast(({ path }) => path.endsWith('/users/updateDetails'));
    // Unlike in the flow above, the rest of the record stays out, since sending it could overwrite
    // what was changed elsewhere.
    assert.deepEqual(JSON.parse(Object.fromEntries(sent?.fields ?? []).json), { User: { city: 'Kiruna' } });
  },
);

flow(
  'the staff hear of a new address, and of an account that shall go',
  { signedIn: true },
  async ({ page, service }) => {
    const lastMessage = async () => {
      // Messages are sent more than once in this flow, after a failure for example, so the latest
      // is read.
      const call = (await service.requests()).findLast(({ path }) => path.includes('/sendContactMessage'));
      // Browsers send line breaks as CRLF.
      return Object.fromEntries(call?.fields ?? []).message.replaceAll('\r', '');
    };
    const write = async (name: string | RegExp, text: string) => {
      await press(page, name);
      await page.getByRole('dialog').getByRole('textbox').fill(text);
      // The form's own button lies below this one, and must not take the second tap.
      await tapTwice(page.getByRole('button', { name: 'Done' }));
    };
    await press(page, 'Settings');
    await page.getByRole('button', { name: 'Edit Profile' }).first().click();
    await press(page, 'Change Password');
    await field(page, 'Current Password').fill('old');
    // Anchored at the start, because 'Confirm New Password' contains the same words.
    await field(page, /^New Password/).fill('summer1');
    await field(page, 'Confirm New Password').fill('summer1');
    await press(page, 'Change Password');
    await page.getByRole('alertdialog', { name: 'The current password is wrong.' }).waitFor();
    await press(page, 'OK');
    await field(page, 'Current Password').fill(DEMO_MEMBER.password);
    // The password is changed, but the answer gets lost.
    await loseAnswer(page, /changePassword/);
    await press(page, 'Change Password');
    await page.getByText('unexpected error').waitFor();
    await press(page, 'Close');
    // After the lost answer a wrong password must still be refused, and not be taken for a
    // repetition of the change.
    await field(page, 'Current Password').fill('wrong');
    await press(page, 'Change Password');
    await page.getByRole('alertdialog', { name: 'The current password is wrong.' }).waitFor();
    await press(page, 'OK');
    // The service already has the new password, so the former one typed here no longer fits there.
    // The form must report success all the same, as the wanted change is in place.
    await field(page, 'Current Password').fill(DEMO_MEMBER.password);
    await press(page, 'Change Password');
    await page.getByText('The password was changed!').waitFor();

    await press(page, 'Change: Email');
    await field(page, /new email address/).fill('noa@example.org');
    await write('Please enter message.', 'New studio');
    await service.fault({ path: '/system/sendContactMessage', kind: 'notJson', times: 1 });
    await press(page, 'send change request');
    await page.getByText('Some error happened').waitFor();
    // Neither address nor message is entered again, so both must have outlived the failed attempt.
    await press(page, 'send change request');
    await page.getByText('Your request was sent successfully').waitFor();
    // The message begins with a line break and 16 spaces. The s flag lets the dot run across lines
    // up to the desired address.
    assert.match(
      await lastMessage(),
      /^\n {16}request to change email\.\n.*desired email: noa@example\.org\./s,
    );
    await press(page, 'Close');

    await press(page, 'Account Settings');
    await press(page, 'Manage My Account');
    await press(page, 'Delete My Account');
    // The entry and the button on its page share this name; waiting for the heading keeps the
    // second press from meeting the entry again.
    await heading(page, 'Delete My Account').waitFor();
    await press(page, 'Delete My Account');
    await press(page, 'Yes');
    await page.getByRole('button', { name: 'I already have an account' }).waitFor();
    assert.match(await lastMessage(), /Request to delete account from Mobile\.\n.*id: 1\./s);
    // Polled, since the note may be stored a little after the screen has changed; the optional
    // call covers the time when the key doesn't exist.
    await page.waitForFunction(() => localStorage.deleteModalShow?.includes('"userID":1'));
  },
);
