/*
 * Checks the rules for choosing what a display plays: which mode a selection stands for, what
 * counts as an edit, how two people's edits merge, and how a choice gives way to the schedule. The
 * choosing functions return only the fields to change, or the name of a refusal, so the expected
 * values are partial choices or texts.
 */
import type { ContentFolder, PlayerSchedulePreset } from './display';
import {
  chooseMultiScreen,
  chooseSpecific,
  getContentMode,
  getScheduledChannels,
  isContentChanged,
  mergeChoice,
  spreadFolder,
  toggleFolder,
  toggleOwnListInAll,
  toggleOwnListInSpecific,
  type DisplayChoice,
} from './display-content';

/**
 * Without arguments this is mode `all`: nothing is selected and `distributed` is missing, as it
 * may be for displays without a group.
 */
const choice = (selectedChannelIds: number[] = [], fields: Partial<DisplayChoice> = {}): DisplayChoice => ({
  displayPortfolio: false,
  displayVault: false,
  displayWishlist: false,
  selectedChannelIds,
  selectedCollectionIds: [],
  ...fields,
});
const folder = (id: number, download_to_display?: boolean) => ({ id, download_to_display }) as ContentFolder;
/**
 * Only 22 may be downloaded, so the default selection passes over 20 and 21 and takes 22. Set 50
 * is the default only where no channel qualifies.
 */
const folders = {
  subscribedChannels: [folder(20, false), folder(21)],
  curatedChannels: [folder(22, true)],
  collections: [folder(50, false)],
};
const noChannels = { subscribedChannels: [], curatedChannels: [], collections: [] };

test('the schedule counts each channel once, also where it stands as a text', () => {
  // '7' and 7 become one number, 1 means "no channel" and is dropped, and a preset without
  // `Channels` adds nothing.
  const presets = [['7', 8], [1], [7], undefined].map((Channels) => ({ Channels }) as PlayerSchedulePreset);
  expect(getScheduledChannels(presets)).toEqual([7, 8]);
  expect(getScheduledChannels(undefined)).toEqual([]);
});

// The last two rows contradict themselves: a distributed choice can't have an own list as well,
// nor be without a channel or set.
test.each([
  ['all', choice()],
  ['specific', choice([], { selectedCollectionIds: [5] })],
  ['multiScreen', choice([5], { distributed: true })],
  [undefined, choice([5], { distributed: true, displayVault: true })],
  [undefined, choice([], { distributed: true })],
])('mode %s', (mode, held) => expect(getContentMode(held)).toBe(mode));

test('only what a save would change counts as an edit', () => {
  const saved = choice([9, 10], { distributed: false });
  expect(isContentChanged(saved, choice([10, 9], { distributed: false }), true)).toBe(false);
  expect(isContentChanged(saved, choice([9]), false)).toBe(true);
  expect(isContentChanged(saved, { ...saved, displayVault: true }, false)).toBe(true);
  const spread = { ...saved, distributed: true };
  // The same edit counts for a group but not for a single display, where `distributed` is left out
  // of the comparison.
  expect([true, false].map((isGroup) => isContentChanged(saved, spread, isGroup))).toEqual([true, false]);
  // Here the saved choice has no `distributed` at all, so it isn't compared even for a group.
  expect(isContentChanged(choice([9, 10]), spread, true)).toBe(false);
});

const vault = { displayVault: true };
const spread = { distributed: true };
const alone = { distributed: false };

// The columns are before, edited, now and expected. In the row about the last channel but one,
// removing 5 from the stored [5] would leave nothing, which means mode `all` instead of
// `specific`; so the edit [3] wins whole. An edit to `multiScreen` also wins whole, since only one
// channel can be spread.
test.each([
  ['nothing', choice([3]), choice([3]), choice([], vault), choice([], vault)],
  [
    'a channel beside another one',
    choice([3]),
    choice([3, 5]),
    choice([3, 7], vault),
    choice([3, 7, 5], vault),
  ],
  ['the first channel, as somebody else did', choice(), choice([5]), choice([7]), choice([7, 5])],
  [
    'the last channel but one, as somebody else did the last',
    choice([3, 5]),
    choice([3]),
    choice([5]),
    choice([3]),
  ],
  ['everything', choice([3]), choice([], vault), choice([3, 7]), choice([], vault)],
  [
    'one channel for all screens',
    choice([3], alone),
    choice([3], spread),
    choice([3, 7], alone),
    choice([3], spread),
  ],
  [
    'another one for all screens',
    choice([3], spread),
    choice([5], spread),
    choice([7], spread),
    choice([5], spread),
  ],
])('two people choose content: %s', (_, before, edited, now, expected) => {
  // The arguments stand in another order than the columns: the edit comes first.
  expect(mergeChoice(edited, before, now)).toEqual(expected);
});

