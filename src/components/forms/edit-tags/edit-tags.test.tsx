/*
 * Drives the keyword editor through its buttons and its field, with the suggestion service and the
 * alert mocked. `Owner` holds the keywords as a screen would and passes each new list to `keep`,
 * so tests can check both the display and what was handed over. Fake timers stand in for the
 * waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { getTags } from '@/api/editing';
import type { Tag } from '@/models/artwork';
import * as easedLayout from '@/platform/eased-layout';
import { systemAlert } from '@/platform/system-alert';
import { AppearanceProvider } from '@/theme/appearance';

import { EditTags } from './edit-tags';
import { sanitizeTag } from './tags';

jest.mock('@/api/editing', () => ({ getTags: jest.fn() }));
jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));

const keep = jest.fn<void, [Tag[]]>();

/**
 * The editor doesn't keep its keywords, so without an owner that renders again, a change would
 * never show.
 */
function Owner({ start }: { start: string[] }) {
  const [tags, setTags] = useState(() => start.map((text) => ({ text })));
  const change = (next: Tag[]) => {
    keep(next);
    setTags(next);
  };
  return <EditTags title="Keywords" tags={tags} setTags={change} />;
}

const show = (...start: string[]) => render(<Owner start={start} />, { wrapper: AppearanceProvider });
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const field = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * The last list handed over, or undefined if there was none.
 */
const texts = () => keep.mock.lastCall?.[0].map(({ text }) => text);

beforeEach(() => {
  jest.useFakeTimers();
  keep.mockReset();
  // The reset drops the mocked answer too, so it is set again for each test.
  (getTags as jest.Mock).mockReset().mockResolvedValue([{ Tag: { name: 'light art' } }]);
});
afterEach(() => jest.useRealTimers());

test('keywords keep to their shape', () => {
  // Two spaces become one underscore; both é and the exclamation mark are dropped, which leaves
  // only the t of the second word.
  expect(sanitizeTag('slow  été light!')).toBe('slow_t_light');
  expect(sanitizeTag('a'.repeat(50))).toHaveLength(40);

  show('Light');
  press('Enter Keywords');
  type('s');
  press('Add keyword');
  expect(screen.getByText(/2 or more/)).toBeTruthy();
  // Differs from the existing `Light` only in case, and still counts as a duplicate.
  type('light');
  expect(screen.getByText(/already been added/)).toBeTruthy();
  type('slow art');
  // Continues from what the field shows, by now `slow_art`, as real typing would.
  type(`${field().value}s`);
  press('Add keyword');
  expect(texts()).toEqual(['Light', 'slow_arts']);
  expect(field().value).toBe('');
});

test('Enter adds a keyword, and the next one can be typed at once', () => {
  show();
  press('Enter Keywords');
  field().focus();
  type('light');
  fireEvent.keyDown(field(), { key: 'Enter' });
  // Gives a delayed blur the time to happen before the focus is checked.
  act(() => jest.advanceTimersByTime(100));
  expect(texts()).toEqual(['light']);
  expect(document.activeElement).toBe(field());
});

test('the thirty-first keyword is refused', () => {
  show(...Array.from({ length: 30 }, (_, index) => `tag${index}`));
  press('Enter Keywords');
  type('more');
  press('Add keyword');
  expect(screen.getByText(/Limit of 30/)).toBeTruthy();
  expect(keep).not.toHaveBeenCalled();
});

test('two taps in time delete a keyword', () => {
  show('light', 'slow');
  press('light');
  // Longer than the 5000 ms of the mark, so the next press counts as a first tap again.
  act(() => jest.advanceTimersByTime(6000));
  press('light');
  expect(keep).not.toHaveBeenCalled();
  press('Delete light');
  expect(texts()).toEqual(['slow']);

  // An easing without a change would be left for the next page.
  const ease = jest.spyOn(easedLayout, 'easeLayout').mockClear();
  // The deletion has to cancel the timer of the mark; if it were still running, it would ease
  // here.
  act(() => jest.advanceTimersByTime(6000));
  expect(ease).not.toHaveBeenCalled();
});

test('the service is asked once a person pauses, and its keywords are cleaned like others', async () => {
  show();
  press('Enter Keywords');
  type('li');
  // Half the debounce of 1000 ms, so `li` is never requested.
  act(() => jest.advanceTimersByTime(500));
  type('lig');
  // The async variant also lets the mocked promise resolve, so the suggestion is on screen
  // afterwards.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect((getTags as jest.Mock).mock.calls).toEqual([['lig']]);
  press('light art');
  press('Add keyword');
  expect(systemAlert).not.toHaveBeenCalled();
  expect(texts()).toEqual(['light_art']);
});
