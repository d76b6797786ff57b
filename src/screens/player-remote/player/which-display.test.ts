/*
 * Checks which answer whichDisplay gives for a steered display and a list, one case for each row
 * of a table, and then the case in which the last steered display is gone as well.
 */
import type { DisplayDevice } from '@/models/display';

import { whichDisplay } from './which-display';

const display = (id: number, platform: DisplayDevice['platform'] = 'tizen') => ({ id, name: '', platform });
/**
 * Display 1 is listed as a TV app, while display() makes tizen players by default, so display(1)
 * is a steered record that the list contradicts.
 */
const groups = [
  { id: '0', devices: [display(1, 'tvOS'), display(2)] },
  { id: '7', name: 'Gallery', devices: [display(3, 'minix')] },
];

test.each([
  ['a listed player', display(2), groups, { is: 'right' }],
  ['no list yet', display(9), null, { is: 'right' }],
  ['nothing steered', {}, groups, { is: 'right' }],
  ['a group', { id: '7', devices: [display(3)] }, groups, { is: 'group' }],
  [
    'a player that was replaced by a TV app',
    display(1),
    groups,
    { is: 'tvApp', display: display(1, 'tvOS') },
  ],
  [
    'a TV app before the list is there',
    display(1, 'tvOS'),
    null,
    { is: 'tvApp', display: display(1, 'tvOS') },
  ],
  [
    'a player that has gone',
    display(9),
    groups,
    { is: 'other', display: { ...display(3, 'minix'), groupName: 'Gallery' } },
  ],
  ['no display at all', display(9), [{ id: '0', devices: [] }], { is: 'none' }],
])('%s', (_, current, list, answer) => {
  // Display 3 is the last steered one in each row, so the unlisted display 9 is answered with 3
  // and the name of its group.
  expect(whichDisplay(current, list, { id: 3 })).toEqual(answer);
});

test('the first display takes the place of one that has gone, when the last one has gone, too', () => {
  expect(whichDisplay(display(9), groups, { id: 8 })).toEqual({ is: 'other', display: display(1, 'tvOS') });
});
