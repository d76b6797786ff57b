/*
 * Follows one visit to the recipient field: typing, a pause, more typing and a picked suggestion.
 * The contact lookup is mocked and the clock is faked, so the test decides when a pause has
 * passed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { getContacts } from '@/api/transfers';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { RecipientField } from './recipient-field';

jest.mock('@/api/transfers');

const FAULT = /That format doesn't look right/;

function Form() {
  // The field keeps no address of its own, so a picked one reaches the input through this state.
  const [email, setEmail] = useState('');
  return <RecipientField email={email} setEmail={setEmail} />;
}

test('only the newest text is looked up and judged, and a picked address ends the search', async () => {
  jest.useFakeTimers();
  const find = jest.mocked(getContacts).mockResolvedValue(['anna@friends.example']);
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <Form />
      </AppearanceProvider>
    </Provider>,
  );
  const field = screen.getByRole('textbox', { name: 'Send To:' });
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  // The async form also lets the mocked lookup's promise settle, so the state set after it is in
  // place before the checks.
  const pause = () => act(() => jest.advanceTimersByTimeAsync(1000));

  type('a');
  type('an');
  await pause();
  expect(find.mock.calls).toEqual([['an']]);
  expect(screen.getByText(FAULT)).toBeTruthy();

  type('ann');
  // The suggestion still comes from the lookup of 'an', since typing doesn't clear the list.
  fireEvent.click(screen.getByRole('button', { name: 'anna@friends.example' }));
  await pause();
  expect(find).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(FAULT)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
  expect((field as HTMLInputElement).value).toBe('anna@friends.example');
});
