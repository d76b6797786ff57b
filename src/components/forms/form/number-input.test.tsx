import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { AppearanceProvider } from '@/theme/appearance';

import { NumberInput } from './number-input';

function Form({ stored }: { stored: string }) {
  const [price, setPrice] = useState(stored);
  return (
    <>
      <NumberInput label="Price" value={price} onChangeText={setPrice} />
      <output>{price}</output>
    </>
  );
}

test.each([
  ['', '12.50', '12'],
  ['', '1,200', '1200'],
  ['', '1,200.50', '1200'],
  ['', '-4x5', '45'],
  ['', '007', '7'],
  ['', '0.5', '0'],
  ['12.5', '', '12.5'],
])('over %j, %j typed key by key is %s', (stored, typed, price) => {
  render(<Form stored={stored} />, { wrapper: AppearanceProvider });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  for (const key of typed) fireEvent.change(field, { target: { value: field.value + key } });
  expect(screen.getByRole('status').textContent).toBe(price);
  fireEvent.blur(field);
  expect(field.value).toBe(price);
});

test('the first digit can be replaced', () => {
  render(<Form stored="1000" />, { wrapper: AppearanceProvider });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, { target: { value: field.value.slice(1) } });
  fireEvent.change(field, { target: { value: `2${field.value}` } });
  expect(screen.getByRole('status').textContent).toBe('2000');
});
