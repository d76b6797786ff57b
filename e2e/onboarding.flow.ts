/*
 * Takes new members of several kinds from sign-up through the questions and themes to Home, and
 * checks what the service was sent on the way. Each road is a record of what differs between
 * members: how they join, which steps follow the themes and what greets them at Home. One function
 * turns such a record into a flow, and the steps they share are small helpers that wait for a
 * screen's heading before they press its button. Three further flows cover double presses and
 * changed answers, a slow line, and files and questions that fail to load.
 */
import assert from 'node:assert/strict';
import { describe } from 'node:test';

import type { Page } from 'playwright-core';

import { type AppOptions, flow, type OpenedApp } from './support/app';
import type { ServiceControl } from './support/service-control';
import {
  chooseCountry,
  continueWithGoogle,
  fillCity,
  newMember,
  ORGANIZATIONS,
  press,
  ROLES,
  signUpAs,
  steps,
} from './support/sign-up';
import { tapTwice } from './support/tap-twice';

/**
 * Taken by position, so these names depend on the order of the lists in the sign-up helpers.
 */
const [ART_FAN, COLLECTOR, ARTIST, CURATOR] = ROLES;
const [BUSINESS_VENUE] = ORGANIZATIONS;

/** Notifications aren't allowed yet. */
const NOTICES_OFF = { pushPermission: 'denied' };

/**
 * Takes the last match, because a screen that was left can stay in the document before the one
 * that is shown.
 */
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();
const waitForHome = (page: Page) => page.getByRole('tab', { name: 'My Area' }).waitFor();

/** The JSON of all requests to an endpoint. */
async function sent(service: ServiceControl, endpoint: string) {
  // Matching the end of the path lets callers leave out what comes before it.
  const calls = (await service.requests()).filter(({ path }) => path.endsWith(endpoint));
  // The payload is a JSON text in the field named json; a matching request without that field
  // makes the parse throw.
  return calls.map(({ fields }) => JSON.parse(Object.fromEntries(fields).json));
}

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

async function answerQuestions(page: Page) {
  // The first question takes several answers and needs Continue; the other two go on with the
  // press of an answer.
  await tick(page, 'At home');
  await press(page, 'Continue');
  await press(page, 'A TV on the wall');
  await press(page, 'A friend');
}

async function chooseThemes(page: Page) {
  // Other screens have a Continue as well. Without this wait the press could hit the one before.
  await heading(page, 'Select genres').waitFor();
  await press(page, 'Continue');
}

async function leaveWelcome(page: Page) {
  await heading(page, 'Your walls, awake').waitFor();
  await press(page, 'Continue');
}

/** The greeting at Home, followed by the guides. */
async function readGreeting(page: Page) {
  // Entries come in the order they are written in, which is the order of the guides.
  for (const [title, button] of Object.entries({
    Discover: 'Next',
    'Play on any screen': 'Next',
    'Make it yours': 'Next',
  })) {
    await heading(page, title).waitFor();
    await press(page, button);
  }
  await page.getByRole('dialog', { name: 'Get started' }).waitFor();
}

/** Shown to members whose Home is "For You". */
async function browseOn(page: Page) {
  await heading(page, 'Your Art is Live in 4K').waitFor();
  await press(page, 'Browse More Art');
}

