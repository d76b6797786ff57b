/*
 * Checks that a page visit logs one view and one leave, and which origin the leave carries. Mocks
 * stand for the logging calls, and the fake clock decides whether a reason still holds.
 */
import { type LeaveOrigin, PageVisit } from './page-visit';

const close = jest.fn();
const logView = jest.fn(() => close);
const origins = () => close.mock.calls.map(([event, { Origin }]) => [event, Origin]);
const LEAVE = 'Leave Artwork Info Page';
const end = (visit: PageVisit, otherwise?: LeaveOrigin) =>
  visit.end(otherwise, (Origin) => [LEAVE, { Origin }, true]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it('logs one view and one leave, however many signals come', () => {
  const visit = new PageVisit();
  // Ends a visit that has not begun: there is no close function yet, so nothing is logged.
  end(visit, 'Swipe Artwork');
  visit.begin(logView);
  visit.begin(logView);
  end(visit, 'Back');
  end(visit, 'Close App');
  expect(logView).toHaveBeenCalledTimes(1);
  expect(origins()).toEqual([[LEAVE, 'Back']]);
});

it('takes the reason of what led away, not of what came to nothing', () => {
  const visit = new PageVisit();
  visit.begin(logView);
  visit.setReason('Buy Artwork');
  end(visit, 'Search Tab');
  visit.begin(logView);
  visit.setReason('Buy Artwork');
  // Longer than the 2000 ms for which a reason holds, so the origin passed to `end` applies.
  jest.advanceTimersByTime(5000);
  end(visit, 'Search Tab');
  visit.begin(logView);
  // A reason of null is still a given reason: it wins over Search Tab and is logged as undefined.
  visit.setReason(null);
  end(visit, 'Search Tab');
  expect(origins()).toEqual([
    [LEAVE, 'Buy Artwork'],
    [LEAVE, 'Search Tab'],
    [LEAVE, undefined],
  ]);
});
