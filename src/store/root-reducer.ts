/*
 * Joins the slice reducers into the one that handles the whole state. An action goes to all
 * slices, which is how a single reset or recordNews reaches the search, the recently played
 * content and others at once. Slices wrapped in persisted are also kept in storage, some narrowed
 * to the named fields: for remote these leave out the status and its marks, which come from the
 * display anew. A mend function brings stored data into the form that the slice uses now. The
 * storage key can differ from the slice's key, as with userData, so renaming one doesn't call for
 * renaming the other.
 */
import { combineReducers } from 'redux';

import { aaTvPlayerReducer } from './aa-tv-player';
import { alertReducer } from './alert';
import { artMetadataReducer } from './art-metadata';
import { artTourReducer } from './art-tour';
import { artworksListsReducer } from './artworks-lists';
import { contentCountersReducer } from './content-counters';
import { discoverReducer } from './discover';
import { getStartedModalReducer } from './get-started-modal';
import { landingLoaderReducer } from './landing-loader';
import { layoutsReducer } from './layouts';
import { modalsReducer } from './modals';
import { myAreaReducer } from './my-area';
import { notificationReducer } from './notification';
import { persisted } from './persisted';
import { mendStoredRecents, recentlyPlayedContentReducer } from './recently-played-content';
import { remoteReducer } from './remote';
import { searchReducer } from './search';
import { settingsReducer } from './settings';
import { toastReducer } from './toast';
import { tooltipsReducer } from './tooltips';
import { userDataReducer } from './user-data';
import { mendStoredPlayer, videoPlayerReducer } from './video-player';

/** Every slice under its key; persisted ones also have a storage key. */
export const rootReducer = combineReducers({
  artTour: artTourReducer,
  // Home shows these at once, so that its layout doesn't shift when the lists have loaded.
  myArea: persisted('myArea', myAreaReducer, { fields: ['subscribedMembers', 'isRemembered'] }),
  userData: persisted('userDataReducer', userDataReducer),
  remote: persisted('remote', remoteReducer, { fields: ['recentDevices', 'current', 'lockParams'] }),
  videoPlayer: persisted('videoPlayer', videoPlayerReducer, {
    fields: ['playlist', 'currentArtwork', 'currentChannel', 'repeatMode'],
    mend: mendStoredPlayer,
  }),
  landingLoader: landingLoaderReducer,
  tooltips: tooltipsReducer,
  modals: modalsReducer,
  getStartedModal: persisted('getStartedModal', getStartedModalReducer, {
    fields: ['isGetStartedCarouselVisible'],
  }),
  artworksLists: artworksListsReducer,
  artMetadata: artMetadataReducer,
  layouts: persisted('layouts', layoutsReducer, {
    fields: ['selectedDiscoverLayoutPresetKey', 'discoverLayout', 'discoverLayoutConfig'],
  }),
  discover: persisted('discover', discoverReducer),
  toast: toastReducer,
  notification: notificationReducer,
  alert: alertReducer,
  settings: persisted('settings', settingsReducer),
  contentCounters: persisted('contentCounters', contentCountersReducer),
  aaTVPlayer: persisted('aaTVPlayer', aaTvPlayerReducer),
  search: persisted('search', searchReducer, { fields: ['recentSearches'] }),
  recentlyPlayedContent: persisted('recentlyPlayedContent', recentlyPlayedContentReducer, {
    mend: mendStoredRecents,
  }),
});

/**
 * Derived from the reducer, so a slice that is added or renamed above changes this type without a
 * second list to maintain. At run time combineReducers hands back the previous root object when no
 * slice returned a new one, so handlers that return their state untouched spare subscribers
 * needless work.
 */
export type RootState = ReturnType<typeof rootReducer>;
