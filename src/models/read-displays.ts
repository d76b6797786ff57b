/*
 * Turns raw values into displays and groups of displays. The fields are converted first and the id
 * is checked afterwards, so an id that was sent but can't be read rejects the record too.
 */
import type { DisplayDevice, DisplayGroup } from './display';
import { readFields, readFlag, readListOf, readNumber, readText, type Read } from './read-fields';

const withId =
  <Entry extends { id: unknown }>(read: Read<Entry>): Read<Entry> =>
  (value) => {
    const entry = read(value);
    return entry?.id === undefined ? undefined : entry;
  };

/** Undefined without an id, as for a group. */
export const readDisplay: Read<DisplayDevice> = withId(
  readFields<DisplayDevice>(
    {
      id: readNumber,
      name: readText,
      location: readText,
      player_type: readText,
      created: readText,
      last_accessed: readText,
      is_online: readFlag,
    },
    { name: '' },
  ),
);

/**
 * A display without an id is missing from `devices`, but doesn't cost the group.
 */
export const readDisplayGroup: Read<DisplayGroup> = withId(
  readFields<DisplayGroup>(
    { id: readText, name: readText, devices: readListOf(readDisplay) },
    { devices: [] },
  ),
);
