/** Stands in for lists that can only measure themselves on a phone: the first rows, one below the other. */
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type ComponentType, isValidElement, type ReactElement, type Ref, useImperativeHandle } from 'react';
import { ScrollView, View } from 'react-native';

const MOST_ROWS = 12;

const partOf = (Part: ComponentType | ReactElement | null | undefined) =>
  isValidElement(Part) || !Part ? (Part as ReactElement | null) : <Part />;

/** Lists take commands that mean nothing at rest. */
const COMMANDS = new Proxy({}, { get: () => () => undefined });

export function PlainList<Item>({
  ref,
  data,
  renderItem,
  numColumns = 1,
  ItemSeparatorComponent: Separator,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  ListHeaderComponentStyle,
  maintainVisibleContentPosition: _,
  ...list
}: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  useImperativeHandle(ref, () => COMMANDS as FlashListRef<Item>);
  const shown = data?.slice(0, MOST_ROWS * numColumns) ?? [];
  const cells = shown.map((item, index) => (
    <View key={index} style={{ width: list.horizontal ? undefined : `${100 / numColumns}%` }}>
      {renderItem?.({ item, index, target: 'Cell' })}
      {Separator && index < shown.length - 1 && (
        <Separator leadingItem={item} trailingItem={shown[index + 1]} />
      )}
    </View>
  ));
  return (
    <ScrollView {...list}>
      <View style={ListHeaderComponentStyle}>{partOf(ListHeaderComponent)}</View>
      {list.horizontal ? cells : <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>{cells}</View>}
      {!shown.length && partOf(ListEmptyComponent)}
      {partOf(ListFooterComponent)}
    </ScrollView>
  );
}
