import isEqual from 'fast-deep-equal';

import type { ContentFolder, DisplayContent, PlayerSchedulePreset } from './display';
import { mergeEdits, mergeLists } from './merge-edits';

type Id = ContentFolder['id'];

/** What people select; the omitted lists are the options. */
export type DisplayChoice = Omit<DisplayContent, FolderList>;
export type FolderList = 'subscribedChannels' | 'curatedChannels' | 'collections';
export type OwnList = 'displayPortfolio' | 'displayVault' | 'displayWishlist';

/** `specific`: selected channels and sets. `multiScreen`: one of them, spread over all screens of a group. */
export type ContentMode = 'all' | 'specific' | 'multiScreen';

/** Why a choice is refused: scheduled channels must stay selected. */
export type Refusal = 'isScheduled' | 'areManyScheduled' | 'isOtherScheduled';

/** Means "no channel" in the schedules of players. */
const NO_CHANNEL = 1;

const NO_OWN_LISTS = { displayPortfolio: false, displayVault: false, displayWishlist: false };
const ALL_OWN_LISTS = { displayPortfolio: true, displayVault: true, displayWishlist: true };

const join = (...lists: Id[][]) => [...new Set(lists.flat())];

export const toChoice = ({
  displayPortfolio,
  displayVault,
  displayWishlist,
  selectedChannelIds,
  selectedCollectionIds,
  distributed,
}: DisplayContent): DisplayChoice => ({
  displayPortfolio,
  displayVault,
  displayWishlist,
  selectedChannelIds,
  selectedCollectionIds,
  // Displays without a group may lack the field; saving must not add it.
  ...(distributed !== undefined && { distributed }),
});

/** Undefined when a group's record contradicts itself. */
export function getContentMode(content: DisplayChoice): ContentMode | undefined {
  const isAnyChosen = content.selectedChannelIds.length + content.selectedCollectionIds.length > 0;
  if (!content.distributed) return isAnyChosen ? 'specific' : 'all';
  const hasOwnLists = content.displayPortfolio || content.displayVault || content.displayWishlist;
  return isAnyChosen && !hasOwnLists ? 'multiScreen' : undefined;
}

/** The channels of all presets, enabled or not. */
export const getScheduledChannels = (presets: PlayerSchedulePreset[] = []): Id[] =>
  join(presets.flatMap(({ Channels }) => (Channels ?? []).map(Number))).filter((id) => id !== NO_CHANNEL);

/** The channels that the display plays, which are the options of its presets. */
export function getPlayedChannels(content: DisplayContent): ContentFolder[] {
  const channels = [...content.curatedChannels, ...content.subscribedChannels];
  const hasOwnLists = content.displayPortfolio && content.displayVault && content.displayWishlist;
  const isAnyChosen = content.selectedChannelIds.length + content.selectedCollectionIds.length > 0;
  return hasOwnLists && !isAnyChosen
    ? channels
    : channels.filter(({ id }) => content.selectedChannelIds.includes(id));
}

const inOrder = (ids: Id[]) => ids.map(String).sort();

/** Whether there is anything to save. `distributed` only applies to groups. */
export function isContentChanged(saved: DisplayChoice, edited: DisplayChoice, isGroup: boolean): boolean {
  const compared = ({
    selectedChannelIds,
    selectedCollectionIds,
    distributed,
    ...content
  }: DisplayChoice) => [
    content.displayPortfolio,
    content.displayVault,
    content.displayWishlist,
    isGroup && saved.distributed !== undefined && distributed,
    inOrder(selectedChannelIds),
    inOrder(selectedCollectionIds),
  ];
  return !isEqual(compared(saved), compared(edited));
}

/**
 * Three-way merge: applies the changes from `before` to `edited` to the selection that is stored `now`. If
 * the modes differ, or the mode is `multiScreen`, the edit wins.
 */
export function mergeChoice(
  edited: DisplayChoice,
  before: DisplayChoice | null | undefined,
  now: DisplayChoice,
): DisplayChoice {
  if (!before) return edited;
  if (!isContentChanged(before, edited, true)) return now;
  const mergeIds = (list: 'selectedChannelIds' | 'selectedCollectionIds') =>
    mergeLists(edited[list], before[list], now[list], (ids) => ids);
  const merged = {
    ...mergeEdits(edited, before, now),
    selectedChannelIds: mergeIds('selectedChannelIds'),
    selectedCollectionIds: mergeIds('selectedCollectionIds'),
  };
  const mode = getContentMode(edited);
  const isMixable =
    mode !== 'multiScreen' && [now, merged].every((choice) => getContentMode(choice) === mode);
  return isMixable ? merged : edited;
}

