/*
 * Checks that group ids end up as text and display ids as numbers, whichever kind was sent.
 */
import { readDisplayGroup } from './read-displays';

test('ids are compared, so they have one type', () => {
  const sent = { id: 71, name: {}, devices: [{ id: '5', name: 7, location: {} }, { name: 'No id' }, 'text'] };
  expect(readDisplayGroup(sent)).toEqual({ id: '71', devices: [{ id: 5, name: '7' }] });
  expect(readDisplayGroup({ id: '71', devices: null })?.devices).toEqual([]);
});
