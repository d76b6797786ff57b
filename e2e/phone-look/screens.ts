/** The screens that can be looked at, and how to get there. */
import type { RouteName } from '@/routes/route-names';

import type { openApp } from '../phone/open-app';

export type App = Awaited<ReturnType<typeof openApp>>;
export type Way = (app: App) => unknown;

const open =
  (name: RouteName, params = {}): Way =>
  (app) =>
    app.open(name, params);

const openAll = <Name extends RouteName>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, open(name)])) as Record<Name, Way>;

const follow =
  (path: string, text: string): Way =>
  async (app) => {
    await app.follow(path);
    await app.see(text);
  };

/** Presses one button after the other, each as soon as it is there. */
const press =
  (...names: string[]): Way =>
  async (app) => {
    for (const name of names) await app.press(name);
  };

/** One way after the other. */
const through =
  (...ways: Way[]): Way =>
  async (app) => {
    for (const way of ways) await way(app);
  };

const see =
  (text: string): Way =>
  (app) =>
    app.see(text);

const NEWCOMER = { email: 'new@orvo.test', password: 'orvo1234' };

export const SIGNED_OUT: Record<string, Way> = {
  Landing: () => undefined,
  ...openAll('Login', 'ForgotPass', 'SignUp', 'SignUpEmail'),
  ...openAll('Questionnaire', 'Notifications', 'SelectingArtsLoader', 'Welcome'),
  UpdatePass: open('UpdatePass', { resetParams: { code: '1234', email: NEWCOMER.email } }),
  SignUpPassword: open('SignUpPassword', { email: NEWCOMER.email }),
  SignUpSurveyRoleType: open('SignUpSurveyRoleType', NEWCOMER),
  SignUpSurveyPrivateRole: open('SignUpSurveyPrivateRole', NEWCOMER),
  SignUpSurveyBusinessRole: open('SignUpSurveyBusinessRole', NEWCOMER),
  SignUpSurveyProfile: open('SignUpSurveyProfile', { ...NEWCOMER, title: '1' }),
  SignUpSurveyArtistProfile: open('SignUpSurveyArtistProfile', { ...NEWCOMER, title: '2' }),
  SignUpSurveyCuratorProfile: open('SignUpSurveyCuratorProfile', { ...NEWCOMER, title: '3' }),
  SignUpSurveyOrgProfile: open('SignUpSurveyOrgProfile', { ...NEWCOMER, title: '4' }),
};

const artwork = follow('/artwork/1004', 'It began with a lamp');
const ownArtwork = through(open('MyPortfolio'), press('Velvet Lantern, Noa Lindqvist'));
const remote = (display: string, text: string) => through(open('MyDisplays'), press(display), see(text));
const tvRemote = remote('Living Room, #101, On - Line', 'Now Playing');
const tvSettings = (...pages: RouteName[]) =>
  through(tvRemote, ...['AppleTVSettings' as const, ...pages].map((page) => open(page)));
const playerRemote = remote('Reception, #108', 'Now Displaying');
const playerSettings = (...pages: RouteName[]) =>
  through(playerRemote, ...['RemoteSettings' as const, ...pages].map((page) => open(page)));

/** A page on the way to buying a work. */
const order =
  (page: RouteName): Way =>
  async (app) => {
    const { getArtworkData } = await import('@/api/content');
    const artworkPayload = { artwork: await getArtworkData(1007), actionType: 'buy' };
    await app.open(page, { artworkPayload, suggestedAmount: 110, type: 'artwork' });
  };
const PACK = {
  price: 250,
  parameters_json: { value: 250 },
  providerData: { currency: 'EUR', localizedPrice: '250 €' },
};

