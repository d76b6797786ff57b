import { ScrollView, View } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { Pager } from './pager';

const PAGES = 4;

test('a rotation keeps the page, and a swipe after it turns', () => {
  jest.useFakeTimers();
  const onPageChange = jest.fn();
  let pager!: ReactTestRenderer;
  act(() => {
    pager = create(<Pager page={3} onPageChange={onPageChange} renderPages={() => <View />} />);
  });
  const list = () => pager.root.findByType(ScrollView).props;
  const layOut = (width: number) =>
    act(() => list().onLayout({ nativeEvent: { layout: { width, height: 400 } } }));
  const scroll = (x: number, width: number, pageWidth = width) =>
    act(() => {
      const contentSize = { width: PAGES * pageWidth };
      list().onScroll({ nativeEvent: { contentOffset: { x }, contentSize, layoutMeasurement: { width } } });
    });
  layOut(400);
  act(() => jest.advanceTimersByTime(1000));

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