/** Shown to all others: recommended artcasts, and one for each chosen theme. */
async function skipRecommendations(page: Page) {
  await heading(page, 'Picked for you').waitFor();
  await page.getByText('Because you liked:').waitFor();
  // Going back from a tag's works returns to the recommendations.
  await page.getByRole('button', { name: /^#/ }).first().click();
  // Going back too early, before the tag's works have opened, could leave the recommendations
  // themselves.
  await heading(page, 'Picked for you').waitFor({ state: 'hidden' });
  await page.goBack();
  await heading(page, 'Picked for you').waitFor();
  await press(page, 'Skip for Now');
  await waitForHome(page);
}

/** After the scan of a display's code, one press pairs it. */
async function playOnScannedDisplay(page: Page) {
  await press(page, 'Play in 4K on Your Screen');
  await heading(page, 'Your Screen Is Now Connected').waitFor();
  await press(page, 'Go to Remote');
  await page.getByText('In the Hall').last().waitFor();
}

async function allowInSettings(page: Page) {
  // Stands in for a trip to the system's settings. The value is stored first, since a listener to
  // the event would otherwise still read the old one.
  await page.evaluate(() => {
    localStorage.setItem('pushPermission', 'granted');
    document.dispatchEvent(new Event('visibilitychange'));
  });
}

/**
 * Breaks the questions, the welcome's carousel and the atmospheres in two ways: requests that get
 * no answer, and an answer that can't be parsed.
 */
async function breakFiles({ fault }: ServiceControl) {
  await fault({ path: '/onboardingQuestions/getNextQuestion', kind: 'drop' });
  await fault({ path: '/published/business-onboarding-carousel.json', kind: 'notJson' });
  await fault({ path: '/published/atmospheres-by-param.json', kind: 'drop' });
}

/**
 * What is left out has a meaning too: without goOn, Home follows the themes at once; without
 * artcasts, the flow demands that no subscription was sent.
 */
interface Road {
  who: string;
  options?: AppOptions;
  join: (app: OpenedApp) => Promise<unknown>;
  /** The steps between the choice of themes and Home. */
  goOn?: (page: Page) => Promise<unknown>;
  /** The artcasts that the member is subscribed to at the start, if any. */
  artcasts?: number[];
  /** The first steps at Home; the greeting by default. */
  arrive?: (page: Page) => Promise<unknown>;
}

/**
 * Leaves the app at the first question, so that answerQuestions or a flow's own answers can
 * follow.
 */
async function joinWithGoogle(app: OpenedApp) {
  const { page } = app;
  await continueWithGoogle(page);
  await press(page, CURATOR.use);
  await press(page, CURATOR.role);
  await chooseCountry(page, 'Italy');
  await fillCity(page, 'Turin');
  await newMember(app);
}

/**
 * Takes the role now and the app later, which gives the shape that a road's join needs.
 */
const byEmail = (role: typeof ART_FAN) => (app: OpenedApp) => signUpAs(app, role, 'new@example.org');

const ROADS: Road[] = [
  {
    who: 'an art fan',
    options: { storage: NOTICES_OFF },
    join: byEmail(ART_FAN),
    goOn: async (page) => {
      await press(page, 'Skip');
      await leaveWelcome(page);
    },
    artcasts: [2001, 2002, 2022],
    arrive: browseOn,
  },
  {
    who: 'a collector',
    options: { storage: NOTICES_OFF, theme: 'light' },
    join: byEmail(COLLECTOR),
    goOn: async (page) => {
      await press(page, 'Enable notifications');
      // The trial waits until the button can be pressed again, but doesn't press it. Once the
      // permission is granted, the app has to go on by itself.
      await page.getByRole('button', { name: 'Enable notifications' }).click({ trial: true });
      await allowInSettings(page);
    },
    arrive: skipRecommendations,
  },
  {
    who: 'an artist with a display to pair',
    options: {
      storage: { url: 'orvoart://add-device?deviceId=903&shortSecret=1234&deviceName=In%20the%20Hall' },
    },
    join: byEmail(ARTIST),
    goOn: leaveWelcome,
    artcasts: [2006, 2011, 2002],
    arrive: playOnScannedDisplay,
  },
  {
    who: 'a curator with a Google account',
    options: { size: 'desktop' },
    join: joinWithGoogle,
    goOn: leaveWelcome,
    artcasts: [2034, 2035, 2023],
    arrive: browseOn,
  },
  {
    who: 'a business venue without recommendations',
    options: {
      size: 'tablet',
      theme: 'light',
      // With this file unreadable there is nothing to recommend, and the member gets the default
      // greeting.
      prepare: ({ fault }) => fault({ path: '/published/artcasts-recommendation.json', kind: 'notJson' }),
    },
    join: byEmail(BUSINESS_VENUE),
  },
];

/**
 * Each road ends in the same checks, whatever its steps were, so a new road needs only a record in
 * the list.
 */
const toHome = ({ who, options = {}, join, goOn, artcasts, arrive = readGreeting }: Road) =>
  flow(`${who} gets from sign-up to Home`, options, async (app) => {
    const { page, service } = app;
    await join(app);
    await answerQuestions(page);
    await chooseThemes(page);
    await goOn?.(page);
    await arrive(page);

    // The whole list is compared, so an answer sent twice or in another order fails as well.
    assert.deepEqual(await sent(service, '/saveUserResponse'), [
      { questionKey: 'where', answers: [{ answerKey: 'home' }] },
      { questionKey: 'screen', answers: [{ answerKey: 'tv' }] },
      { questionKey: 'found', answers: [{ answerKey: 'friend' }] },
    ]);
    // No step ticks a theme: chooseThemes only presses Continue, so the three come from what the
    // app has selected beforehand.
    assert.equal((await sent(service, '/themes/addToUser'))[0].themes.length, 3);
    const subscriptions = await sent(service, '/subscribeToChannel');
    // Expects one request with exactly these ids in this order, or none at all for a road without
    // artcasts.
    assert.deepEqual(subscriptions, artcasts ? [{ onBoardingChannelsIds: artcasts }] : []);
    // A logged step back would mean that a member was returned to an earlier screen, which none of
    // the roads asks for.
    assert.ok(!(await steps(service)).some((step) => step.endsWith('Previous')));
  });

// Up to three of these flows run at the same time, so they mustn't share anything that one of them
// changes.
describe('onboarding', { concurrency: 3 }, () => {
  ROADS.forEach(toHome);

  flow('one press sends one answer, and people can change it', {}, async (app) => {
    const { page, service } = app;
    await joinWithGoogle(app);
    // Saving takes 400 ms longer, so the second press of a double click falls into the time when
    // the first answer is still on its way.
    await service.fault({ path: '/onboardingQuestions/saveUserResponse', kind: 'delay', ms: 400 });
    const pressTwice = (name: string) => page.getByRole('button', { name }).last().dblclick();
    const proceed = page.getByRole('button', { name: 'Continue' }).last();
    const ownAnswer = page.getByRole('textbox', { name: 'Enter a different value' });

    await tick(page, 'In my office');
    await tick(page, 'Somewhere else');
    // Done with nothing typed takes the field away again, and the answer no longer counts as
    // chosen.
    await press(page, 'Done');
    await ownAnswer.waitFor({ state: 'detached' });
    await tick(page, 'At home');
    // A row ignores a second press within a second.
    await page.waitForTimeout(1000);
    await tick(page, 'Somewhere else');
    await ownAnswer.fill('  ');
    await press(page, 'Done');
    // Two proper answers are ticked by now, yet an own answer of mere spaces still blocks
    // Continue.
    assert.ok(await proceed.isDisabled());
    await press(page, 'Enter a different value');
    await ownAnswer.fill('On my boat');
    await press(page, 'Done');
    await pressTwice('Continue');

    await heading(page, 'Which screen').waitFor();
    // The second click may land when the next question is already there; waiting for its heading
    // shows that it wasn't answered by accident.
    await pressTwice('A projector');
    await heading(page, 'How did you find us?').waitFor();
    // Changing an answer sends a second record for the same question. The list below therefore
    // holds projector and then frame, while the double presses add nothing.
    await press(page, 'Back');
    await press(page, 'A digital frame');
    await heading(page, 'How did you find us?').waitFor();

    assert.deepEqual(await sent(service, '/saveUserResponse'), [
      {
        questionKey: 'where',
        answers: [
          { answerKey: 'office' },
          { answerKey: 'home' },
          { answerKey: 'other', customAnswer: 'On my boat' },
        ],
      },
      { questionKey: 'screen', answers: [{ answerKey: 'projector' }] },
      { questionKey: 'screen', answers: [{ answerKey: 'frame' }] },
    ]);
    // Of the seven steps the first three belong to what came before the questions. The other four
    // are the first question, the projector, the way back and the frame.
    const told = await steps(service, 7);
    assert.deepEqual(
      told.slice(3).map((step) => step.replace('Questionnaire: ', '')),
      ['Next', 'Next', 'Previous', 'Next'],
    );
  });

  flow('a double tap presses one screen, and a slow line keeps nobody from the welcome', {}, async (app) => {
    const { page, service } = app;
    await continueWithGoogle(page);
    // If the second click reached the next screen, a role would be chosen there and the press
    // below would fail or miss its screen.
    await page.getByRole('button', { name: CURATOR.use }).dblclick();
    await press(page, CURATOR.role);
    await chooseCountry(page, 'Italy');
    await fillCity(page, 'Turin');
    await newMember(app);
    await answerQuestions(page);
    // Set just before the themes are confirmed, and for one request only: the welcome has to come
    // although this file is 5000 ms late.
    await service.fault({ path: '/published/discover-structure.json', kind: 'delay', ms: 5000, times: 1 });
    await chooseThemes(page);
    await leaveWelcome(page);
    await heading(page, 'Your Art is Live in 4K').waitFor();
    // The tab For You has to be selected in the end, so the second tap mustn't switch to whatever
    // appears under the finger.
    await tapTwice(page.getByRole('button', { name: 'Browse More Art' }));
    await page.getByRole('tab', { name: 'For You', selected: true }).waitFor();
  });

  // Goes from joining straight to the themes, as no question can be loaded, and meets a plain
  // waiting text where the welcome would be.
  flow('without questions and files people still reach Home', { prepare: breakFiles }, async (app) => {
    const { page } = app;
    await joinWithGoogle(app);
    await chooseThemes(page);
    await page.getByText('Curating art for you').waitFor();
    await press(page, 'Continue');
    await browseOn(page);
    await waitForHome(page);
  });
});
