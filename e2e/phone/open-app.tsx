import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import type { RouteName } from '@/routes/route-names';

type Node = ReturnType<ReactTestRenderer['toJSON']> | string;

interface ShownText {
  text: string;
  /** The native element around it. */
  parent: string;
}

function textsOf(node: Node, parent = ''): ShownText[] {
  if (!node) return [];
  if (typeof node === 'string') return [{ text: node, parent }];
  if (Array.isArray(node)) return node.flatMap((part) => textsOf(part, parent));
  return (node.children ?? []).flatMap((child) => textsOf(child, node.type));
}

/** VoiceOver reads whatever lies in an element as one thing: buttons in it can't be reached. */
function swallowedButtons(node: Node, around = ''): string[] {
  if (!node || typeof node === 'string') return [];
  if (Array.isArray(node)) return node.flatMap((part) => swallowedButtons(part, around));
  const { accessible, accessibilityLabel, role } = node.props;
  if (node.props['aria-hidden']) return [];
  const name = `${role} "${accessibilityLabel ?? textsOf(node).map(({ text }) => text)}"`;
  const inner = (node.children ?? []).flatMap((child) => swallowedButtons(child, accessible ? name : around));
  return accessible && around ? [`${name} in ${around}`, ...inner] : inner;
}

const PATIENCE = 30_000;

const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

const hasName =
  (name: string) =>
  ({ props }: ReactTestInstance) =>
    typeof props.onPress === 'function' &&
    [props.title, props.text, props.accessibilityLabel, props['aria-label']].includes(name);

let service: ChildProcess | undefined;
// Also where a test breaks half-way.
afterAll(() => service?.kill());

/** Gives its port. */
async function startService(): Promise<string> {
  service = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [greeting] = await once(service.stdout!, 'data');
  return /:(\d+)/.exec(String(greeting))![1];
}

/** The whole app in its phone form, against a service of its own. */
export async function openApp() {
  process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT = await startService();
  // The app reads its settings while it loads.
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
  return {
    texts,
    swallowedButtons: () => swallowedButtons(app.toJSON()),

    async see(text: string) {
      const deadline = Date.now() + PATIENCE;
      while (!texts().some((shown) => shown.text.includes(text))) {
        if (Date.now() > deadline) {
          throw new Error(
            `"${text}" never came. Shown: ${texts()
              .map((shown) => shown.text)
              .join(' | ')}`,
          );
        }
        await pause(50);
      }
    },

    press: (name: string) => act(() => app.root.findAll(hasName(name)).at(-1)!.props.onPress()),

    type: (field: number, text: string) =>
      act(() =>
        app.root.findAll(({ type }) => (type as unknown) === 'TextInput')[field].props.onChangeText(text),
      ),

    open: (route: RouteName, params?: object) => act(() => NavigationService.pushForce(route, params)),

    /** As if a link with this path had opened the app. */
    follow: (path: string) => act(() => deepLinkHandler(localOrigin + path)),

    /** What Android does when the phone's language or font size changes: the code lives on. */
    async remount() {
      await act(() => app.unmount());
      await mount();
    },

    async close() {
      await act(() => app.unmount());
      // The store still writes what changed.
      await pause(1000);
    },
  };
}
