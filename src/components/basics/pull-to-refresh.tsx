import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';

import { usePulled } from './use-pulled';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Passed by the list. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** How far to pull before releasing refreshes, in points. */
const THRESHOLD = 80;

/**
 * Whether the touched element leaves the finger to the list. A slider and the handle of a row don't, nor do windows that
 * were opened from the list: React reports their touches here, too.
 */
const isForList = (touched: Element | null, list: Element): boolean =>
  touched === list ||
  (touched !== null &&
    getComputedStyle(touched).touchAction !== 'none' &&
    isForList(touched.parentElement, list));

/** For a list's `refreshControl`. Browsers have none, so this follows the touches itself. */
export function PullToRefresh({ children, ...props }: PullToRefreshProps) {
  const { refreshing, onRefresh } = usePulled(props);
  const frame = useRef<View>(null);
  const start = useRef<{ x: number; y: number }>(undefined);
  const [pull, setPull] = useState(0);

  const begin = ({ nativeEvent, target }: GestureResponderEvent) => {
    const [{ pageX, pageY }] = nativeEvent.touches;
    const list = (frame.current as unknown as HTMLElement).firstElementChild;
    const canPull = list?.scrollTop === 0 && !refreshing && isForList(target as unknown as Element, list);
    start.current = canPull ? { x: pageX, y: pageY } : undefined;
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (!start.current) return;
    const [{ pageX, pageY }] = nativeEvent.touches;
    const down = pageY - start.current.y;
    const isPull = down > Math.abs(pageX - start.current.x);
    // A touch that first moves up or sideways scrolls the list or a carousel in it.
    if (!isPull && !pull) start.current = undefined;
    setPull(isPull ? Math.min(down, THRESHOLD) : 0);
  };
  const release = () => {
    start.current = undefined;
    setPull(0);
  };
  const end = () => {
    release();
    if (pull === THRESHOLD) onRefresh();
  };

  return (
    <View
      ref={frame}
      onTouchStart={begin}
      onTouchMove={follow}
      onTouchEnd={end}
      onTouchCancel={release}
      style={styles.frame}
    >
      {children}
      {(refreshing || pull > 0) && (
        <Loader
          size="medium"
          type="pullToRefresh"
          containerStyle={[styles.loader, { opacity: refreshing ? 1 : pull / THRESHOLD }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  loader: { bottom: 'auto' },
});
