import { View } from 'react-native';
import { act, create } from 'react-test-renderer';

import { LongList } from './long-list';

const ROW = { width: 400, height: 100 };
/** Of whatever stands above the list. */
const HEAD = 300;

let page!: ReturnType<typeof create>;

/** Whether another view stands above this one in its parent. */
function isBelowHead(view: View) {
  let node = page.root.find(({ instance }) => instance === view);
  while (node.parent && typeof node.parent.type !== 'string') node = node.parent;
  return Boolean(node.parent?.children.indexOf(node));
}

/** Measured against itself, a view tells its place in its parent, as on phones. */
function measure(this: View, against: unknown, tell: (...frame: number[]) => void) {
  tell(0, this === against && isBelowHead(this) ? HEAD : 0, ROW.width, ROW.height);
}

const show = (...names: string[]) => (
  <View>
    <View />
    <LongList
      data={names}
      keyExtractor={(name) => name}
      renderItem={({ item }) => <View aria-label={item} />}
    />
  </View>
);

const isShown = (name: string) => page.root.findAllByProps({ 'aria-label': name }).length > 0;

beforeEach(async () => {
  jest.mocked(View.prototype.measureLayout).mockImplementation(measure);
  await act(async () => {
    page = create(show('Dawn', 'Noon', 'Dusk', 'Night', 'Sleep'));
  });
});

afterEach(() => act(async () => page.unmount()));

it('shows its first row, however far down the page it starts', () => {
  expect(isShown('Dawn')).toBe(true);
});

it('survives the size of a row that is gone', async () => {
  const tellSizes = page.root
    .findAll(({ type, props }) => typeof type === 'string' && props.onLayout)
    .map(({ props }) => props.onLayout as (event: object) => void);
  await act(async () => page.update(show('Dawn')));
  expect(isShown('Noon')).toBe(false);
  await act(async () => tellSizes.forEach((tell) => tell({ nativeEvent: { layout: ROW } })));
  expect(isShown('Dawn')).toBe(true);
});
