import { getStore } from './live-store';

/** With this layout, the sign-up leads to other screens. */
export const isForYouLayout = () =>
  getStore().getState().layouts.selectedDiscoverLayoutPresetKey === 'forYou';
