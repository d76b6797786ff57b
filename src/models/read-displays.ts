import { readEntries } from '@/platform/sent-json';

import type { DisplayDevice, DisplayGroup } from './display';
import { isNamedGroup } from './display-groups';
import { detectTVType, isKnownPlatform } from './display-platforms';
import { readFields, readFlag, readListOf, readNumber, readText, type Read } from './read-fields';

const withId =
  <Entry extends { id: unknown }>(read: Read<Entry>): Read<Entry> =>
  (value) => {
    const entry = read(value);
    return entry?.id === undefined ? undefined : entry;
  };

const readSent = withId(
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
 * Some records name no platform. Only TV apps report whether they are online, and the displays of one group are mostly
 * of the same make.
 */
function withPlatform(display: DisplayDevice, mates: DisplayDevice[] = []): DisplayDevice {
  if (isKnownPlatform(display.platform)) return display;
  const isTvApp = display.is_online !== undefined;
  const makes = new Set(
    mates
      .map(({ platform }) => platform)
      .filter((make) => isKnownPlatform(make) && detectTVType(make).isNewTVPlatform === isTvApp),
  );
  const [make] = makes.size === 1 ? makes : [];
  const platform = make ?? (isTvApp ? 'otherTV' : undefined);
  return platform ? { ...display, platform } : display;
}

/** Undefined without an id, as for a group. */
export const readDisplay: Read<DisplayDevice> = (value) => {
  const display = readSent(value);
  return display && withPlatform(display);
};

const readSentGroup = withId(
  readFields<DisplayGroup>({ id: readText, name: readText, devices: readListOf(readSent) }, { devices: [] }),
);

export const readDisplayGroup: Read<DisplayGroup> = (value) => {
  const group = readSentGroup(value);
  if (!group) return undefined;
  const mates = isNamedGroup(group) ? group.devices : [];
  return { ...group, devices: readEntries(group.devices, (display) => withPlatform(display, mates)) };
};
