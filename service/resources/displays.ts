import type { DeviceCurrentStatus, PlayerDeviceSettings, QueueSection } from '@/models/display';
import type { RemoteCommand } from '@/models/remote-commands';
import type { StoredTvSettings } from '@/models/tv-settings';

import {
  isTvApp,
  presentDisplay,
  unpair,
  type ContentChoice,
  type StoredDisplay,
} from '../displays/displays';
import { playOwnersArt } from '../displays/first-content';
import { tvLibrary } from '../displays/library';
import { followContent, followPreset, obeyWord, readContent } from '../displays/older-player';
import { reportOf } from '../displays/player-clock';
import { playersOf, readPlaylist } from '../displays/player-list';
import { reactions } from '../displays/reactions';
import { appearanceOf, originOf, rewriteQueue, toDeed, type TvCommandData } from '../displays/tv-app';
import { Refusal, refusal, type Call, type Endpoints, type Service } from '../http/call';
import type { Account } from '../world/members';
import { toServiceTime } from '../world/members';
import { presentArtworks, presentChannel } from '../world/present';

const TV_STORAGE = 16 * 1024 ** 3;
/** Restart time of an older player, in milliseconds. */
const RESTART = 5000;
/** Time from pairing until the display's app is ready, in milliseconds. */
const START_UP = 5000;

type ContentRequest = Omit<ContentChoice, 'selectedChannelIds' | 'selectedCollectionIds' | 'distributed'> & {
  deviceId: number;
  groupId: string;
  channelIds: number[];
  collectionIds: number[];
  isDistributed: boolean;
};

