import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { toStoredPhone } from '@/models/phone-number';
import { AppearanceProvider } from '@/theme/appearance';

import { PhoneNumberInput } from './phone-number-input';

const WINDOW = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** A form that renders the values it would store. */
function Form({ stored }: { stored?: string }) {
  const [number, setNumber] = useState('');
  const [callingCode, setCallingCode] = useState('');
  return (
    <SafeAreaProvider initialMetrics={WINDOW}>
      <PhoneNumberInput
        title="Phone"
        initialPhoneNumber={stored}
        value={number}
        onValueChange={setNumber}
        onCountryCollingCodeChange={setCallingCode}
      />
      <output>{toStoredPhone(callingCode, number)}</output>
    </SafeAreaProvider>
  );
}

const open = async (stored?: string) => {
  render(<Form stored={stored} />, { wrapper: AppearanceProvider });
  return screen.findByRole('textbox');
};
const result = () => screen.getByRole('status').textContent;

test('a number is stored with the calling code that the field shows, touched or not', async () => {
  const field = await open();
  expect(screen.getByRole('button', { name: /\+1$/ })).toBeTruthy();
  fireEvent.change(field, { target: { value: '(202) 555-0123' } });
  expect(result()).toBe('12025550123');
});

test('a stored number stays as it is until the person changes its country', async () => {
  await open('442079460123');
  await waitFor(() => expect(result()).toBe('442079460123'));
  fireEvent.click(screen.getByRole('button', { name: /\+44$/ }));
  fireEvent.click(await screen.findByRole('radio', { name: /^Albania/ }));
  expect(result()).toBe('3552079460123');
});

test.each([true, false])('a country can be chosen after its number; left before: %s', async (isLeft) => {
  const field = (await open()) as HTMLInputElement;
  fireEvent.change(field, { target: { value: '0701740688' } });
  if (isLeft) fireEvent.blur(field);
  fireEvent.click(screen.getByRole('button', { name: /\+1$/ }));
  fireEvent.click(await screen.findByRole('radio', { name: /^Albania/ }));
  expect(result()).toBe('355701740688');
  fireEvent.blur(field);
  expect(result()).toBe('355701740688');
});

test('a wrong country chosen by mistake cuts nothing off for the right one', async () => {
  await open('390612345678');
  await waitFor(() => expect(result()).toBe('390612345678'));
  for (const country of ['Germany', 'Italy']) {
    fireEvent.click(screen.getByRole('button', { name: /\+\d+$/ }));
    await waitFor(() => expect(screen.getAllByRole('textbox')).toHaveLength(2));
    fireEvent.change(screen.getAllByRole('textbox')[1], { target: { value: country } });
    fireEvent.click(screen.getByRole('radio'));
  }
  expect(result()).toBe('390612345678');
});

test('a deletion that leaves "00" in front makes no international number', async () => {
  const field = await open('46701740688');
  await waitFor(() => expect(result()).toBe('46701740688'));
  for (const value of ['0801740605', '001740605', '0701740605'])
    fireEvent.change(field, { target: { value } });
  expect(result()).toBe('46701740605');
});

test.each(['+49 30 123456', '(+49) 30 123456', '\u202d+49 30 123456\u202c'])(
  'a pasted international number brings its calling code along: %j',
  async (value) => {
    fireEvent.change(await open(), { target: { value } });
    expect(result()).toBe('4930123456');
  },
);

test.each([
  ['+44 20 7946 0123', '442079460123'],
  ['0044 (0)20 7946-0123', '442079460123'],
  ['+39 06 1234 5678', '390612345678'],
  ['+1 (202) 555-0123', '12025550123'],
  ['011 44 20 7946 0123', '442079460123'],
  ['(٢٠٢) ٥٥٥-٠١٢٣', '12025550123'],
  ['070-174 06 88', '46701740688', '46812345678'],
])(
  'typed key by key, %s is stored as %s, also before the field is left',
  async (typed, stored, before = '') => {
    const field = (await open(before)) as HTMLInputElement;
    fireEvent.change(field, { target: { value: '' } });
    for (const key of typed) fireEvent.change(field, { target: { value: field.value + key } });
    expect(result()).toBe(stored);
    fireEvent.blur(field);
    expect(result()).toBe(stored);
    expect(stored.endsWith(field.value)).toBe(true);
  },
);
