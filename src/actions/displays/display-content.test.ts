/*
 * Exercises saveDisplayContent on a steered group with the real store and a mocked service. The
 * store starts with [3] saved and [3, 5] edited, so channel 5 is the unsaved choice whose fate the
 * tests follow through success and failure.
 */
import { getGroupContent, saveGroupContent } from '@/api/displays';
import type { DisplayContent } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { setCurrent, setDeviceContent, setTempDeviceContent } from '@/store/remote';
import { store } from '@/store/store';

import { saveDisplayContent } from './display-content';

jest.mock('@/api/displays');
jest.mock('@/platform/short-toast');

const content = (selectedChannelIds: number[]): DisplayContent => ({
  subscribedChannels: [],
  curatedChannels: [],
  collections: [],
  selectedChannelIds,
  selectedCollectionIds: [],
  displayPortfolio: false,
  displayVault: true,
  displayWishlist: false,
  distributed: false,
});
/**
 * Saved channels come first, edited ones second.
 */
const held = () => {
  const { deviceContent, tempDeviceContent } = store.getState().remote;
  return [deviceContent, tempDeviceContent].map((shown) => shown?.selectedChannelIds);
};

beforeEach(() => {
  jest.clearAllMocks();
  // Having `devices`, even an empty array, makes this a group, so the save goes through the group
  // requests.
  store.dispatch(setCurrent({ id: '71', devices: [] }));
  store.dispatch(setDeviceContent(content([3])));
  store.dispatch(setTempDeviceContent(content([3, 5])));
});

test('a group goes on showing what somebody else has chosen for it meanwhile', async () => {
  jest.mocked(getGroupContent).mockResolvedValue(content([3, 7]));
  jest.mocked(saveGroupContent).mockResolvedValue({ message: { type: 'success', text: '' } });
  const saving = saveDisplayContent();
  expect(held()).toEqual([
    [3, 5],
    [3, 5],
  ]);
  // Channel 9 is picked while the save is under way. It is missing from the request, but survives
  // as an unsaved edit: [3, 5, 9] becomes [3, 7, 5, 9].
  store.dispatch(setTempDeviceContent(content([3, 5, 9])));
  await saving;
  expect(saveGroupContent).toHaveBeenCalledWith({
    groupId: '71',
    channelIds: [3, 7, 5],
    collectionIds: [],
    displayPortfolio: false,
    displayVault: true,
    displayWishlist: false,
    isDistributed: false,
  });
  expect(held()).toEqual([
    [3, 7, 5],
    [3, 7, 5, 9],
  ]);
});

test('nothing is sent without knowing what it shows', async () => {
  jest.mocked(getGroupContent).mockResolvedValue(undefined);
  await saveDisplayContent();
  expect(saveGroupContent).not.toHaveBeenCalled();
  expect(showShortToast).toHaveBeenCalledTimes(1);
  // The saved copy, set to [3, 5] ahead of the request, is back at [3], so channel 5 counts as
  // unsaved again.
  expect(held()).toEqual([[3], [3, 5]]);
});
