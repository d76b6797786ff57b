/*
 * Chooses between the button to add a display, the button of one display and nothing. Both buttons
 * get the same row state, which therefore outlives a switch between them.
 */
import { useRowForm } from '@/components/basics/row-form/use-row-form';
import { useDidUpdate } from '@/hooks/use-did-update';
import { getAllConnectedDevices } from '@/models/display-groups';
import { useAppSelector } from '@/store/hooks';

import { AddDisplayButton } from './add-display-button';
import { DisplayButton } from './display-button';
import { findShownDisplay } from './shown-display';

const ARROW_WIDTH = 10;

export function RecentDeviceButton() {
  const groups = useAppSelector(({ remote }) => remote.devices);
  const current = useAppSelector(({ remote }) => remote.current);
  const recentIds = useAppSelector(({ remote }) => remote.recentDevices);
  const count = getAllConnectedDevices(groups).length;
  const display = findShownDisplay(groups, current, recentIds);
  const row = useRowForm(true, ARROW_WIDTH);
  useDidUpdate(row.keepOpen, [count]);

  // The groups are null until they have loaded, so the add button waits for a list that is known
  // to be empty.
  if (groups && !count) return <AddDisplayButton row={row} />;
  // Only the controlled display is known until the list has loaded.
  return display ? <DisplayButton display={display} count={count} row={row} /> : null;
}
