import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import type { RouteName } from '@/routes/route-names';

type Node = ReturnType<ReactTestRenderer['toJSON']> | string;

interface ShownText {
  text: string;
  /** The native element around it. */
  parent: string;
  /** Grows with the system's text size without a limit. */
  isUnlimited: boolean;
}

function textsOf(node: Node, parent = '', isUnlimited = false): ShownText[] {
  if (!node) return [];
  if (typeof node === 'string') return [{ text: node, parent, isUnlimited }];
  if (Array.isArray(node)) return node.flatMap((part) => textsOf(part, parent, isUnlimited));
  const { allowFontScaling, maxFontSizeMultiplier } = node.props;
  const grows = allowFontScaling !== false && !maxFontSizeMultiplier;
  return (node.children ?? []).flatMap((child) => textsOf(child, node.type, grows));
}

/** Finds buttons inside accessible elements: VoiceOver treats such an element as one and can't reach them. */
function swallowedButtons(node: Node, around = ''): string[] {
  if (!node || typeof node === 'string') return [];
  if (Array.isArray(node)) return node.flatMap((part) => swallowedButtons(part, around));
  const { accessible, accessibilityLabel, role } = node.props;
  if (node.props['aria-hidden']) return [];
  const name = `${role} "${accessibilityLabel ?? textsOf(node).map(({ text }) => text)}"`;
  const inner = (node.children ?? []).flatMap((child) => swallowedButtons(child, accessible ? name : around));
  return accessible && around ? [`${name} in ${around}`, ...inner] : inner;
}

const componentOf = ({ type }: ReactTestInstance) => (type as { name?: string }).name ?? '';

/** What windows are opened by, also while they are closed. */
const WINDOWS = ['PageModal', 'LazyDialog', 'OnceOpened'];

/** Finds lists that take the first tap on a button in a window of theirs, only to close the keyboard. */
function listsThatTakeTaps(root: ReactTestInstance): string[] {
  const lists = root.findAll(
    ({ type, props }) => String(type) === 'RCTScrollView' && !props.keyboardShouldPersistTaps,
  );
  const placeOf = ({ parent }: ReactTestInstance): string =>
    parent ? `${placeOf(parent)} ${componentOf(parent)}` : '';
  return lists
    .filter((list) => list.findAll((element) => WINDOWS.includes(componentOf(element))).length > 0)
    .map((list) => placeOf(list).split(/ +/).slice(-8).join(' > '));
}

const PATIENCE = 30_000;

const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

const hasName =
  (name: string) =>
  ({ props }: ReactTestInstance) =>
    typeof props.onPress === 'function' &&
    [props.title, props.text, props.accessibilityLabel, props['aria-label']].includes(name);

let service: ChildProcess | undefined;
// Also after a failed test.
afterAll(() => service?.kill());

/** Returns the port. */
async function startService(): Promise<string> {
  service = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [greeting] = await once(service.stdout!, 'data');
  return /:(\d+)/.exec(String(greeting))![1];
}

/** Renders the phone version of the app, with its own local service. */
export async function openApp() {
  process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT = await startService();
  // Imported late, as the app reads the port when its modules load.
  const { App } = await import('@/app/app');
  const { localOrigin } = await import('@/environment/local-origin');
  const { deepLinkHandler } = await import('@/messaging/links/deep-link-handler');
  const { NavigationService } = await import('@/routes/navigation-service');
  let app!: ReactTestRenderer;
  const mount = () =>
    act(async () => {
      app = create(<App />);
    });
  await mount();

  const texts = () => textsOf(app.toJSON());
  async function waitFor<Found>(name: string, find: () => Found | undefined): Promise<Found> {
    const deadline = Date.now() + PATIENCE;
    for (;;) {
      const found = find();
      if (found) return found;
      if (Date.now() > deadline) {
        const shown = texts().map(({ text }) => text);
        throw new Error(`"${name}" never came. Shown: ${shown.join(' | ')}`);
      }
      await pause(50);
    }
  }

  return {
    root: () => app.root,
    texts,
    swallowedButtons: () => swallowedButtons(app.toJSON()),
    listsThatTakeTaps: () => listsThatTakeTaps(app.root),

    see: (text: string) => waitFor(text, () => texts().find((shown) => shown.text.includes(text))),

    async press(name: string) {
      const button = await waitFor(name, () => app.root.findAll(hasName(name)).at(-1));
      // Nobody presses as fast as a test: a page that opens now isn't one of a double tap.
      NavigationService.endPushGuard();
      await act(() => button.props.onPress());
    },

    type: (field: number, text: string) =>
      act(() =>
        app.root.findAll(({ type }) => (type as unknown) === 'TextInput')[field].props.onChangeText(text),
      ),

    open: (route: RouteName, params?: object) => act(() => NavigationService.pushForce(route, params)),

    /** Opens a link with this path. */
    follow: (path: string) => act(() => deepLinkHandler(localOrigin + path)),

    /** Like Android after a change of the display size: the UI is recreated, the JavaScript keeps running. */
    async remount() {
      await act(() => app.unmount());
      await mount();
    },

    async close() {
      await act(() => app.unmount());
      // Waits until the store has been persisted.
      await pause(1000);
    },
  };
}
