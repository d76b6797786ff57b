import { NavigationContext } from '@react-navigation/native';
import { FlashList as List, type FlashListProps } from '@shopify/flash-list';
import { memo, type RefObject, use, useEffect, useReducer, useRef, useSyncExternalStore } from 'react';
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

/** The items may take some frames to have their heights again. */
function scrollBack(scroller: HTMLElement, top: number, framesLeft = 30) {
  if (!framesLeft || Math.abs(scroller.scrollTop - top) < 1) return;
  scroller.scrollTop = top;
  requestAnimationFrame(() => scrollBack(scroller, top, framesLeft - 1));
}

/** A list that still comes to rest while its screen is left measures itself once more, and would lose its place. */
function useKeptPlace(place: RestingListProps['place'], isInFront: boolean) {
  const scrolled = useRef<{ scroller: HTMLElement; top: number }>(null);
  useEffect(() => {
    const list = place.current as unknown as HTMLElement;
    const takeNote = ({ target }: Event) => {
      const scroller = target as HTMLElement;
      const top = scroller.scrollTop;
      // Its items may scroll too, but sideways.
      if (top > 0 || scrolled.current?.scroller === scroller) scrolled.current = { scroller, top };
    };
    list.addEventListener('scroll', takeNote, true);
    return () => list.removeEventListener('scroll', takeNote, true);
  }, [place]);

  useEffect(() => {
    const left = isInFront ? null : scrolled.current;
    return () => {
      if (left) scrollBack(left.scroller, left.top);
    };
  }, [isInFront]);
}

/**
 * A list on a screen below another one has no size in browsers. Whatever changes there waits until it shows again:
 * measured anew, all its items would shrink to nothing, and people would come back to its beginning.
 */
function PatientList(props: FlashListProps<unknown>) {
  const place = useRef<View>(null);
  const isInFront = useIsInFront();
  useKeptPlace(place, isInFront);
  const [, takeUp] = useReducer((times: number) => times + 1, 0);
  return (
    <View ref={place} onLayout={takeUp} style={styles.place}>
      <RestingList {...props} place={place} isInFront={isInFront} />
    </View>
  );
}

export const FlashList = PatientList as unknown as typeof List;

const styles = StyleSheet.create({ place: { flex: 1 } });