/** The displays of a member: their list, settings, content and status, and the commands that they obey. */
export function displays({ world, hub }: Service): Endpoints {
  const ownDisplay = (call: Call, id: unknown) => {
    const display = world.displays.get(Number(id));
    return display?.owner === call.member.user.id ? display : undefined;
  };
  const ownGroup = (call: Call, id: unknown) =>
    world.groups.find((group) => group.id === String(id) && group.owner === call.member.user.id);

  const { tellSoon, actLater } = reactions(hub);

  const chooseContent = (display: StoredDisplay, content: ContentChoice) => {
    display.content = content;
    display.player.reports++;
    tellSoon('updateContentSettings', display);
    actLater(display, () => (followContent(world, display) ? ['updateStatus'] : []));
  };

  const saveSettings = (display: StoredDisplay, settings: StoredDisplay['settings']) => {
    display.settings = settings;
    tellSoon('updateSettings', display);
    if (!isTvApp(display)) actLater(display, () => (followPreset(world, display) ? ['updateStatus'] : []));
  };

  /** Out of contact until it has restarted. */
  const restart = (display: StoredDisplay) => {
    display.isSilent = true;
    display.device.last_accessed = toServiceTime(new Date());
    setTimeout(() => {
      display.isSilent = false;
      tellSoon('updateStatus', display);
    }, RESTART).unref();
  };

  /** After pairing, a TV app has no version and an older player no playlist until it is ready. */
  const startUp = (display: StoredDisplay, owner: Account) => {
    const { readyAfter = START_UP } = display;
    const { Info } = display.settings;
    const version = Info.AppVersion;
    if (isTvApp(display)) delete Info.AppVersion;
    else display.player.isStarting = true;
    if (readyAfter === null) return;
    setTimeout(() => {
      if (isTvApp(display)) {
        Info.AppVersion = version;
        tellSoon('updateSettings', display);
        return actLater(display, () => playOwnersArt(world, display, owner));
      }
      display.player.isStarting = false;
      obeyWord(world, display, 'Resume');
      tellSoon('updateStatus', display);
    }, readyAfter).unref();
  };

  const list = (call: Call) => {
    const own = [...world.displays.values()].filter(({ owner }) => owner === call.member.user.id);
    const groups = [
      { id: '0', name: undefined },
      ...world.groups.filter(({ owner }) => owner === call.member.user.id),
    ];
    return groups.map(({ id, name }) => ({
      id,
      name,
      devices: own.filter(({ group }) => group === id).map(presentDisplay),
    }));
  };

  const status = (display: StoredDisplay): DeviceCurrentStatus => {
    const { last_accessed, is_online } = presentDisplay(display);
    if (!isTvApp(display)) {
      const { player } = display;
      return {
        last_accessed,
        current_status: {
          ...player.status,
          Playlist: player.isStarting ? undefined : readPlaylist(world, display),
          ETAG: `${display.device.id}-${player.reports}`,
          FreeStorageBytes: 9 * 1024 ** 3,
          UsedStorageBytes: 7 * 1024 ** 3,
        },
      };
    }
    const { tv } = display;
    const used = [...tv.downloads.values()].reduce((sum, size) => sum + size, 0);
    return {
      last_accessed,
      is_online,
      current_status: {
        currentArtwork: tv.artwork,
        currentChannel: typeof tv.channel === 'number' ? tv.channel : undefined,
        originalArtworkChannelID: originOf(tv),
        isPaused: tv.isPaused,
        repeatMode: appearanceOf(display).playbackMode as string,
        appVersion: (display.settings as StoredTvSettings).Info.AppVersion,
        currentSchedule: tv.preset,
      },
      downloads: {
        downloads: [...tv.downloads].map(([artworkID, fileSize]) => ({
          artworkID,
          fileSize,
          status: 'Downloaded',
        })),
        storage: { totalSpace: TV_STORAGE, freeSpace: TV_STORAGE - used },
      },
    };
  };

  /** The ids that a command is for: a list or one id in the JSON field, else a string such as "1,2". */
  const addressed = (call: Call) => {
    const { deviceIds } = call.json<{ deviceIds: number | number[] }>();
    return [deviceIds ?? call.field('deviceIds')?.split(',') ?? []]
      .flat()
      .flatMap((id) => ownDisplay(call, id) ?? []);
  };

  const toChoice = (request: Partial<ContentRequest>): ContentChoice => ({
    selectedChannelIds: (request.channelIds ?? []).map(Number),
    selectedCollectionIds: (request.collectionIds ?? []).map(Number),
    displayPortfolio: Boolean(request.displayPortfolio),
    displayVault: Boolean(request.displayVault),
    displayWishlist: Boolean(request.displayWishlist),
  });

  const isFull = (call: Call) => call.query('load') === '1';

  return {
    'POST /devices/getDevicesAndGroupsByUser': (call) => ({ data: { devices: list(call) } }),

    'POST /devices/attachDevice': (call) => {
      const { deviceId, deviceCode, deviceName } = call.json<{
        deviceId: string;
        deviceCode: string;
        deviceName: string;
      }>();
      const display = world.displays.get(Number(deviceId));
      if (!display || display.pairingCode !== String(deviceCode)) {
        return refusal('No display with this ID and code is waiting to be paired.');
      }
      if (display.owner) return refusal('This display is already paired.');
      display.owner = call.member.user.id;
      display.device.name = deviceName ?? 'My New Display';
      display.settings.Info.name = display.device.name;
      tellSoon('updateList', display);
      startUp(display, call.member);
      return {
        data: {
          ...presentDisplay(display),
          // Only the list of displays has `is_online`.
          is_online: undefined,
          ...(!isTvApp(display) && { device_settings: JSON.stringify(display.settings) }),
        },
      };
    },
    'POST /devices/deleteGroupsAndDevices': (call) => {
      const { groupsId = [], devicesId = [] } = call.json<{ groupsId: string[]; devicesId: number[] }>();
      devicesId
        .flatMap((id) => ownDisplay(call, id) ?? [])
        .forEach((display) => {
          tellSoon('deviceDeleted', { ...display });
          unpair(display);
        });
      groupsId
        .flatMap((id) => ownGroup(call, id) ?? [])
        .forEach((group) => {
          world.groups.splice(world.groups.indexOf(group), 1);
          world.displays.forEach((display) => {
            if (display.group === group.id) display.group = '0';
          });
          hub.tell('updateList', { userId: group.owner });
        });
      return {};
    },

    'POST /users/registerRemoteForUser': (call) => ({
      data: call.json<{ verificationCode: string }>().verificationCode
        ? { DeviceKeepAliveIntervalInSeconds: 60 }
        : { RemoteKeepAliveIntervalInSeconds: 60 },
    }),
    'POST /users/unregisterRemoteForUser': () => ({}),

    'POST /devices/getDeviceSettings': (call) => ({
      settings: ownDisplay(call, call.field('deviceId'))?.settings,
    }),
    'POST /devices/saveDeviceSettings': (call) => {
      const { deviceId, settings } = call.json<{ deviceId: number; settings: StoredDisplay['settings'] }>();
      const display = ownDisplay(call, deviceId);
      if (!display || !settings) return refusal('This display is not yours.');
      saveSettings(display, settings);
      const { name, location } = settings.Info as PlayerDeviceSettings['Info'];
      Object.assign(display.device, name && { name }, location !== undefined && { location });
      return { settings };
    },
    'POST /devices/getGroupSettings': (call) => ({
      settings: ownGroup(call, call.field('groupId'))?.settings,
    }),
    'POST /devices/saveGroupSettings': (call) => {
      const { groupId, settings } = call.json<{ groupId: string; settings: PlayerDeviceSettings }>();
      const group = ownGroup(call, groupId);
      if (!group || !settings) return refusal('This group is not yours.');
      group.settings = settings;
      group.name = settings.Info.name ?? group.name;
      playersOf(world, group.id).forEach((display) => {
        // `Info` belongs to each player: its name and device data.
        saveSettings(display, { ...settings, Info: (display.settings as PlayerDeviceSettings).Info });
      });
      return { settings };
    },

    'POST /devices/getDeviceContent': (call) => {
      const display = ownDisplay(call, call.field('deviceId'));
      return display
        ? { data: readContent(world, call.member.user.id, display.content, isFull(call)) }
        : refusal('This display is not yours.');
    },
    'POST /devices/getGroupContent': (call) => {
      const group = ownGroup(call, call.field('groupId'));
      return group
        ? { data: readContent(world, group.owner, group.content, isFull(call)) }
        : refusal('This group is not yours.');
    },
    'POST /devices/updateDeviceContent': (call) => {
      const request = call.json<ContentRequest>();
      const display = ownDisplay(call, request.deviceId);
      if (!display) return refusal('This display is not yours.');
      chooseContent(display, toChoice(request));
      return {};
    },
    'POST /devices/updateGroupContent': (call) => {
      const request = call.json<ContentRequest>();
      const group = ownGroup(call, request.groupId);
      if (!group) return refusal('This group is not yours.');
      group.content = { ...toChoice(request), distributed: Boolean(request.isDistributed) };
      playersOf(world, group.id).forEach((display) => {
        chooseContent(display, toChoice(request));
      });
      return {};
    },
    'POST /devices/getDeviceCurrentStatus': (call) => {
      const display = ownDisplay(call, call.field('deviceId'));
      return display ? { status: status(display) } : refusal('This display is not yours.');
    },

    'POST /player/notifyPlayerDevices/:command': (call) => {
      addressed(call).forEach((display) => {
        const command = call.param('command');
        if (/^(Restart|Reboot)/.test(command)) return restart(display);
        actLater(display, () => {
          const isListNew = obeyWord(world, display, command);
          if (isListNew || command.startsWith('UpdateStatus')) return ['updateStatus'];
          tellSoon('updateStatusRealTime', display, reportOf(display));
          return [];
        });
      });
      return {};
    },

    'POST /devices/sendMessageToNotificationsChannel': (call) => {
      const {
        deviceId,
        command,
        data = {},
      } = call.json<{ deviceId: number; command: string; data: TvCommandData }>();
      const display = ownDisplay(call, deviceId);
      if (!display) throw new Refusal('This display is not yours.', 404);
      actLater(display, toDeed(display, command as RemoteCommand, data, tvLibrary(world, call.member)));
      return {};
    },
    'POST /devices/getQueueData': (call) => {
      const display = ownDisplay(call, call.field('deviceId'));
      const queueData = display?.tv.queue.map((section): QueueSection => {
        const channel = section.channelID ? world.channels.get(section.channelID) : undefined;
        return {
          ...section,
          ...(channel && { channelData: presentChannel(world, channel, call.member) }),
          artworks: section.artworks.map((entry) => ({
            ...entry,
            artworkData: presentArtworks(world, [entry.artworkID], call.member)[0],
            downloaded: display.tv.downloads.has(entry.artworkID),
          })),
        };
      });
      return { queueData: queueData ?? [] };
    },
    'POST /devices/setQueuePlaylist': (call) => {
      const display = ownDisplay(call, call.field('deviceId'));
      if (!display) return refusal('This display is not yours.');
      rewriteQueue(display.tv, JSON.parse(call.field('queuePlaylist') ?? '[]') as QueueSection[]);
      // The phone that wrote the queue has it already.
      tellSoon('updateDeviceQueue', display, {}, call.field('updaterRemoteId'));
      tellSoon('updateCurrentStatus', display);
      return { queue: JSON.stringify(display.tv.queue) };
    },
  };
}
