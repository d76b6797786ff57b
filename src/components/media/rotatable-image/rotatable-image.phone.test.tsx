import { Platform, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { RotatableImage, type RotatableImageProps } from './rotatable-image';

const frame = { x: 0, y: 0, width: 414, height: 896 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const displayGuidelines = { portrait_mode: true, portrait_submode: 2 };

async function show(props: Partial<RotatableImageProps>) {
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <RotatableImage source="a.jpg" style={{ width: '100%', height: '100%' }} {...props} />
      </SafeAreaProvider>,
    );
  });
  const find = () => app.root.find(({ type }) => String(type).endsWith('ExpoImage'));
  return { find, getStyle: () => StyleSheet.flatten(find().props.style) };
}

test.each<[string, Partial<RotatableImageProps>]>([
  ['in full screen', { fullscreen: true }],
  ['whose file is stored turned', { displayGuidelines }],
])('a picture %s has no transform of its own, to which iPhones would reduce the file', async (_, props) => {
  const { getStyle } = await show(props);
  expect(getStyle().transform).toBeUndefined();
});

test('a blurred picture is only reduced and enlarged on Android, where two blurs at once end the app', async () => {
  const { find, getStyle } = await show({ blurRadius: 20, fullscreen: true });
  expect(find().props.blurRadius).toBe(Platform.select({ ios: 20 }));
  if (Platform.OS === 'ios') return;
  const { width, transform } = getStyle();
  const [{ scale }] = transform as [{ scale: number }];
  expect(scale).toBeGreaterThan(20);
  // It still covers its place.
  expect((parseFloat(width as string) / 100) * scale).toBeGreaterThan(1);
});

test('a turned picture that Android reports a pixel smaller keeps its layout, or it would load for ever', async () => {
  const { find } = await show({ displayGuidelines, fullscreen: true });
  const load = async (url: string, width: number, height: number) => {
    await act(async () => find().props.onLoad({ nativeEvent: { source: { url, width, height } } }));
    let box = find().parent!;
    while (typeof box.type !== 'string') box = box.parent!;
    return StyleSheet.flatten(box.props.style);
  };
  const first = await load('a.jpg', 172, 97);
  expect(await load('a.jpg', 171, 97)).toEqual(first);
  expect(await load('a.jpg', 1920, 1080)).not.toEqual(first);
  expect(await load('b.jpg', 97, 97)).toMatchObject({ width: 828, height: 828 });
});
