import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type Ref, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListCell } from '@/platform/list-cell';

interface LongListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** A list that renders only the rows near the screen. */
export function LongList<Item>(props: LongListProps<Item>) {
  return (
    // On phones, FlashList takes its distance from its parent's upper edge for scrolled, and leaves out rows in sight.
    <View style={styles.frame}>
      <FlashList
        CellRendererComponent={Cell}
        // Lists grow at their end, or below a heading that must not move.
        maintainVisibleContentPosition={{ disabled: true }}
        {...props}
      />
    </View>
  );
}

/** Its size can arrive after the list has become shorter, and FlashList throws for an index past the end. */
function Cell({ onLayout, ...props }: ComponentProps<typeof ListCell>) {
  const latest = useRef(onLayout);
  useLayoutEffect(() => {
    latest.current = onLayout;
    return () => {
      latest.current = undefined;
    };
  }, [onLayout]);
  return <ListCell {...props} onLayout={(event) => latest.current?.(event)} />;
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
