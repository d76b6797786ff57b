/*
 * Drives Visit with mocked logging functions and a faked clock, and compares the leave events and
 * origins that reach the close function.
 */
import { Visit } from './visit';

const close = jest.fn();
const logView = jest.fn(() => close);
const origins = () => close.mock.calls.map(([event, { Origin }]) => [event, Origin]);
const LEAVE = 'Leave Artwork Info Page';

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it('logs one view and one leave, however many signals come', () => {
  const visit = new Visit();
  visit.end('Swipe Artwork');
  visit.begin(logView);
  visit.begin(logView);
  visit.end('Back');
  visit.end('Close App');
  expect(logView).toHaveBeenCalledTimes(1);
  expect(origins()).toEqual([[LEAVE, 'Back']]);
});

it('takes the reason of what led away, not of what came to nothing', () => {
  const visit = new Visit();
  visit.begin(logView);
  visit.setReason('Buy Artwork');
  visit.end('Search Tab');
  visit.begin(logView);
  visit.setReason('Buy Artwork');
  // Five seconds exceed the 2000 ms for which a reason holds, so the origin passed to end is
  // reported.
  jest.advanceTimersByTime(5000);
  visit.end('Search Tab');
  visit.begin(logView);
  // Null still counts as a given reason: it wins over 'Search Tab' and is sent as undefined.
  visit.setReason(null);
  visit.end('Search Tab');
  expect(origins()).toEqual([
    [LEAVE, 'Buy Artwork'],
    [LEAVE, 'Search Tab'],
    [LEAVE, undefined],
  ]);
});
