import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { AppearanceProvider } from '@/theme/appearance';

import { RegInput } from './reg-input';
import { RegValidInput } from './reg-valid-input';

const field = () => screen.getByLabelText<HTMLInputElement>(/^(Password|City)/, { selector: 'input' });
const type = (value: string) => fireEvent.change(field(), { target: { value } });

test('the mask of a kept password gives way to a new one and comes back for none', () => {
  function Form() {
    const [password, setPassword] = useState('******');
    return (
      <RegInput
        label="Password"
        type="password"
        defaultPassword="******"
        alwaysOnIcon
        value={password}
        onChangeText={setPassword}
      />
    );
  }
  render(<Form />, { wrapper: AppearanceProvider });
  const shown = () => [field().type, field().value];

  fireEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(shown()).toEqual(['text', '']);
  expect(document.activeElement).toBe(field());
  fireEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(shown()).toEqual(['password', '******']);
});

test('a name is judged while it is typed, and again on leaving the field', () => {
  const report = jest.fn();
  const onTyping = [
    ['@', false, /at least 3 characters/],
    ['ab@c', false, /can not contain/],
    ['abcdef', false, /length exceeded/],
    ['abc', true, undefined],
    ['', false, /at least 3 characters/],
  ] as const;
  render(<RegValidInput type="city" maxLength={5} setFieldValid={report} />, { wrapper: AppearanceProvider });
  for (const [text, isValid, error] of onTyping) {
    type(text);
    expect(report).toHaveBeenLastCalledWith(text, isValid);
    if (error) expect(screen.getByText(error)).toBeTruthy();
    else expect(screen.queryByText(/characters|contain|exceeded/)).toBeNull();
  }

  fireEvent.blur(field());
  expect(screen.getByText('Required field')).toBeTruthy();
  fireEvent.focus(field());
  expect(screen.queryByText('Required field')).toBeNull();
  expect(report).toHaveBeenCalledTimes(onTyping.length);
});
