import { useState } from 'react';
import { AccessibilityInfo, Platform, RefreshControl } from 'react-native';
import ReorderableList, { reorderItems } from 'react-native-reorderable-list';
import { act, create, type ReactTestInstance } from 'react-test-renderer';

import { giveHaptic } from '@/platform/haptics';
import { AppearanceProvider } from '@/theme/appearance';

import { DragHandle } from './drag-handle';
import { DragList } from './drag-list';
import { PullToRefresh } from './pull-to-refresh';

jest.mock('@/platform/haptics', () => ({ giveHaptic: jest.fn() }));

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();

function Works() {
  const [works, setWorks] = useState(['Today', 'Dawn', 'Noon', 'Dusk']);
  return (
    <DragList
      data={works}
      keyExtractor={(work) => work}
      renderItem={({ item }) => <DragHandle label={item} needsHold={item === 'Dusk'} />}
      headingOf={(work) => (work === 'Today' ? work : undefined)}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={() => {}} />}
      // The heading stays at the top.
      onReorder={({ from, to }) => setWorks(to ? reorderItems(works, from, to) : [...works])}
    />
  );
}

async function draw() {
  let list!: ReturnType<typeof create>;
  await act(async () => {
    list = create(
      <AppearanceProvider>
        <Works />
      </AppearanceProvider>,
    );
  });
  return list;
}

const testOnAndroid = Platform.OS === 'android' ? it : it.skip;

testOnAndroid(
  'leaves all touches to the list, which scrolls and refreshes, until a row is dragged',
  async () => {
    const { root, unmount } = await draw();
    const { onDragStart, onDragEnd, panGesture } = root.findByType(ReorderableList).props;
    const activate = jest.fn();
    const moveFinger = () => panGesture.handlers.onTouchesMove({}, { activate });
    const canRefresh = () => root.findByType(RefreshControl).props.enabled;
    expect(panGesture.config.manualActivation).toBe(true);
    moveFinger();
    expect(activate).not.toHaveBeenCalled();
    expect(canRefresh()).toBe(true);

    await act(async () => onDragStart({ index: 1 }));
    moveFinger();
    expect(activate).toHaveBeenCalledTimes(1);
    expect(canRefresh()).toBe(false);

    await act(async () => onDragEnd({ from: 1, to: 1 }));
    moveFinger();
    expect(activate).toHaveBeenCalledTimes(1);
    await act(async () => unmount());
  },
);

const isHandle = ({ type, props }: ReactTestInstance) =>
  typeof type === 'string' && Boolean(props.accessibilityActions);

it('lifts a row as its handle is pressed, or only after a hold, but not for a tap that is over', async () => {
  jest.useFakeTimers();
  const { root, unmount } = await draw();
  const touch = async (work: string, isOver = false) => {
    const { props } = root.find((node) => isHandle(node) && node.props.accessibilityLabel === work);
    await act(async () => {
      props.onResponderGrant({
        persist: () => {},
        currentTarget: { measure: () => {} },
        nativeEvent: { pageX: 0, pageY: 0 },
      });
      if (isOver) props.onTouchEnd();
    });
    await act(async () => jest.advanceTimersByTime(1));
  };
  await touch('Dawn', true);
  expect(giveHaptic).toHaveBeenCalledTimes(0);
  await touch('Dawn');
  expect(giveHaptic).toHaveBeenCalledTimes(1);
  await touch('Dusk');
  expect(giveHaptic).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(100));
  expect(giveHaptic).toHaveBeenCalledTimes(2);
  await act(async () => unmount());
  jest.useRealTimers();
});

it('lets screen readers move a row, and says where it is now', async () => {
  const list = await draw();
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
