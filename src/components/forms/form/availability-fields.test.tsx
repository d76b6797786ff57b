/*
 * Runs the two sign-up inputs against a mocked account API whose answers arrive when the test
 * chooses. Requests stay pending until a test resolves them by the text they asked about, so late,
 * reversed and failed answers can be played through. What a field tells its form is read from the
 * last call of the report mock, a pair of text and validity, and error messages are looked up on
 * the screen. Both groups set up fresh mocks before each test, because the mocks are shared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { isEmailAvailable, isUrlAvailable } from '@/api/account';
import { getSmallUrl } from '@/environment/environment';
import { AppearanceProvider } from '@/theme/appearance';

import { RegEmailInput } from './reg-email-input';
import { RegUrlInput } from './reg-url-input';

jest.mock('@/api/account', () => ({ isEmailAvailable: jest.fn(), isUrlAvailable: jest.fn() }));

/** Lets the test resolve a field's requests at any time and in any order. */
function answerLater(ask: unknown) {
  // Pending resolvers by requested text. Asking about the same text again replaces the earlier
  // resolver, so an answer goes to the newest request.
  const answers = new Map<string, (answer: unknown) => void>();
  (ask as jest.Mock)
    .mockReset()
    .mockImplementation((text: string) => new Promise((resolve) => answers.set(text, resolve)));
  // Fails if the text was never asked about, so an awaited answer also proves that the request was
  // sent. The async act lets the field handle the answer before the test goes on.
  return (text: string, answer: unknown) => act(async () => answers.get(text)!(answer));
}

const field = () => screen.getByRole('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const leave = () => fireEvent.blur(field());
const show = (element: React.ReactElement) => render(element, { wrapper: AppearanceProvider });

describe('the e-mail field', () => {
  const report = jest.fn();
  let answer: ReturnType<typeof answerLater>;

  beforeEach(() => {
    report.mockReset();
    answer = answerLater(isEmailAvailable);
    show(<RegEmailInput setEmailValid={report} />);
  });

  test('passes a free address, until the next edit', async () => {
    type(' jane@example.org ');
    leave();
    // The spaces around the typed text are gone, and the address counts as invalid while the
    // request is pending.
    expect(report).toHaveBeenLastCalledWith('jane@example.org', false);
    await answer('jane@example.org', true);
    expect(report).toHaveBeenLastCalledWith('jane@example.org', true);
    // A second blur must not take the verdict back: the address stays valid without another
    // answer.
    leave();
    expect(report).toHaveBeenLastCalledWith('jane@example.org', true);
    type('jane@example.or');
    expect(report).toHaveBeenLastCalledWith('jane@example.or', false);
  });

  test('drops an answer about a text that is no longer there', async () => {
    type('jane@example.org');
    leave();
    type('john@example.org');
    // This answer is about jane while the field holds john, so it must not make john valid.
    await answer('jane@example.org', true);
    expect(report).toHaveBeenLastCalledWith('john@example.org', false);
    leave();
    // An undefined answer means neither free nor taken, so no error appears, and the next blur has
    // to ask again.
    await answer('john@example.org', undefined);
    expect(screen.queryByText(/already in use/)).toBeNull();
    leave();
    await answer('john@example.org', false);
    expect(screen.getByText(/already in use/)).toBeTruthy();
  });

  test('asks nobody about a text that is no address', () => {
    type('jane@');
    leave();
    expect(screen.getByText(/format doesn't look right/)).toBeTruthy();
    expect(isEmailAvailable).not.toHaveBeenCalled();
  });
});

describe('the personal address field', () => {
  const prefix = `${getSmallUrl()}/`;
  const report = jest.fn();
  let answer: ReturnType<typeof answerLater>;

  beforeEach(() => {
    report.mockReset();
    answer = answerLater(isUrlAvailable);
  });

  test('keeps the newest text whatever order the answers come in', async () => {
    show(<RegUrlInput setURLValid={report} currentUrl="jane" initialValue="jane" isFromEdit />);
    type(`${prefix}jan`);
    type(`${prefix}ja`);
    // The text typed last is answered first; the later refusal of "jan" must not touch the verdict
    // on "ja".
    await answer('ja', { available: true });
    await answer('jan', { available: false });
    expect(report).toHaveBeenLastCalledWith('ja', true);
    expect(screen.queryByText(/link is taken/)).toBeNull();
    leave();
    expect(report).toHaveBeenLastCalledWith('ja', true);

    type(`${prefix}jane`);
    // The person's current address is valid without a request, so the count stays at the two for
    // "jan" and "ja".
    expect(report).toHaveBeenLastCalledWith('jane', true);
    expect(isUrlAvailable).toHaveBeenCalledTimes(2);
  });

  test('takes a suggestion in place of a proposal of the form, never of what a person typed', async () => {
    const reply = { available: false, suggestions: ['jane-doe-2'] };
    const { rerender } = show(<RegUrlInput setURLValid={report} />);
    // A proposal that can't be an address is neither reported nor asked about.
    rerender(<RegUrlInput setURLValid={report} settedValue="jané" />);
    expect(report).not.toHaveBeenCalled();
    rerender(<RegUrlInput setURLValid={report} settedValue="jane-doe" />);
    await answer('jane-doe', reply);
    expect(report).toHaveBeenLastCalledWith('jane-doe-2', true);
    expect(field()).toHaveProperty('value', `${prefix}jane-doe-2`);
    // Pressing the form's button blurs the field; the button must stay enabled.
    leave();
    expect(report).toHaveBeenLastCalledWith('jane-doe-2', true);

    // The same text and the same reply as above, but typed: now the suggestion is not taken and
    // the error shows.
    type(`${prefix}jane-doe`);
    leave();
    await answer('jane-doe', reply);
    expect(report).toHaveBeenLastCalledWith('jane-doe', false);
    expect(screen.getByText(/link is taken/)).toBeTruthy();
  });

  test('refuses what can be no address without asking', () => {
    show(<RegUrlInput setURLValid={report} />);
    for (const [slug, reason] of [
      ['jane doe', /small letters/],
      ['login', /link is taken/],
    ] as const) {
      type(prefix + slug);
      leave();
      expect(screen.getByText(reason)).toBeTruthy();
    }
    // Deletes the slash at the end of the prefix; the field puts the prefix back whole.
    type(prefix.slice(0, -1));
    expect(field()).toHaveProperty('value', prefix);
    expect(isUrlAvailable).not.toHaveBeenCalled();
  });
});
