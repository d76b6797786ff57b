import { actionButtons } from './english/action-buttons';
import { addNewDisplay } from './english/add-new-display';
import { addToPlaylistModal } from './english/add-to-playlist-modal';
import { ageRange } from './english/age-range';
import { alerts } from './english/alerts';
import { appearance } from './english/appearance';
import { appleTVRemote } from './english/apple-tv-remote';
import { artTour } from './english/art-tour';
import { artcastPage } from './english/artcast-page';
import { artworkPage } from './english/artwork-page';
import { artworkPortraitSubmodes } from './english/artwork-portrait-submodes';
import { authErrors } from './english/auth-errors';
import { badges } from './english/badges';
import { buttons } from './english/buttons';
import { catalogPage } from './english/catalog-page';
import { certificate } from './english/certificate';
import { channelArtworksSortering } from './english/channel-artworks-sortering';
import { channelTypes } from './english/channel-types';
import { collectTabs } from './english/collect-tabs';
import { comingSoon } from './english/coming-soon';
import { components } from './english/components';
import { componentsNames } from './english/components-names';
import { connection } from './english/connection';
import { controls } from './english/controls';
import { createChannel } from './english/create-channel';
import { credits } from './english/credits';
import { curationTypes } from './english/curation-types';
import { deviceTypes } from './english/device-types';
import { discoverArtworks } from './english/discover-artworks';
import { discoverCatalogs } from './english/discover-catalogs';
import { discoverMembers } from './english/discover-members';
import { discoverTooltip } from './english/discover-tooltip';
import { editArtwork } from './english/edit-artwork';
import { editChannel } from './english/edit-channel';
import { editProfile } from './english/edit-profile';
import { emailVerification } from './english/email-verification';
import { errors } from './english/errors';
import { filters } from './english/filters';
import { forms } from './english/forms';
import { from } from './english/from';
import { gender } from './english/gender';
import { getStartedModal } from './english/get-started-modal';
import { headers } from './english/headers';
import { helpNote } from './english/help-note';
import { hints } from './english/hints';
import { homePageMyAreaSection } from './english/home-page-my-area-section';
import { homeSections } from './english/home-sections';
import { homeTabs } from './english/home-tabs';
import { inputs } from './english/inputs';
import { labels } from './english/labels';
import { manageMyAccount } from './english/manage-my-account';
import { memberAboutPage } from './english/member-about-page';
import { memberTabs } from './english/member-tabs';
import { menu } from './english/menu';
import { modal } from './english/modal';
import { myAreaNoContent } from './english/my-area-no-content';
import { myAreaTabs } from './english/my-area-tabs';
import { myAreaTitles } from './english/my-area-titles';
import { needUpdateDevice } from './english/need-update-device';
import { nft } from './english/nft';
import { notes } from './english/notes';
import { pairAppleTV } from './english/pair-apple-tv';
import { placeholders } from './english/placeholders';
import { playOn } from './english/play-on';
import { qrReader } from './english/qr-reader';
import { readyToPlay } from './english/ready-to-play';
import { recentlyPlayed } from './english/recently-played';
import { roles } from './english/roles';
import { samsungMirrorModal } from './english/samsung-mirror-modal';
import { screenIsConnected } from './english/screen-is-connected';
import { screens } from './english/screens';
import { screensNames } from './english/screens-names';
import { searchTabs } from './english/search-tabs';
import { sectionList } from './english/section-list';
import { sensitiveContent } from './english/sensitive-content';
import { shareQR } from './english/share-qr';
import { subtitles } from './english/subtitles';
import { survey } from './english/survey';
import { tabs } from './english/tabs';
import { time } from './english/time';
import { titles } from './english/titles';
import { toastMessages } from './english/toast-messages';
import { tour } from './english/tour';
import { transfer } from './english/transfer';
import { uploadArtwork } from './english/upload-artwork';
import { userAboutPage } from './english/user-about-page';
import { userOverview } from './english/user-overview';
import { userTabs } from './english/user-tabs';
import { videoPlayer } from './english/video-player';

/** Every text of the app. The scope `myAreaTabs` is in `english/my-area-tabs.ts`, and so on. */
export const english = {
  components,
  screens,
  ageRange,
  gender,
  tour,
  roles,
  tabs,
  menu,
  homeTabs,
  searchTabs,
  myAreaTabs,
  collectTabs,
  discoverArtworks,
  discoverCatalogs,
  discoverMembers,
  badges,
  homeSections,
  helpNote,
  survey,
  authErrors,
  modal,
  artcastPage,
  catalogPage,
  artworkPage,
  memberTabs,
  memberAboutPage,
  actionButtons,
  screensNames,
  componentsNames,
  shareQR,
  sectionList,
  userTabs,
  userAboutPage,
  myAreaTitles,
  myAreaNoContent,
  homePageMyAreaSection,
  comingSoon,
  discoverTooltip,
  labels,
  artTour,
  videoPlayer,
  editProfile,
  editArtwork,
  artworkPortraitSubmodes,
  editChannel,
  createChannel,
  transfer,
  nft,
  addToPlaylistModal,
  sensitiveContent,
  credits,
  uploadArtwork,
  getStartedModal,
  samsungMirrorModal,
  emailVerification,
  manageMyAccount,
  pairAppleTV,
  appleTVRemote,
  addNewDisplay,
  screenIsConnected,
  playOn,
  qrReader,
  readyToPlay,
  userOverview,
  certificate,
  recentlyPlayed,
  appearance,
  notes,
  from,
  inputs,
  forms,
  filters,
  toastMessages,
  needUpdateDevice,
  deviceTypes,
  alerts,
  headers,
  titles,
  errors,
  subtitles,
  buttons,
  placeholders,
  hints,
  connection,
  controls,
  curationTypes,
  time,
  channelArtworksSortering,
  channelTypes,
};
