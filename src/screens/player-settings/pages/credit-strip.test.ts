/*
 * Checks toggleElement from mode AUTO: adding or removing one of two elements changes only Type,
 * and removing the last changes only Mode.
 */
import { toggleElement, type CreditStrip } from './credit-strip';

test.each([
  ['C Q', 'C', 'Q', 'AUTO'],
  ['C Q', 'Q', 'C', 'AUTO'],
  ['Q', 'C', 'C Q', 'AUTO'],
  ['C', 'Q', 'C Q', 'AUTO'],
  ['C', 'C', 'C', 'NONE'],
  ['Q', 'Q', 'Q', 'NONE'],
] as const)('"%s" without or with %s', (Type, element, type, mode) => {
  const strip = { Mode: 'AUTO', Content: { Type, Url: 'x' } } as CreditStrip;
  expect(toggleElement(strip, element)).toEqual({ Mode: mode, Content: { Type: type, Url: 'x' } });
});
