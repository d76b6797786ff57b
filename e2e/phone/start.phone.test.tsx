/*
 * Walks one rendered app from sign-in through a chain of its screens, then checks the tree that is
 * left. Each `see` polls until its text is shown, so it also holds the next step back until the
 * screen is there.
 */
import { openApp } from './open-app';

it('starts, signs in, and shows Home and other screens', async () => {
  const app = await openApp();
  await app.see('I already have an account');
  await app.press('I already have an account');
  await app.see('Enter Your Password');
  await app.type(0, 'demo@orvo.test');
  await app.type(1, 'orvo1234');
  await app.press('Login');
  await app.see('Today on Orvo');
  // Nobody signs in again after this, so the session has to outlive the UI tree.
  await app.remount();
  await app.see('Today on Orvo');

  await app.open('MyDisplays');
  await app.see('Recent Displays');
  await app.press('Living Room, #101, On - Line');
  await app.see('Now Playing');
  // Reads the tree as it is at this moment, before further pages open.
  expect(app.swallowedButtons()).toEqual([]);

  await app.follow('/artwork/1004');
  await app.see('It began with a lamp');
  await app.open('Search');
  await app.see('Start from a subject');
  await app.open('Settings');
  await app.see('Add New Display');
  await app.open('AddDisplay');
  await app.see('Pair Using QR Scan');
  await app.open('Credits');
  await app.see('Purchase History');

  expect(app.swallowedButtons()).toEqual([]);
  expect(app.listsThatTakeTaps()).toEqual([]);
  // Text outside a Text element crashes the app on phones.
  expect(app.texts().filter(({ parent }) => !parent.includes('Text'))).toEqual([]);
  expect(app.texts().filter(({ isUnlimited }) => isUnlimited)).toEqual([]);
  await app.close();
}, 240_000);
