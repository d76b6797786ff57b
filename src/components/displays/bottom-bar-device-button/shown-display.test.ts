/*
 * Checks which display is picked for the bottom bar and which line of text describes it. Both
 * tables work on plain objects, without a store or rendering.
 */
import type { DisplayDevice, DisplayGroup } from '@/models/display';

import { findShownDisplay } from './shown-display';
import { getStatusLine } from './status-line';

/**
 * The name defaults to the id as text, so the first case can tell the listed record, '2', from the
 * outdated 'Old name'.
 */
const display = (id: number, fields = {}) =>
  ({ id, name: `${id}`, platform: 'tizen', ...fields }) as DisplayDevice;
const gallery: DisplayGroup = { id: '7', name: 'Gallery', devices: [display(3)] };
/**
 * Display 3 is only in the gallery and 9 is nowhere, so the recent ids [9, 3] have to skip 9 and
 * still find 3.
 */
const groups: DisplayGroup[] = [{ id: '0', devices: [display(1), display(2)] }, gallery];

test.each([
  ['the steered one, by its newest record', { id: 2, name: 'Old name' }, [1], { id: 2, name: '2' }],
  ['a steered group, with who belongs to it now', { ...gallery, devices: [] }, [1], gallery],
  ['the last used one that is still there', {}, [9, 3], { id: 3 }],
  ['any other', {}, [], { id: 1 }],
])('shows %s', (_, current, recent, shown) => {
  expect(findShownDisplay(groups, current, recent)).toMatchObject(shown);
});

const artwork = { id: 1, title: 'Undertow', artist: 'Noa Lindqvist', thumbnail: '' };

test.each([
  [{ isSteered: false, isOnline: true, artwork }, 'Click to Control'],
  [{ isSteered: true, isOnline: true, artwork }, 'Noa Lindqvist, Undertow'],
  [{ isSteered: true, isOnline: true }, 'Queue is Empty'],
  [{ isSteered: true, isOnline: false, artwork }, 'Offline...'],
  [
    { isSteered: true, isOnline: false, lastContact: new Date(2023, 8, 3, 21, 40) },
    'Last Seen: Sept 03, 2023 21:40',
  ],
])('%j reads "%s"', (report, line) => expect(getStatusLine(report)).toBe(line));