export const SIGNED_IN: Record<string, Way> = {
  ...openAll(
    'Home',
    'Search',
    'Collect',
    'MoodsAndMoments',
    'RecentlyPlayedContent',
    'ArtcastsRecommendation',
  ),
  SearchResult: open('SearchResult', { searchQuery: 'light' }),
  SearchResultByQuery: open('SearchResultByQuery', { query: 'light', title: 'Light' }),
  SearchResultByGenre: open('SearchResultByGenre', { genreID: 'AB', genreName: 'Abstract' }),
  SearchResultByMediaType: open('SearchResultByMediaType', { data: { code: 'FG', name: 'Photography' } }),
  SearchResultByTheme: open('SearchResultByTheme', { data: { id: 1, name: 'Nature' } }),
  ArtworksByUser: open('ArtworksByUser', { userID: 1, userName: 'Noa Lindqvist' }),
  SearchByMyArea: open('SearchByMyArea'),
  SearchByUserContent: open('SearchByUserContent', { context: 'MY_AREA_PORTFOLIO' }),
  ...openAll('SearchArtworks', 'SearchArtcasts', 'SearchCatalogs', 'SearchMembers', 'CollectCatalogs'),
  ...openAll('MyAreaArt', 'MyAreaPlaylists', 'MyAreaDisplays'),
  ...openAll('MyArea', 'MyPortfolio', 'MyArtcasts', 'MyCatalogs', 'MyPlaylists', 'MyVault', 'MyDisplays'),
  ...openAll('FavoriteArtworks', 'FavoriteMembers', 'FavoriteThemes', 'SelectFavoriteThemes'),

  Artwork: artwork,
  ArtworksCarousel: ownArtwork,
  ArtworkMenu: through(open('MyPortfolio'), press('More: Velvet Lantern')),
  AddTo: through(artwork, press('Add To...')),
  AddToPlaylist: through(artwork, press('Add To...', 'Add to a Playlist')),
  CreatePlaylist: through(artwork, press('Add To...', 'Add to a Playlist', 'Create new Playlist')),
  ShareWithQR: through(artwork, press('Share with QR')),
  Buy: through(follow('/artwork/1007', 'Ravi Caldera'), press('Buy $350')),
  EditArtwork: through(ownArtwork, press('Edit')),
  CreateTransfer: through(ownArtwork, press('Transfer')),
  Player: through(artwork, press('Play on Screen', 'Mobile Player (This Device)')),
  ArtTour: open('ArtTour', { context: 'TAG', tag: 'pattern', index: 0 }),
  Devozor: follow('/channel/2003-the-long-exhale', 'The Long Exhale'),
  Catalog: follow('/channel/3022-works-to-rent', 'Works to Rent'),
  Member: follow('/member/mika-hoshino', 'Mika Hoshino'),
  AtmosphereOnboarding: open('AtmosphereOnboarding'),
  CreateChannel: open('CreateChannel'),
  AddContentToChannel: open('AddContentToChannel'),
  EditChannel: through(open('MyPlaylists'), press('More: Rainy Sunday', 'Edit')),
  TransferPassword: follow('/channel/2003-the-long-exhale?share=demo-locked-artcast', 'Shared Link'),

  ...openAll('Settings', 'AppearanceSettings', 'ManageAccount', 'DeleteAccount', 'FreezeAccount'),
  ...openAll('EditProfile', 'ChangeRole', 'ChangeEmail', 'ChangePassword'),
  ...openAll('Support', 'FAQ', 'EditorialWeb', 'Tour', 'AWUploadWebView'),
  SurveyIntro: open('SurveyIntro', { URL: 'https://orvo.test' }),
  InnerBrowser: open('InnerBrowser', { url: 'https://orvo.test', headerTitle: 'Orvo' }),
  ...openAll('Credits', 'GetCredits', 'PaymentPending', 'PaymentFailure'),
  ReviewOrder: open('ReviewOrder', { product: PACK }),
  PurchaseStatus: open('PurchaseStatus', { product: PACK, isCredited: true }),
  NoCredits: order('NoCredits'),
  CompleteOrder: order('CompleteOrder'),
  Payment: order('Payment'),
  PaymentSuccess: order('PaymentSuccess'),

  ...openAll('AddDisplay', 'PairAppleTV', 'PlayOn', 'ScreenIsConnected', 'ReadyToPlay', 'Displays'),
  Group: remote('Gallery', 'Group Remote'),
  TvRemote: tvRemote,
  TvAddArt: through(tvRemote, press('Add Art')),
  TvSettings: tvSettings(),
  TvElementsOnScreen: tvSettings('ElementsOnScreen'),
  TvAppearance: tvSettings('Appearance'),
  TvArtworkPlayback: tvSettings('ArtworkPlayback'),
  TvPlaybackTime: through(
    tvSettings('ArtworkPlayback'),
    press('Playback Time', 'Video Playback Time: 2 minutes'),
  ),
  TvStillImagePlayback: tvSettings('ArtworkPlayback', 'StillImagePlayback'),
  TvVideoPlayback: tvSettings('ArtworkPlayback', 'VideoPlayback'),
  TvAgeRestriction: tvSettings('AgeRestriction'),
  TvLockAndControls: tvSettings('LockAndControls'),
  TvLockCode: through(tvSettings('LockAndControls'), press('Lock Display with Code')),
  TvSchedulePresets: tvSettings('SchedulePresets'),
  TvEditSchedulePreset: through(
    remote('Dining Room, #113, On - Line', 'Now Playing'),
    open('AppleTVSettings'),
    open('EditSchedulePreset', { presetID: 'breakfast' }),
  ),
  TvDownloadManagement: tvSettings('DownloadManagement'),
  PlayerRemote: playerRemote,
  PlayerSettings: playerSettings(),
  PlayerDeviceSettings: through(playerRemote, open('DeviceSettings')),
  PlayerElementsOnScreen: playerSettings('ElementsOnScreen'),
  PlayerAppearance: playerSettings('Appearance'),
  PlayerColorWheel: through(playerSettings('Appearance'), press('Font Color, #FFFFFF')),
  PlayerPlaybackDuration: playerSettings('PlaybackDuration'),
  PlayerAgeRestriction: playerSettings('AgeRestriction'),
  PlayerLockAndControls: playerSettings('LockAndControls'),
  PlayerSchedulePresets: playerSettings('SchedulePresets'),
  PlayerEditSchedulePreset: through(playerSettings('SchedulePresets'), press('Night, 23:00 - 07:00')),
  PlayerTimeZone: playerSettings('TimeZoneSettings'),
  PlayerStorage: playerSettings('StorageSettings'),
  PlayerAdvanced: playerSettings('AdvancedSettings'),
};

/** The button that must stay in sight while people type in the last field. */
export const FORMS: Record<string, string> = {
  Login: 'Login',
  ForgotPass: 'Reset Password',
  SignUpEmail: 'Continue',
  SignUpPassword: 'Continue',
  SignUpSurveyArtistProfile: 'Create my account',
  SignUpSurveyCuratorProfile: 'Create my account',
  ChangeRole: 'Send Change Request',
  ChangeEmail: 'Send Change Request',
  ChangePassword: 'Change Password',
  Support: 'Send',
  TransferPassword: 'Send',
};
