/*
 * Tests the username field together with useServiceCheck, replacing only the request to the
 * service. A small form feeds each reported name back as the field's default, and `report` records
 * the verdicts. The tests control when and how `ask` answers, then compare the verdicts, the
 * number of requests and the visible error.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { isUsernameAvailable } from '@/api/account';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { AppearanceProvider } from '@/theme/appearance';

import { RegUsernameInput } from './reg-username-input';
import type { ReportVerdict } from './use-service-check';

// Jest hoists this call above the imports, so the field gets the mock too.
jest.mock('@/api/account', () => ({ isUsernameAvailable: jest.fn() }));

const ask = jest.mocked(isUsernameAvailable);
const report = jest.fn();
const field = () => screen.getByRole('textbox');
/**
 * The async `act` also lets resolved promises run, so an immediate answer has been judged by the
 * time this returns.
 */
const type = (value: string) => act(async () => void fireEvent.change(field(), { target: { value } }));

/** Forms hand back what they are told. */
function Form() {
  // Every edit changes the default passed down. The field must stick to its first one, or each
  // typed name would count as unchanged and never be checked.
  const [name, setName] = useState('');
  const keep: ReportVerdict = (...verdict) => {
    setName(verdict[0]);
    report(...verdict);
  };
  return <RegUsernameInput defaultValue={name} setUsernameValid={keep} />;
}

beforeEach(() => {
  // The reset also drops one-time answers left over from a previous test; after it, every name is
  // free by default.
  ask.mockReset().mockResolvedValue(true);
  report.mockReset();
  store.dispatch(setUserData({ username: 'jane' }));
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <Form />
      </AppearanceProvider>
    </Provider>,
  );
});

test('asks the service only about names that can be refused', async () => {
  // The empty name comes last: the field starts out empty, and React ignores a change event that
  // leaves the value as it was.
  for (const [name, isValid] of [
    ['login', false],
    ['jane', true],
    ['', true],
  ] as const) {
    await type(name);
    expect(report).toHaveBeenLastCalledWith(name, isValid);
  }
  expect(ask).not.toHaveBeenCalled();
  // The lookup of reserved names is case-sensitive, so "Login" passes it and goes to the service,
  // which accepts it.
  await type('Login');
  expect(report).toHaveBeenLastCalledWith('Login', true);
});

test('holds on to the newest name, whatever answer comes last', async () => {
  let answerLate = (_isAvailable: boolean) => {};
  // Only the request for "ja" is held back. "jan" gets the default answer at once, so the refusal
  // of "ja" arrives last and must be dropped.
  ask.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  await type('ja');
  expect(report).toHaveBeenLastCalledWith('ja', false);
  await type('jan');
  await act(async () => answerLate(false));
  expect(report).toHaveBeenLastCalledWith('jan', true);
  expect(screen.queryByText(/taken/)).toBeNull();
});

test('a refusal that the person wiped away by entering the field comes back on leaving it', async () => {
  ask.mockResolvedValue(false);
  await type('john');
  expect(screen.getByText(/username is taken/)).toBeTruthy();
  fireEvent.focus(field());
  expect(screen.queryByText(/taken/)).toBeNull();
  await act(async () => void fireEvent.blur(field()));
  expect(screen.getByText(/username is taken/)).toBeTruthy();
});

test('a name that the service didn’t judge stands in nobody’s way, and is asked about again', async () => {
  ask.mockResolvedValueOnce(undefined);
  await type('john');
  expect(report).toHaveBeenLastCalledWith('john', true, expect.any(Function));
  // The second argument of the request tells whether an alert may be shown. It is read from the
  // latest call each time, so further down it belongs to the request made on blur.
  const mayAlert = () => ask.mock.lastCall![1]!();
  expect(mayAlert()).toBe(false);
  // Has to be taken before `mockClear` below forgets the recorded calls.
  const confirm = report.mock.lastCall![2] as () => Promise<boolean>;

  // Pressing the form's button blurs the field first: only one request, and the button stays enabled.
  ask.mockResolvedValue(false);
  report.mockClear();
  let isFree: boolean | undefined;
  await act(async () => {
    fireEvent.blur(field());
    expect(report).not.toHaveBeenCalled();
    isFree = await confirm();
  });
  expect(mayAlert()).toBe(true);
  expect(isFree).toBe(false);
  // One request from typing and one from the blur; `confirm` joined the latter, which was still
  // pending.
  expect(ask).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenLastCalledWith('john', false);
  expect(screen.getByText(/username is taken/)).toBeTruthy();
});
