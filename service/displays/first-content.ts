import type { PlayerDeviceSettings } from '@/models/display';

import type { Account } from '../world/members';
import type { World } from '../world/world';
import { isTvApp, type StoredDisplay } from './displays';
import { tvLibrary } from './library';
import { followPreset, obeyWord } from './older-player';
import { toDeed } from './tv-app';
import { followSchedule } from './tv-clock';

const LOOSE_WORKS = 3;
/** Works that the first TV of each member has downloaded, plus one that no longer exists. */
const DOWNLOADS = 2;
const LOST_WORK = 99_999;

/** Fills the queue of a TV app with its owner's art; returns the events to send. */
export function playOwnersArt(world: World, display: StoredDisplay, { favourites, subscriptions }: Account) {
  const shipment = { queueAWs: favourites.slice(0, LOOSE_WORKS), queueCHs: subscriptions.slice(0, 1) };
  return toDeed(display, 'PlayerSyncQueue', shipment, libraryOf(world, display))();
}

const libraryOf = (world: World, { owner = 0 }: StoredDisplay) =>
  tvLibrary(world, world.accounts.get(owner)!);

/** Presets of older players play a channel that the owner follows. Its id is a string, as some are. */
function scheduleOwnersArt({ settings }: StoredDisplay, { subscriptions }: Account) {
  (settings as PlayerDeviceSettings).Schedule.filter(({ ChannelsAreChecked }) => ChannelsAreChecked).forEach(
    (preset) => (preset.Channels = subscriptions.slice(0, 1).map(String)),
  );
}

/** Starts playback on all paired displays. */
export function playFirstContent(world: World) {
  const withDownloads = new Set<number>();
  world.displays.forEach((display) => {
    const member = world.accounts.get(display.owner ?? 0);
    if (!member) return;
    if (!isTvApp(display)) {
      scheduleOwnersArt(display, member);
      obeyWord(world, display, 'Resume');
      return void followPreset(world, display);
    }
    playOwnersArt(world, display, member);
    followSchedule(display, libraryOf(world, display));
    if (withDownloads.has(member.user.id)) return;
    withDownloads.add(member.user.id);
    [...member.favourites.slice(0, DOWNLOADS), LOST_WORK].forEach((id) =>
      toDeed(display, 'PlayerDownloadArtwork', { id }, libraryOf(world, display))(),
    );
  });
}
