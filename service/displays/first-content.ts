import type { World } from '../world/world';
import { isTvApp } from './displays';
import { tvLibrary } from './library';
import { obeyWord } from './older-player';
import { obey } from './tv-app';

const LOOSE_WORKS = 3;

/** Lets the paired displays play something from the start. */
export function playFirstContent(world: World) {
  world.displays.forEach((display) => {
    const member = world.accounts.get(display.owner ?? 0);
    if (!member) return;
    if (!isTvApp(display)) return obeyWord(world, display, 'Resume');
    const [channel] = member.subscriptions;
    const queueAWs = member.favourites.slice(0, LOOSE_WORKS);
    obey(display.tv, 'PlayerSyncQueue', { queueAWs, queueCHs: [channel] }, tvLibrary(world, member));
  });
}
