/** Opens the app as phones run it, lays out its screens as phones do, and names what is plainly wrong with them. */
import './stand-ins';

import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { Dimensions } from 'react-native';

import { saveToAsyncStorage } from '@/platform/storage';
import { FONT_FILES } from '@/theme/font-files';

import { openApp } from '../phone/open-app';
import { elementsOf, type NativeElement } from './elements';
import { createCritic, nameOf, textOf } from './faults';
import { createFreshStart } from './fresh-start';
import { createLayout } from './layout/lay-out';
import { createTypesetter } from './layout/typesetter';
import { order } from './order';
import { openCamera } from './paint/camera';
import { createPainter } from './paint/page';
import { PIXELS_PER_POINT } from './phone';
import { type App, FORMS, SIGNED_IN, SIGNED_OUT, type Way } from './screens';
import { settle } from './settle';
import { closeKeyboard, findFields, findHidden, focus, openKeyboard } from './typing';

const { phone, view, pictures, screens = Object.keys({ ...SIGNED_OUT, ...SIGNED_IN }) } = order;
// Generous, as the first screens wait until all modules have been compiled.
jest.setTimeout(240_000);
// React takes a stack trace at every element, and Jest makes these ten times as long as usual.
Error.stackTraceLimit = 10;

const fontFiles = Object.fromEntries(
  Object.entries(FONT_FILES).map(([family, file]) => [
    family,
    fileURLToPath((file as unknown as { uri: string }).uri),
  ]),
);
const typesetter = createTypesetter(fontFiles, phone.os);
const findFaults = createCritic(typesetter);
/** Higher by what one would scroll to; the app still hears of the real height. */
const window = { ...phone, height: phone.height + (view.below ?? 0) };
const paint = createPainter(typesetter, fontFiles, window, view);

let app: App;
let startAnew: Awaited<ReturnType<typeof createFreshStart>>;
let layOut: Awaited<ReturnType<typeof createLayout>>;
let camera: Awaited<ReturnType<typeof openCamera>> | undefined;

beforeAll(async () => {
  const screen = { width: phone.width, height: phone.height, scale: PIXELS_PER_POINT, fontScale: 1 };
  Dimensions.set({ window: screen, screen });
  await saveToAsyncStorage('theme', phone.theme);
  layOut = await createLayout(typesetter, window);
  camera = pictures && (await openCamera(window, pictures.browser));
  app = await openApp();
  await app.see('I already have an account');
  // If the app's elements were no longer found, every screen would be empty, and so without a fault.
  expect(layOutApp().map(textOf).join()).toContain('I already have an account');
  startAnew = await createFreshStart('Landing');
});

afterAll(async () => {
  await app.close();
  await camera?.close();
});

const layOutApp = () => layOut(elementsOf(app.root()));
const comeToRest = () => settle(layOutApp);

async function findFaultsAtRest() {
  const { windows, restless } = await comeToRest();
  const faults = findFaults(windows);
  if (restless) faults.unshift(`${nameOf(restless)} never comes to rest`);
  return { windows, faults };
}

/** Types in the last field, which has the least room. */
async function findFaultsWhileTyping(field: NativeElement, button: string | undefined) {
  await focus(field, layOutApp);
  await openKeyboard(phone);
  const { windows, faults } = await findFaultsAtRest();
  const hidden = findHidden(windows, field, button, window);
  await closeKeyboard(phone);
  return { windows, faults: [...faults, ...hidden] };
}

async function look(name: string) {
  const calm = await findFaultsAtRest();
  const field = findFields(calm.windows).at(-1);
  const types = field && (view.isTyping || !pictures);
  const typing = types ? await findFaultsWhileTyping(field, FORMS[name]) : undefined;
  const faults = [...new Set([...calm.faults, ...(typing?.faults ?? [])])];
  if (!pictures || !camera) {
    if (!faults.length) return;
    const options = `--os ${phone.os}${calm.faults.length ? '' : ' --keyboard'}`;
    throw new Error([...faults, `To see it: npm run phone-look -- ${options} ${name}`].join('\n'));
  }
  const path = join(pictures.folder, `${name}.png`);
  await camera.take(paint((typing ?? calm).windows, Boolean(typing)), path);
  process.stdout.write(`${[path, ...faults].join('\n  ')}\n`);
}

function lookAt(names: string[], wayTo: (name: string) => Way) {
  for (const name of names) {
    it(basename(name), async () => {
      try {
        await startAnew();
        await wayTo(name)(app);
        await look(basename(name).replace(/\.\w+$/, ''));
      } catch (error) {
        // A page that throws takes the whole app with it, and so the pages after it.
        await app.remount();
        await comeToRest();
        throw error;
      }
    });
  }
}

const isBeforeSignIn = (name: string) => name in SIGNED_OUT;

lookAt(screens.filter(isBeforeSignIn), (name) => SIGNED_OUT[name]);

describe('signed in', () => {
  const inside = screens.filter((name) => !isBeforeSignIn(name));
  // Jest refuses a `beforeAll` without tests.
  if (!inside.length) return;

  beforeAll(async () => {
    await startAnew();
    await app.open('Login');
    await app.see('Enter Your Password');
    await app.type(0, 'demo@orvo.test');
    await app.type(1, 'orvo1234');
    await app.press('Login');
    await app.see('Today on Orvo');
    // Home loads what other pages take for granted.
    await comeToRest();
    // A page that costs little.
    startAnew = await createFreshStart('PaymentFailure');
  });

  const follow = (file: string) => async () => (await import(file)).default(app);
  lookAt(inside, (name) => SIGNED_IN[name] ?? follow(name));
});
