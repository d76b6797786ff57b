import { NavigationContext } from '@react-navigation/native';
import { FlashList as List, type FlashListProps } from '@shopify/flash-list';
import { memo, type RefObject, use, useReducer, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

interface RestingListProps extends FlashListProps<unknown> {
  place: RefObject<View | null>;
  isInFront: boolean;
}

const isDrawn = ({ current }: RestingListProps['place']) =>
  !current || (current as unknown as HTMLElement).getClientRects().length > 0;

const RestingList = memo(
  function RestingList({ place: _place, isInFront: _isInFront, ...props }: RestingListProps) {
    return <List {...props} />;
  },
  (shown, next) => !next.isInFront || !isDrawn(next.place) || shallowEqual(shown, next),
);

/** Lists that no screen holds are always in front. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, onChange));
      return () => stops.forEach((stop) => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}

/**
 * A list on a screen below another one has no size in browsers. Whatever changes there waits until it shows again:
 * measured anew, all its items would shrink to nothing, and people would come back to its beginning.
 */
function PatientList(props: FlashListProps<unknown>) {
  const place = useRef<View>(null);
  const isInFront = useIsInFront();
  const [, takeUp] = useReducer((times: number) => times + 1, 0);
  return (
    <View ref={place} onLayout={takeUp} style={styles.place}>
      <RestingList {...props} place={place} isInFront={isInFront} />
    </View>
  );
}

export const FlashList = PatientList as unknown as typeof List;

const styles = StyleSheet.create({ place: { flex: 1 } });