type Folders = Pick<DisplayContent, FolderList>;

/** The default selection: the first downloadable channel, else the first set. */
function pickFirst({ subscribedChannels, curatedChannels, collections }: Folders) {
  const channel = [...subscribedChannels, ...curatedChannels].find(
    ({ download_to_display }) => download_to_display === true,
  );
  if (channel) return { selectedChannelIds: [channel.id], selectedCollectionIds: [] };
  return collections.length
    ? { selectedChannelIds: [], selectedCollectionIds: [collections[0].id] }
    : undefined;
}

const toggle = (ids: Id[], id: Id) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);

export const chooseAll = (): Partial<DisplayChoice> => ({
  ...ALL_OWN_LISTS,
  selectedChannelIds: [],
  selectedCollectionIds: [],
  distributed: false,
});

/** Toggles an own list in mode `all`. In other modes it is shown as off, so this turns it on. */
export const toggleOwnListInAll = (held: DisplayChoice, list: OwnList): Partial<DisplayChoice> => ({
  selectedChannelIds: [],
  selectedCollectionIds: [],
  distributed: false,
  [list]: getContentMode(held) !== 'all' || !held[list],
});

/** Switches to mode `specific`: keeps the selection and adds scheduled channels; if it is empty, selects the default. */
export function chooseSpecific(
  held: DisplayChoice,
  folders: Folders,
  scheduled: Id[],
  ownLists: Partial<Record<OwnList, true>> = {},
): Partial<DisplayChoice> {
  const chosen = {
    selectedChannelIds: join(held.selectedChannelIds, scheduled),
    selectedCollectionIds: held.selectedCollectionIds,
  };
  const isAnyChosen = chosen.selectedChannelIds.length + chosen.selectedCollectionIds.length > 0;
  const picked = isAnyChosen ? chosen : pickFirst(folders);
  return picked ? { ...picked, ...ownLists, distributed: false } : {};
}

export const toggleOwnListInSpecific = (
  held: DisplayChoice,
  folders: Folders,
  scheduled: Id[],
  list: OwnList,
): Partial<DisplayChoice> =>
  getContentMode(held) === 'specific'
    ? { [list]: !held[list] }
    : chooseSpecific(held, folders, scheduled, { [list]: true });

export function toggleFolder(
  held: DisplayChoice,
  list: FolderList,
  id: Id,
  scheduled: Id[],
): Partial<DisplayChoice> | Refusal {
  const { selectedChannelIds: channels, selectedCollectionIds: sets } = held;
  const isSet = list === 'collections';
  if (getContentMode(held) !== 'specific') {
    return {
      selectedChannelIds: join(channels, isSet ? [] : [id], scheduled),
      selectedCollectionIds: isSet ? join(sets, [id]) : sets,
      distributed: false,
    };
  }
  if (isSet) return { selectedCollectionIds: toggle(sets, id) };
  if (channels.includes(id) && scheduled.includes(id)) return 'isScheduled';
  return { selectedChannelIds: toggle(channels, id) };
}

const spread = (selectedChannelIds: Id[], selectedCollectionIds: Id[]): Partial<DisplayChoice> => ({
  ...NO_OWN_LISTS,
  selectedChannelIds,
  selectedCollectionIds,
  distributed: true,
});

export function chooseMultiScreen(
  { selectedChannelIds, selectedCollectionIds }: DisplayChoice,
  folders: Folders,
  scheduled: Id[],
): Partial<DisplayChoice> | Refusal {
  if (scheduled.length > 1) return 'areManyScheduled';
  if (scheduled.length === 1) return spread(scheduled, []);
  if (selectedChannelIds.length + selectedCollectionIds.length === 1) {
    return spread(selectedChannelIds, selectedCollectionIds);
  }
  const picked = pickFirst(folders);
  return picked ? spread(picked.selectedChannelIds, picked.selectedCollectionIds) : {};
}

export function spreadFolder(list: FolderList, id: Id, scheduled: Id[]): Partial<DisplayChoice> | Refusal {
  const isSet = list === 'collections';
  if (scheduled.length && (isSet || scheduled[0] !== id)) return 'isOtherScheduled';
  if (scheduled.length > 1) return 'areManyScheduled';
  return isSet ? spread([], [id]) : spread([id], []);
}
