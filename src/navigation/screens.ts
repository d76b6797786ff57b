/**
 * What each screen name of the route tree shows. A new screen takes one line here:
 *
 *   ScreenName: lazyScreen(() => import('@/screens/<area>/<screen>'), 'ExportedComponent'),
 *
 * and one in e2e/phone-look/screens.ts, without which no test sees how phones lay it out.
 *
 * A screen reads its parameters with `useParams`; `RouteParams` says which there are.
 */
import type { ScreenName } from '@/routes/route-names';

import { lazyScreen, type LazyScreen } from './lazy-screen';

export const SCREENS: Record<ScreenName, LazyScreen> = {
  AppleTVRemote: lazyScreen(() => import('@/screens/tv-remote/apple-tv-remote'), 'AppleTVRemote'),
  AppleTVSettings: lazyScreen(() => import('@/screens/tv-remote/settings/settings-menu'), 'AppleTVSettings'),
  TvElementsOnScreen: lazyScreen(
    () => import('@/screens/tv-remote/settings/elements-on-screen'),
    'TvElementsOnScreen',
  ),
  TvAppearance: lazyScreen(() => import('@/screens/tv-remote/settings/appearance'), 'TvAppearance'),
  ArtworkPlayback: lazyScreen(
    () => import('@/screens/tv-remote/settings/artwork-playback'),
    'ArtworkPlayback',
  ),
  StillImagePlayback: lazyScreen(
    () => import('@/screens/tv-remote/settings/medium-playback'),
    'StillImagePlayback',
  ),
  VideoPlayback: lazyScreen(() => import('@/screens/tv-remote/settings/medium-playback'), 'VideoPlayback'),
  TvAgeRestriction: lazyScreen(
    () => import('@/screens/tv-remote/settings/age-restriction'),
    'TvAgeRestriction',
  ),
  TvLockAndControls: lazyScreen(
    () => import('@/screens/tv-remote/settings/lock-and-controls'),
    'TvLockAndControls',
  ),
  TvSchedulePresets: lazyScreen(
    () => import('@/screens/tv-remote/settings/schedule-presets'),
    'SchedulePresets',
  ),
  TvEditSchedulePreset: lazyScreen(
    () => import('@/screens/tv-remote/settings/edit-schedule-preset'),
    'TvEditSchedulePreset',
  ),
  DownloadManagement: lazyScreen(
    () => import('@/screens/tv-remote/settings/download-management'),
    'DownloadManagement',
  ),
  Artwork: lazyScreen(() => import('@/screens/artwork/artwork'), 'Artwork'),
  ArtworksCarousel: lazyScreen(() => import('@/screens/artwork/artworks-carousel'), 'ArtworksCarousel'),
  Credits: lazyScreen(() => import('@/screens/paying/credits'), 'Credits'),
  GetCredits: lazyScreen(() => import('@/screens/paying/get-credits'), 'GetCredits'),
  ReviewOrder: lazyScreen(() => import('@/screens/paying/review-order'), 'ReviewOrder'),
  PurchaseStatus: lazyScreen(() => import('@/screens/paying/purchase-status'), 'PurchaseStatus'),
  NoCredits: lazyScreen(() => import('@/screens/paying/no-credits'), 'NoCredits'),
  CompleteOrder: lazyScreen(() => import('@/screens/paying/complete-order'), 'CompleteOrder'),
  Payment: lazyScreen(() => import('@/screens/paying/payment'), 'Payment'),
  PaymentSuccess: lazyScreen(() => import('@/screens/paying/payment-success'), 'PaymentSuccess'),
  PaymentPending: lazyScreen(() => import('@/screens/paying/payment-not-done'), 'PaymentPending'),
  PaymentFailure: lazyScreen(() => import('@/screens/paying/payment-not-done'), 'PaymentFailure'),
  AddDisplay: lazyScreen(() => import('@/screens/pairing/add-display'), 'AddDisplay'),
  ReadyToPlay: lazyScreen(() => import('@/screens/pairing/ready-to-play'), 'ReadyToPlay'),
  ScreenIsConnected: lazyScreen(() => import('@/screens/pairing/screen-is-connected'), 'ScreenIsConnected'),
  PairAppleTV: lazyScreen(() => import('@/screens/pairing/pair-apple-tv'), 'PairAppleTV'),
  ArtTour: lazyScreen(() => import('@/screens/art-tour/art-tour'), 'ArtTour'),
  AWUploadWebView: lazyScreen(() => import('@/screens/upload/upload'), 'Upload'),
  Displays: lazyScreen(() => import('@/screens/displays-sample/displays'), 'Displays'),
  Display: lazyScreen(() => import('@/screens/player-remote/player/player-remote'), 'Display'),
  Catalog: lazyScreen(() => import('@/screens/channel/catalog'), 'Catalog'),
  CreateChannel: lazyScreen(() => import('@/screens/channel-editor/create-channel'), 'CreateChannel'),
  AddContentToChannel: lazyScreen(
    () => import('@/screens/channel-editor/add-content'),
    'AddContentToChannel',
  ),
  CreateTransfer: lazyScreen(() => import('@/screens/transfer/create-transfer'), 'CreateTransfer'),
  EditChannel: lazyScreen(() => import('@/screens/channel-editor/edit-channel'), 'EditChannel'),
  Devozor: lazyScreen(() => import('@/screens/channel/artcast'), 'Artcast'),
  EditArtwork: lazyScreen(() => import('@/screens/edit-artwork/edit-artwork'), 'EditArtwork'),
  Group: lazyScreen(() => import('@/screens/player-remote/group/group-remote'), 'Group'),
  Home: lazyScreen(() => import('@/screens/home/home'), 'Home'),
  EditProfile: lazyScreen(() => import('@/screens/profile/edit-profile'), 'EditProfile'),
  ChangePassword: lazyScreen(() => import('@/screens/profile/change-password'), 'ChangePassword'),
  ChangeEmail: lazyScreen(() => import('@/screens/requests/change-email'), 'ChangeEmail'),
  ChangeRole: lazyScreen(() => import('@/screens/requests/change-role'), 'ChangeRole'),
  Support: lazyScreen(() => import('@/screens/requests/support'), 'Support'),
  ManageAccount: lazyScreen(() => import('@/screens/requests/manage-account'), 'ManageAccount'),
  DeleteAccount: lazyScreen(() => import('@/screens/requests/delete-account'), 'DeleteAccount'),
  FreezeAccount: lazyScreen(() => import('@/screens/requests/freeze-account'), 'FreezeAccount'),
  FAQ: lazyScreen(() => import('@/screens/help/faq'), 'FAQ'),
  SurveyIntro: lazyScreen(() => import('@/screens/help/survey-intro'), 'SurveyIntro'),
  Menu: lazyScreen(() => import('@/screens/menu/menu'), 'Menu'),
  AppearanceSettings: lazyScreen(() => import('@/screens/menu/appearance-settings'), 'AppearanceSettings'),
  InnerBrowser: lazyScreen(() => import('@/screens/inner-browser/inner-browser'), 'InnerBrowser'),
  EditorialWeb: lazyScreen(() => import('@/screens/editorial-web/editorial-web'), 'EditorialWeb'),
  ArtcastsRecommendation: lazyScreen(
    () => import('@/screens/recommendations/artcasts-recommendation'),
    'ArtcastsRecommendation',
  ),
  Member: lazyScreen(() => import('@/screens/member/member'), 'Member'),
  MyDisplays: lazyScreen(() => import('@/screens/my-displays/my-displays'), 'MyDisplays'),
  ModalTransferPassword: lazyScreen(
    () => import('@/screens/transfer/modal-transfer-password'),
    'ModalTransferPassword',
  ),
  MoodsAndMoments: lazyScreen(
    () => import('@/screens/moods-and-moments/moods-and-moments'),
    'MoodsAndMoments',
  ),
  ArtworksByUser: lazyScreen(() => import('@/screens/results/plain-results'), 'ArtworksByUser'),
  SearchResultByQuery: lazyScreen(() => import('@/screens/results/plain-results'), 'ResultsByQuery'),
  SearchResultByGenre: lazyScreen(() => import('@/screens/results/results-by-genre'), 'ResultsByGenre'),
  SearchResultByMediaType: lazyScreen(
    () => import('@/screens/results/results-by-media-type'),
    'ResultsByMediaType',
  ),
  SearchResultByTheme: lazyScreen(() => import('@/screens/results/results-by-theme'), 'ResultsByTheme'),
  Collect: lazyScreen(() => import('@/screens/collect/collect'), 'Collect'),
  Search: lazyScreen(() => import('@/screens/search/search'), 'Search'),
  SearchResult: lazyScreen(() => import('@/screens/search/results/search-results'), 'SearchResults'),
  PlayOn: lazyScreen(() => import('@/screens/play-on/play-on'), 'PlayOn'),
  SettingsTabs: lazyScreen(() => import('@/screens/player-settings/settings-tabs'), 'SettingsTabs'),
  SchedulePresets: lazyScreen(
    () => import('@/screens/player-settings/schedule/schedule-presets'),
    'SchedulePresets',
  ),
  EditSchedulePreset: lazyScreen(
    () => import('@/screens/player-settings/schedule/edit-schedule-preset'),
    'EditSchedulePreset',
  ),
  ElementsOnScreen: lazyScreen(
    () => import('@/screens/player-settings/pages/elements-on-screen'),
    'ElementsOnScreen',
  ),
  Appearance: lazyScreen(() => import('@/screens/player-settings/pages/appearance'), 'Appearance'),
  PlaybackDuration: lazyScreen(
    () => import('@/screens/player-settings/pages/playback-duration'),
    'PlaybackDuration',
  ),
  AgeRestriction: lazyScreen(
    () => import('@/screens/player-settings/pages/age-restriction'),
    'AgeRestriction',
  ),
  LockAndControls: lazyScreen(
    () => import('@/screens/player-settings/pages/lock-and-controls'),
    'LockAndControls',
  ),
  TimeZoneSettings: lazyScreen(
    () => import('@/screens/player-settings/pages/time-zone-settings'),
    'TimeZoneSettings',
  ),
  StorageSettings: lazyScreen(
    () => import('@/screens/player-settings/pages/storage-settings'),
    'StorageSettings',
  ),
  AdvancedSettings: lazyScreen(
    () => import('@/screens/player-settings/pages/advanced-settings'),
    'AdvancedSettings',
  ),
  SelectFavoriteThemes: lazyScreen(
    () => import('@/screens/sign-up/select-favorite-themes'),
    'SelectFavoriteThemes',
  ),
  SignUpEmail: lazyScreen(() => import('@/screens/sign-up/sign-up-email'), 'SignUpEmail'),
  SignUpPassword: lazyScreen(() => import('@/screens/sign-up/sign-up-password'), 'SignUpPassword'),
  SignUpSurveyArtistProfile: lazyScreen(
    () => import('@/screens/sign-up/profile-form'),
    'SignUpSurveyArtistProfile',
  ),
  SignUpSurveyCuratorProfile: lazyScreen(
    () => import('@/screens/sign-up/profile-form'),
    'SignUpSurveyCuratorProfile',
  ),
  SignUpSurveyOrgProfile: lazyScreen(
    () => import('@/screens/sign-up/profile-form'),
    'SignUpSurveyOrgProfile',
  ),
  SignUpSurveyProfile: lazyScreen(() => import('@/screens/sign-up/profile-form'), 'SignUpSurveyProfile'),
  SignUpSurveyBusinessRole: lazyScreen(
    () => import('@/screens/sign-up/role-steps'),
    'SignUpSurveyBusinessRole',
  ),
  SignUpSurveyPrivateRole: lazyScreen(
    () => import('@/screens/sign-up/role-steps'),
    'SignUpSurveyPrivateRole',
  ),
  SignUpSurveyRoleType: lazyScreen(() => import('@/screens/sign-up/role-steps'), 'SignUpSurveyRoleType'),
  Questionnaire: lazyScreen(() => import('@/screens/onboarding/questionnaire'), 'Questionnaire'),
  Notifications: lazyScreen(() => import('@/screens/onboarding/notifications'), 'Notifications'),
  SelectingArtsLoader: lazyScreen(
    () => import('@/screens/onboarding/selecting-arts-loader'),
    'SelectingArtsLoader',
  ),
  Welcome: lazyScreen(() => import('@/screens/onboarding/welcome'), 'Welcome'),
  AtmosphereOnboarding: lazyScreen(
    () => import('@/screens/onboarding/atmosphere-onboarding'),
    'AtmosphereOnboarding',
  ),
  Tour: lazyScreen(() => import('@/screens/onboarding/tour'), 'Tour'),
  Landing: lazyScreen(() => import('@/screens/landing/landing'), 'Landing'),
  SignUp: lazyScreen(() => import('@/screens/sign-up/sign-up'), 'SignUp'),
  Login: lazyScreen(() => import('@/screens/sign-in/login'), 'Login'),
  ForgotPass: lazyScreen(() => import('@/screens/sign-in/forgot-password'), 'ForgotPassword'),
  UpdatePassword: lazyScreen(() => import('@/screens/sign-in/update-password'), 'UpdatePassword'),
  MyArea: lazyScreen(() => import('@/screens/my-area/my-area'), 'MyArea'),
  RecentlyPlayedContent: lazyScreen(
    () => import('@/screens/my-area/recently-played-content'),
    'RecentlyPlayedContent',
  ),
  FavoriteArtworks: lazyScreen(
    () => import('@/screens/my-area/saved-artworks/saved-artworks'),
    'SavedArtworks',
  ),
  FavoriteMembers: lazyScreen(
    () => import('@/screens/my-area/following/followed-members'),
    'FollowedMembers',
  ),
  FavoriteThemes: lazyScreen(() => import('@/screens/my-area/following/followed-genres'), 'FollowedGenres'),
  SearchByUserContent: lazyScreen(
    () => import('@/screens/my-area/own-search/search-one-list'),
    'SearchOneList',
  ),
  SearchByMyArea: lazyScreen(() => import('@/screens/my-area/own-search/search-my-area'), 'SearchMyArea'),
  Playlists: lazyScreen(() => import('@/screens/my-area/own-channels/playlists'), 'Playlists'),
  Artcasts: lazyScreen(() => import('@/screens/my-area/own-channels/artcasts'), 'Artcasts'),
  Catalogs: lazyScreen(() => import('@/screens/my-area/own-channels/catalogs'), 'Catalogs'),
  Portfolio: lazyScreen(() => import('@/screens/my-area/own-works/own-works'), 'Portfolio'),
  Vault: lazyScreen(() => import('@/screens/my-area/own-works/own-works'), 'Vault'),
};
