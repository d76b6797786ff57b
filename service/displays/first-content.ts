import type { PlayerDeviceSettings } from '@/models/display';

import type { Account } from '../world/members';
import type { World } from '../world/world';
import { isTvApp, type StoredDisplay } from './displays';
import { tvLibrary } from './library';
import { followPreset, obeyWord } from './older-player';
import { obey } from './tv-app';
import { followSchedule } from './tv-clock';

const LOOSE_WORKS = 3;
/** Works of the queue that the first TV of each member keeps, beside one that the service has lost. */
const DOWNLOADS = 2;
const LOST_WORK = 99_999;

/** What a TV app plays of its owner's art until it is told otherwise; gives the events that it leads to. */
export function playOwnersArt(world: World, display: StoredDisplay, { favourites, subscriptions }: Account) {
  const shipment = { queueAWs: favourites.slice(0, LOOSE_WORKS), queueCHs: subscriptions.slice(0, 1) };
  return obey(display, 'PlayerSyncQueue', shipment, libraryOf(world, display));
}

const libraryOf = (world: World, { owner = 0 }: StoredDisplay) =>
  tvLibrary(world, world.accounts.get(owner)!);

/** The presets of older players play what their owner follows. Some ids are kept as texts. */
function scheduleOwnersArt({ settings }: StoredDisplay, { subscriptions }: Account) {
  (settings as PlayerDeviceSettings).Schedule.filter(({ ChannelsAreChecked }) => ChannelsAreChecked).forEach(
    (preset) => (preset.Channels = subscriptions.slice(0, 1).map(String)),
  );
}

/** Lets the paired displays play something from the start. */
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
      obey(display, 'PlayerDownloadArtwork', { id }, libraryOf(world, display)),
    );
  });
}
