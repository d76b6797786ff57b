import { getStore } from './live-store';

/** New members with this layout go another way through the app than the others. */
export const isForYouLayout = () =>
  getStore().getState().layouts.selectedDiscoverLayoutPresetKey === 'forYou';
