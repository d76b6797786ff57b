import { render, screen } from '@testing-library/react';

import { Text } from './text';

test('a name begins on the left whatever its script, unless it is centred', () => {
  render(
    <>
      <Text>ميكا هوشينو</Text>
      <Text style={{ textAlign: 'center' }}>נועה</Text>
    </>,
  );
  const side = (name: string) => getComputedStyle(screen.getByText(name)).textAlign;
  expect([side('ميكا هوشينو'), side('נועה')]).toEqual(['left', 'center']);
});
