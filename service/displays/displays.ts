import type { CurrentStatus, DisplayDevice, DisplayPlatform, PlayerDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';

import { daysAgo, toServiceTime } from '../world/members';
import { playerSettings, tvSettings } from './first-settings';
import { PLAYER_KINDS } from './player-kinds';
import { newTvApp, type TvApp } from './tv-app';

/** The content chosen for an older player or a group. */
export interface ContentChoice {
  selectedChannelIds: number[];
  selectedCollectionIds: number[];
  displayPortfolio: boolean;
  displayVault: boolean;
  displayWishlist: boolean;
  distributed?: boolean;
}

/** The state of an older player. */
export interface OlderPlayer {
  status: Pick<
    CurrentStatus,
    'CurItem' | 'CurChannel' | 'CurCollection' | 'CurContentType' | 'IsPaused' | 'IsSidebarOpen'
  >;
  /** Works that the owner took out, as "channel:artwork". */
  hidden: Set<string>;
  /** How often its list has changed. */
  reports: number;
  /** Just paired: has no playlist yet. */
  isStarting?: boolean;
  /** The channel of the current preset. */
  scheduledChannel?: number;
}

export interface StoredDisplay {
  device: DisplayDevice;
  /** The member that it is paired with; none while it shows its code. */
  owner?: number;
  pairingCode: string;
  /** "0" for a display of no group. */
  group: string;
  isOn: boolean;
  /** On, but no longer in contact: its `last_accessed` stays as it is. */
  isSilent?: boolean;
  /** How long its app takes to start once it is paired, in milliseconds; null: it never does. */
  readyAfter?: number | null;
  settings: PlayerDeviceSettings | StoredTvSettings;
  content: ContentChoice;
  player: OlderPlayer;
  tv: TvApp;
}

export interface StoredGroup {
  id: string;
  name: string;
  owner: number;
  settings: PlayerDeviceSettings;
  content: ContentChoice;
}

const TV_APPS: DisplayPlatform[] = ['tvOS', 'webOS', 'androidTV', 'tizenAATV'];

export const isTvApp = ({ device }: StoredDisplay) => TV_APPS.includes(device.platform);

const allContent = (): ContentChoice => ({
  selectedChannelIds: [],
  selectedCollectionIds: [],
  displayPortfolio: true,
  displayVault: true,
  displayWishlist: true,
});

interface NewDisplay {
  id: number;
  name: string;
  platform: DisplayPlatform;
  location?: string;
  owner?: number;
  group?: string;
  isOff?: boolean;
  /** Asks for the code 4321; a TV app can ask for it before changes of its settings only. */
  isLocked?: boolean | 'settings';
  appVersion?: string;
  /** Of an older player. */
  kind?: keyof typeof PLAYER_KINDS;
  /** TV apps only: plays this channel on weekday mornings, */
  morningChannel?: number;
  /** or since an hour ago. */
  channelOfTheDay?: number;
}

function createDisplay({
  id,
  name,
  platform,
  location = '',
  owner,
  group = '0',
  isOff,
  kind,
  ...special
}: NewDisplay): StoredDisplay {
  return {
    device: {
      id,
      name,
      platform,
      location,
      player_type: 'private',
      created: daysAgo(200),
      last_accessed: daysAgo(6),
    },
    owner,
    group,
    isOn: !isOff,
    pairingCode: '1234',
    settings: TV_APPS.includes(platform)
      ? tvSettings(name, platform, special)
      : (kind ? PLAYER_KINDS[kind] : (settings: PlayerDeviceSettings) => settings)(
          playerSettings(name, location, platform, { ...special, isLocked: Boolean(special.isLocked) }),
        ),
    content: allContent(),
    player: { status: { IsPaused: false, IsSidebarOpen: false }, hidden: new Set(), reports: 1 },
    tv: newTvApp(),
  };
}

const HOUSEHOLD: Omit<NewDisplay, 'id'>[] = [
  { name: 'Living Room', platform: 'tvOS', location: 'Home' },
  { name: 'Kitchen', platform: 'webOS', location: 'Home' },
  { name: 'Studio Wall', platform: 'tizenAATV', location: 'Studio' },
  { name: 'Hallway', platform: 'androidTV', location: 'Home', isOff: true },
  { name: 'Browser on the Desk', platform: 'webPlayer', location: 'Studio', kind: 'large' },
  { name: 'Gallery Left', platform: 'tizen', location: 'Gallery', group: '71' },
  { name: 'Gallery Right', platform: 'tizen', location: 'Gallery', group: '71' },
  { name: 'Reception', platform: 'minix', location: 'Office', kind: 'custom' },
  { name: 'Old Frame', platform: 'tizen', location: 'Cellar', isOff: true, kind: 'firstOfItsKind' },
  { name: 'Bedroom', platform: 'tvOS', location: 'Home', isLocked: true },
  { name: 'Foyer', platform: 'tizen', location: 'Office', isLocked: true, kind: 'busy' },
  { name: 'Waiting Room', platform: 'tizen', location: 'Office', appVersion: '0.3.217', kind: 'scheduled' },
  { name: 'Dining Room', platform: 'androidTV', location: 'Home', morningChannel: 2001 },
  { name: 'Guest Room', platform: 'webOS', location: 'Home', appVersion: 'v1.2.1(7)' },
  { name: 'Lobby', platform: 'tizenAATV', location: 'Office', channelOfTheDay: 2001 },
  { name: 'Library', platform: 'tvOS', location: 'Home', isLocked: 'settings' },
  { name: 'Lounge TV', platform: 'tvOS', location: 'Office', group: '72' },
  { name: 'Lounge Frame', platform: 'minix', location: 'Office', group: '72' },
];

const GROUPS = [
  { id: '71', name: 'Gallery' },
  { id: '72', name: 'Lounge' },
];

const PLATFORMS: DisplayPlatform[] = [
  'tvOS',
  'webOS',
  'androidTV',
  'tizenAATV',
  'webPlayer',
  'tizen',
  'minix',
];

/**
 * The displays of two demo members, and one of each platform that waits to be paired: 901 to 907, in the order
 * of the list above, each with the code 1234.
 */
export function createDisplays(owners: number[]) {
  const paired = owners.flatMap((owner) =>
    HOUSEHOLD.map((display, index) =>
      createDisplay({
        ...display,
        id: owner * 100 + index + 1,
        owner,
        group: display.group && `${display.group}${owner}`,
      }),
    ),
  );
  const waiting = PLATFORMS.map((platform, index) =>
    createDisplay({ id: 901 + index, name: 'New display', platform }),
  );
  const groups = owners.flatMap((owner) =>
    GROUPS.map(({ id, name }): StoredGroup => ({
      id: `${id}${owner}`,
      name,
      owner,
      settings: playerSettings(name, name, 'tizen'),
      content: { ...allContent(), distributed: false },
    })),
  );
  return { displays: [...paired, ...waiting], groups };
}

/** Resets the display to its factory state, ready to be paired again. */
export function unpair(display: StoredDisplay) {
  const { device, isOn } = display;
  const { id, platform } = device;
  Object.assign(display, createDisplay({ id, platform, name: 'New display', isOff: !isOn }));
}

/** A display as the list shows it; `last_accessed` is now if it is on and in contact. */
export function presentDisplay(display: StoredDisplay): DisplayDevice {
  const { device, isOn, isSilent } = display;
  return {
    ...device,
    ...(isOn && !isSilent && { last_accessed: toServiceTime(new Date()) }),
    ...(isTvApp(display) && { is_online: isOn }),
  };
}
