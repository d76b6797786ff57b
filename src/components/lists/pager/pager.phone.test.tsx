import { ScrollView, View } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { Pager } from './pager';

const PAGES = 4;

const onPageChange = jest.fn();
const draw = (page: number) => <Pager page={page} onPageChange={onPageChange} renderPages={() => <View />} />;
let pager: ReactTestRenderer;

const list = () => pager.root.findByType(ScrollView).props;
const layOut = (width: number) =>
  act(() => list().onLayout({ nativeEvent: { layout: { width, height: 400 } } }));
const scroll = (x: number, width = 400, pageWidth = width) =>
  act(() => {
    const contentSize = { width: PAGES * pageWidth };
    list().onScroll({ nativeEvent: { contentOffset: { x }, contentSize, layoutMeasurement: { width } } });
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onPageChange.mockClear();
  act(() => {
    pager = create(draw(3));
  });
  layOut(400);
  pass(1000);
});

test('a rotation keeps the page, and a swipe after it turns', () => {
  // The system resizes the list, then its pages, and stops at an offset in between.
  scroll(800, 800, 400);
  layOut(800);
  scroll(800, 800, 400);
  scroll(1200, 800);
  expect(onPageChange).not.toHaveBeenCalled();

  act(() => list().onTouchStart());
  scroll(1600, 800);
  expect(onPageChange).toHaveBeenCalledWith(2);
});

test('a slide reports no page in between, and ends with a drag', () => {
  act(() => pager.update(draw(0)));
  [1000, 800].forEach((x) => scroll(x));
  expect(onPageChange).not.toHaveBeenCalled();

  act(() => list().onScrollBeginDrag());
  scroll(790);
  expect(onPageChange).toHaveBeenCalledWith(2);
});
