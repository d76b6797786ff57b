import { convertServerSettingsObject } from '@/models/convert-server-settings';
import { isPresetRunning } from '@/models/tv-schedule';
import type { StoredTvSettings } from '@/models/tv-settings';

import type { PushHub } from '../http/push-hub';
import type { World } from '../world/world';
import { isTvApp, type StoredDisplay } from './displays';
import { tvLibrary } from './library';
import { reactions } from './reactions';
import { appearanceOf, channelSection, move, start, type TvLibrary } from './tv-app';

const TICK = 1000;
/** Minimum time per work in seconds, whatever the settings say. */
const SHORTEST = 5;
const DEFAULT_TIME = 60;

/** Starts and ends presets on time; returns the events to send. */
export function followSchedule(display: StoredDisplay, library: TvLibrary): string[] {
  const { tv } = display;
  const { schedule } = convertServerSettingsObject(display.settings as StoredTvSettings);
  const preset = schedule.find((each) => isPresetRunning(each, new Date()));
  const channel = Number(preset?.channels[0]);
  if (preset?.id === tv.preset?.id && String(preset?.channels) === String(tv.preset?.channels)) return [];
  tv.preset = preset ? { id: preset.id, channels: preset.channels } : null;
  if (!channel) return ['updateCurrentStatus'];
  const isQueued = tv.queue.some(({ channelID }) => channelID === channel);
  if (!isQueued) tv.queue.push(channelSection(channel, library));
  start(tv, undefined, channel);
  return [...(isQueued ? [] : ['updateDeviceQueue']), 'updateCurrentStatus'];
}

/** Goes on to the next work when the time of this one is over. */
function playOn(display: StoredDisplay, library: TvLibrary): string[] {
  const { tv } = display;
  if (tv.isPaused) tv.startedAt += TICK;
  if (tv.isPaused || tv.artwork === undefined) return [];
  const { imagePlaybackDuration, videoPlaybackDuration, playbackMode } = appearanceOf(display);
  const time = Number(library.isFilm(tv.artwork) ? videoPlaybackDuration : imagePlaybackDuration);
  if (Date.now() - tv.startedAt < Math.max(SHORTEST, time || DEFAULT_TIME) * 1000) return [];
  if (playbackMode === 'REPEAT') {
    tv.startedAt = Date.now();
    return [];
  }
  move(display, 1);
  return ['updateCurrentStatus'];
}

/** Downloads the next work of the queue if automatic downloads are on. */
function download({ tv, settings }: StoredDisplay, library: TvLibrary): string[] {
  if ((settings as StoredTvSettings).downloads?.autoDownload !== 'true') return [];
  const works = tv.queue.flatMap(({ artworks }) => artworks.map(({ artworkID }) => artworkID));
  const next = works.find((id) => !tv.downloads.has(id));
  if (next === undefined) return [];
  tv.downloads.set(next, library.fileSize(next));
  return ['updateDeviceQueue', 'updateCurrentStatus'];
}

/** Runs schedules, playback and downloads of the TV apps by timer. Returns a function that stops it. */
export function startTvClock(getWorld: () => World, hub: PushHub) {
  const { tellSoon } = reactions(hub);
  const timer = setInterval(() => {
    const world = getWorld();
    world.displays.forEach((display) => {
      const member = world.accounts.get(display.owner ?? 0);
      if (!member || !display.isOn || !isTvApp(display)) return;
      const library = tvLibrary(world, member);
      const events = [followSchedule, playOn, download].flatMap((act) => act(display, library));
      new Set(events).forEach((command) => tellSoon(command, display));
    });
  }, TICK);
  timer.unref();
  return () => clearInterval(timer);
}
