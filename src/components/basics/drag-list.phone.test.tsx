import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { reorderItems } from 'react-native-reorderable-list';
import { act, create, type ReactTestInstance } from 'react-test-renderer';

import { AppearanceProvider } from '@/theme/appearance';

import { DragHandle } from './drag-handle';
import { DragList } from './drag-list';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();

function Works() {
  const [works, setWorks] = useState(['Today', 'Dawn', 'Noon', 'Dusk']);
  return (
    <DragList
      data={works}
      keyExtractor={(work) => work}
      renderItem={({ item }) => <DragHandle label={item} />}
      headingOf={(work) => (work === 'Today' ? work : undefined)}
      // The heading stays at the top.
      onReorder={({ from, to }) => setWorks(to ? reorderItems(works, from, to) : [...works])}
    />
  );
}

it('lets screen readers move a row, and says where it is now', async () => {
  let list!: ReturnType<typeof create>;
  await act(async () => {
    list = create(
      <AppearanceProvider>
        <Works />
      </AppearanceProvider>,
    );
  });
  const isHandle = ({ type, props }: ReactTestInstance) =>
    typeof type === 'string' && Boolean(props.accessibilityActions);
  const order = () => list.root.findAll(isHandle).map(({ props }) => props.accessibilityLabel as string);
  const move = (work: string, actionName: string) =>
    act(async () =>
      list.root
        .findAll(isHandle)
        .find(({ props }) => props.accessibilityLabel === work)!
        .props.onAccessibilityAction({ nativeEvent: { actionName } }),
    );

  await move('Dawn', 'moveDown');
  expect(order()).toEqual(['Today', 'Noon', 'Dawn', 'Dusk']);
  expect(announce).toHaveBeenLastCalledWith('Today. Position: 2 / 3', expect.anything());
  expect(focus).toHaveBeenCalledTimes(1);

  await move('Noon', 'moveUp');
  await move('Dusk', 'moveDown');
  expect(order()).toEqual(['Today', 'Noon', 'Dawn', 'Dusk']);
  expect(announce).toHaveBeenCalledTimes(1);
  await act(async () => list.unmount());
});
