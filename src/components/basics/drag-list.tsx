import {
  cloneElement,
  createContext,
  type ReactElement,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { FlatList, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import ReorderableList, {
  reorderItems,
  type ReorderableListProps,
  type ReorderableListReorderEvent,
} from 'react-native-reorderable-list';
import { scheduleOnRN } from 'react-native-worklets';

import { announce } from '@/platform/screen-reader';
import { focusOn } from '@/platform/focus';
import { translate } from '@/strings/translate';
import { isAndroid } from '@/theme/metrics';

interface Moves {
  beginDrag: () => void;
  endDrag: (event: ReorderableListReorderEvent) => void;
  /** Moves a row by one place. While a key is held, `onReorder` isn't called until `drop`, as in a drag. */
  move: (index: number, by: 1 | -1, isHeld: boolean) => void;
  /** Ends the move of the row with this index. */
  drop: (index: number) => void;
  /** Called when a row gets a new index: keeps a moved row focused and in view, and announces its position. */
  settle: (index: number, handle: View | null) => void;
}

const Row = createContext<{ index: number; moves: RefObject<Moves | undefined> } | undefined>(undefined);

/** For a row's handle: moves the row by keyboard or screen reader. */
export function useRowSteps(handle: RefObject<View | null>) {
  const row = useContext(Row);
  const index = row?.index ?? -1;
  const moves = row?.moves;
  const drop = () => moves?.current?.drop(index);
  const dropAtEnd = useEffectEvent(drop);
  useEffect(() => moves?.current?.settle(index, handle.current), [index, moves, handle]);
  useEffect(() => () => dropAtEnd(), []);
  return { move: (by: 1 | -1, isHeld: boolean) => moves?.current?.move(index, by, isHeld), drop };
}

interface RowPlaceProps {
  index: number;
  moves: RefObject<Moves | undefined>;
  /** The indexes of all rendered rows. */
  rendered: RefObject<Set<number>>;
  children: ReactElement;
}

function RowPlace({ index, moves, rendered, children }: RowPlaceProps) {
  useEffect(() => {
    const indexes = rendered.current;
    indexes.add(index);
    return () => void indexes.delete(index);
  }, [index, rendered]);
  return <Row value={{ index, moves }}>{children}</Row>;
}

/** A row that is moved by keyboard: where it is shown until the key is released. */
interface MovingRow {
  key: string;
  to: number;
}

interface DragListProps<T> extends Omit<ReorderableListProps<T>, 'onDragStart' | 'onDragEnd'> {
  ref?: Ref<FlatList<T>>;
  data: T[];
  keyExtractor: (item: T, index: number) => string;
  renderItem: (info: { item: T; index: number }) => ReactElement;
  /** The heading's text; undefined for items that are no heading. */
  headingOf?: (item: T) => string | undefined;
}

/** The same move in a list that has changed since; undefined if nothing is left to move. */
function repeatMove<T>(
  rows: T[],
  { from, to }: ReorderableListReorderEvent,
  data: T[],
  keyOf: (item: T, index: number) => string,
): ReorderableListReorderEvent | undefined {
  const moved = keyOf(rows[from], from);
  const keys = data.map(keyOf);
  const others = keys.filter((key) => key !== moved);
  const above = reorderItems(rows, from, to).slice(0, to).map(keyOf).reverse();
  const nearest = above.find((key) => others.includes(key));
  const move = { from: keys.indexOf(moved), to: nearest === undefined ? 0 : others.indexOf(nearest) + 1 };
  return move.from < 0 || move.from === move.to ? undefined : move;
}

/**
 * Ends a drag if `onReorder` hasn't by then: it follows the drop animation, but isn't called for a row that stays
 * in place.
 */
const SETTLING_MS = 400;

/**
 * For lists with pull-to-refresh on Android, which lays a frame around them. The drag gesture sits on this frame, where
 * it would take every touch from the list: it may only begin while a row is being dragged.
 */
const createFramePan = (isDragging: SharedValue<boolean>) =>
  Gesture.Pan()
    .manualActivation(true)
    .onTouchesMove((_event, gesture) => {
      'worklet';
      if (isDragging.get()) gesture.activate();
    });

/** A list that people reorder by dragging, with the arrow keys or with a screen reader's actions. */
export function DragList<T>({ renderItem, headingOf = () => undefined, ...list }: DragListProps<T>) {
  const { data, keyExtractor, onReorder } = list;
  const [held, setHeld] = useState<MovingRow>();
  const findRow = (key: string) => data.findIndex((item, index) => keyExtractor(item, index) === key);
  const from = held ? findRow(held.key) : -1;
  const to = Math.min(held?.to ?? -1, data.length - 1);
  const rows = from < 0 ? data : reorderItems(data, from, to);
  if (held && from < 0) setHeld(undefined);

  /** The list as a drag found it: it ends with the indexes of these rows. */
  const [dragged, setDragged] = useState<Pick<DragListProps<T>, 'data' | 'getItemLayout'>>();
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const moves = useRef<Moves>(undefined);
  const rendered = useRef(new Set<number>());
  /** The last move, until the rows are rendered: browsers drop the focus from an element that moves in the DOM. */
  const moved = useRef<MovingRow>(undefined);

  useLayoutEffect(() => {
    moves.current = {
      // A copy: only a list with new data puts back a row whose move is refused.
      beginDrag: () => setDragged({ data: [...rows], getItemLayout: list.getItemLayout }),
      endDrag: (event) => {
        setDragged(undefined);
        const move = repeatMove(dragged?.data ?? rows, event, data, keyExtractor);
        if (move) onReorder(move);
      },
      move: (index, by, isHeld) => {
        if (dragged) return;
        const next = index + by;
        // A held key can be faster than the list renders: the row would leave the screen, and lose the focus.
        if (!rendered.current.has(next)) return;
        // Every row belongs under a heading.
        if (next === 0 && headingOf(rows[0])) return;
        moved.current = { key: keyExtractor(rows[index], index), to: next };
        if (isHeld) setHeld(moved.current);
        else onReorder({ from: index, to: next });
      },
      drop: (index) => {
        if (!held || index !== to) return;
        setHeld(undefined);
        moved.current = held;
        if (from !== to) onReorder({ from, to });
      },
      settle: (index, handle) => {
        if (!moved.current || !handle || dragged) return;
        const { key, to: target } = moved.current;
        // The move can change the row's key.
        const isMoved = keyExtractor(rows[index], index) === key || (index === target && findRow(key) < 0);
        if (!isMoved) return;
        focusOn(handle);
        const headings = rows.map(headingOf);
        const countTo = (end: number) => headings.slice(0, end).filter((heading) => !heading).length;
        const place = `${translate('controls').position}: ${countTo(index + 1)} / ${countTo(rows.length)}`;
        const heading = headings.slice(0, index).filter(Boolean).at(-1);
        announce(heading ? `${heading}. ${place}` : place);
      },
    };
  });
  // The rows' own effects have run before this one; if none was at its new place, the move was refused.
  useEffect(() => {
    moved.current = undefined;
  }, [rows]);

  const isDragging = useSharedValue(false);
  const [framePan] = useState(() => createFramePan(isDragging));
  const { refreshControl } = list;
  const frame = isAndroid &&
    refreshControl && {
      panGesture: framePan,
      // Otherwise a row that is dragged down would also pull the frame.
      refreshControl: cloneElement(refreshControl, { enabled: !dragged }),
    };

  const beginDrag = () => {
    clearTimeout(settling.current);
    moves.current?.beginDrag();
  };
  const settleDrag = () => {
    settling.current = setTimeout(() => setDragged(undefined), SETTLING_MS);
  };

  return (
    <ReorderableList
      {...list}
      data={rows}
      {...dragged}
      {...frame}
      onDragStart={() => {
        'worklet';
        isDragging.set(true);
        scheduleOnRN(beginDrag);
      }}
      onDragEnd={() => {
        'worklet';
        isDragging.set(false);
        scheduleOnRN(settleDrag);
      }}
      // The list calls the function that it had when the row was released.
      onReorder={(event) => moves.current?.endDrag(event)}
      renderItem={({ item, index }) => (
        <RowPlace index={index} moves={moves} rendered={rendered}>
          {renderItem({ item, index })}
        </RowPlace>
      )}
    />
  );
}