test('chosen content keeps what the schedule plays', () => {
  expect(chooseSpecific(choice(), folders, [7, 8])).toMatchObject({ selectedChannelIds: [7, 8] });
  // The person's own order stays, and only the scheduled channel that was lacking is added at the
  // end.
  expect(chooseSpecific(choice([9, 8]), folders, [7, 8])).toMatchObject({ selectedChannelIds: [9, 8, 7] });
  expect(chooseSpecific(choice(), folders, [])).toMatchObject({ selectedChannelIds: [22] });
  // With nothing to select by default, the own list isn't turned on either: an empty selection
  // would mean mode `all`.
  expect(toggleOwnListInSpecific(choice(), noChannels, [], 'displayVault')).toEqual({});
  const sets = { ...noChannels, collections: folders.collections };
  expect(toggleOwnListInSpecific(choice(), sets, [], 'displayVault')).toMatchObject({
    displayVault: true,
    selectedCollectionIds: [50],
  });

  // Channel 7 is scheduled throughout. From mode `all`, ticking 9 brings 7 along; in mode
  // `specific`, 9 can be unticked but 7 can't.
  const toggle = (held: DisplayChoice, id: number) => toggleFolder(held, 'curatedChannels', id, [7]);
  expect(toggle(choice(), 9)).toMatchObject({ selectedChannelIds: [9, 7] });
  expect(toggle(choice([7, 9]), 9)).toEqual({ selectedChannelIds: [7] });
  expect(toggle(choice([7, 9]), 7)).toBe('isScheduled');
  expect(toggleFolder(choice([7]), 'collections', 50, [7])).toEqual({ selectedCollectionIds: [50] });
});

test('what is unticked because another mode holds gets its tick', () => {
  const chosen = choice([9], { displayVault: true });
  // The vault is already true but shown as off, because the mode is `specific`. A plain toggle
  // would turn it off; instead it stays on and the selected channel is cleared.
  expect(toggleOwnListInAll(chosen, 'displayVault')).toMatchObject({
    displayVault: true,
    selectedChannelIds: [],
  });
  expect(toggleOwnListInAll(choice([], { displayVault: true }), 'displayVault').displayVault).toBe(false);

  // One set and `distributed` make this `multiScreen`, so ticking 50 keeps it and changes the mode
  // rather than removing it.
  const spread = choice([], { selectedCollectionIds: [50], distributed: true });
  expect(toggleFolder(spread, 'collections', 50, [])).toMatchObject({
    selectedCollectionIds: [50],
    distributed: false,
  });
});

test('one channel or set goes over all screens, and none that the schedule is against', () => {
  expect(chooseMultiScreen(choice([9]), folders, [])).toMatchObject({
    selectedChannelIds: [9],
    distributed: true,
  });
  // Two selected channels don't tell which one to spread, so the default 22 is taken.
  expect(chooseMultiScreen(choice([9, 10]), folders, [])).toMatchObject({ selectedChannelIds: [22] });
  expect(chooseMultiScreen(choice([9]), folders, [7])).toMatchObject({ selectedChannelIds: [7] });
  expect(chooseMultiScreen(choice([9]), folders, [7, 8])).toBe('areManyScheduled');

  expect(spreadFolder('collections', 50, [])).toMatchObject({
    selectedChannelIds: [],
    selectedCollectionIds: [50],
  });
  // Sets and channels are numbered apart: set 7 isn't the scheduled channel 7.
  expect(spreadFolder('collections', 7, [7])).toBe('isOtherScheduled');
  expect(spreadFolder('curatedChannels', 7, [7])).toMatchObject({ selectedChannelIds: [7] });
  // 7 is the first scheduled channel, so only the number of them is against it; 8 already fails
  // the comparison with the first.
  expect([7, 8].map((id) => spreadFolder('curatedChannels', id, [7, 8]))).toEqual([
    'areManyScheduled',
    'isOtherScheduled',
  ]);
});
