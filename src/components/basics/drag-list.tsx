import {
  createContext,
  type ReactElement,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import type { FlatList, View } from 'react-native';
import ReorderableList, { type ReorderableListProps } from 'react-native-reorderable-list';

import { announce } from '@/platform/screen-reader';
import { focusOn } from '@/platform/focus';
import { translate } from '@/strings/translate';

interface Moves {
  /** Moves a row by one place, as a drag would. */
  move: (index: number, by: 1 | -1) => void;
  /** Called when a row gets a new index: restores the focus after a move and announces the new position. */
  settle: (index: number, handle: View | null) => void;
}

const Row = createContext<{ index: number; moves: RefObject<Moves | undefined> } | undefined>(undefined);

/** For a row's handle: moves the row by keyboard or screen reader. */
export function useRowSteps(handle: RefObject<View | null>) {
  const row = useContext(Row);
  const index = row?.index ?? -1;
  const moves = row?.moves;
  useEffect(() => moves?.current?.settle(index, handle.current), [index, moves, handle]);
  return (by: 1 | -1) => moves?.current?.move(index, by);
}

interface DragListProps<T> extends ReorderableListProps<T> {
  ref?: Ref<FlatList<T>>;
  data: T[];
  renderItem: (info: { item: T; index: number }) => ReactElement;
  /** The heading's text; undefined for items that are no heading. */
  headingOf?: (item: T) => string | undefined;
}

/** A list that people reorder by dragging, with the arrow keys or with a screen reader's actions. */
export function DragList<T>({ renderItem, headingOf = () => undefined, ...list }: DragListProps<T>) {
  const { data, onReorder } = list;
  const moves = useRef<Moves>(undefined);
  /** The index that a row was moved to: browsers drop the focus from an element that moves in the DOM. */
  const target = useRef<number>(undefined);

  useLayoutEffect(() => {
    moves.current = {
      move: (from, by) => {
        const to = from + by;
        if (!(to in data)) return;
        target.current = to;
        onReorder({ from, to });
      },
      settle: (index, handle) => {
        if (index !== target.current || !handle) return;
        focusOn(handle);
        const headings = data.map(headingOf);
        const countTo = (end: number) => headings.slice(0, end).filter((heading) => !heading).length;
        const place = `${translate('controls').position}: ${countTo(index + 1)} / ${countTo(data.length)}`;
        const heading = headings.slice(0, index).filter(Boolean).at(-1);
        announce(heading ? `${heading}. ${place}` : place);
      },
    };
  });
  // The rows' own effects have run before this one; without a row at `target`, the move was refused.
  useEffect(() => {
    target.current = undefined;
  }, [data]);

  return (
    <ReorderableList
      {...list}
      renderItem={({ item, index }) => <Row value={{ index, moves }}>{renderItem({ item, index })}</Row>}
    />
  );
}
