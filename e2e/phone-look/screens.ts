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
  ...openAll('Login', 'ForgotPass', 'SignUp', 'SignUpEmail', 'Questionnaire', 'Welcome', 'Notifications'),
  UpdatePass: open('UpdatePass', { resetParams: { code: '1234', email: NEWCOMER.email } }),
  SignUpPassword: open('SignUpPassword', { email: NEWCOMER.email }),
  SignUpSurveyRoleType: open('SignUpSurveyRoleType', NEWCOMER),
  SignUpSurveyPrivateRole: open('SignUpSurveyPrivateRole', NEWCOMER),
  SignUpSurveyBusinessRole: open('SignUpSurveyBusinessRole', NEWCOMER),
  SignUpSurveyProfile: open('SignUpSurveyProfile', { ...NEWCOMER, title: '1' }),
  SignUpSurveyArtistProfile: open('SignUpSurveyArtistProfile', { ...NEWCOMER, title: '2' }),
  SignUpSurveyOrgProfile: open('SignUpSurveyOrgProfile', { ...NEWCOMER, title: '4' }),
};

const artwork = follow('/artwork/1004', 'It began with a lamp');
const ownArtwork = through(open('MyPortfolio'), press('Velvet Lantern, Noa Lindqvist'));
const tvRemote = through(open('MyDisplays'), press('Living Room, #101, On - Line'), see('Now Playing'));
const tvSettings = (...pages: RouteName[]) =>
  through(tvRemote, ...['AppleTVSettings' as const, ...pages].map((page) => open(page)));
const playerRemote = through(open('MyDisplays'), press('Reception, #108'), see('Now Displaying'));
const playerSettings = (...pages: RouteName[]) =>
  through(playerRemote, ...['RemoteSettings' as const, ...pages].map((page) => open(page)));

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
  SearchByMyArea: open('SearchByMyArea'),
  ...openAll('MyArea', 'MyPortfolio', 'MyArtcasts', 'MyCatalogs', 'MyPlaylists', 'MyVault', 'MyDisplays'),
  ...openAll('FavoriteArtworks', 'FavoriteMembers', 'FavoriteThemes', 'SelectFavoriteThemes'),

  Artwork: artwork,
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
  CreateChannel: open('CreateChannel'),

  ...openAll('Settings', 'AppearanceSettings', 'ManageAccount', 'DeleteAccount', 'FreezeAccount'),
  ...openAll('EditProfile', 'ChangeRole', 'ChangeEmail', 'ChangePassword'),
  ...openAll('Support', 'FAQ', 'EditorialWeb', 'Tour', 'AWUploadWebView'),
  ...openAll('Credits', 'GetCredits', 'PaymentPending', 'PaymentFailure'),

  ...openAll('AddDisplay', 'PairAppleTV', 'PlayOn', 'ScreenIsConnected', 'ReadyToPlay'),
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
  TvAgeRestriction: tvSettings('AgeRestriction'),
  TvLockAndControls: tvSettings('LockAndControls'),
  TvLockCode: through(tvSettings('LockAndControls'), press('Lock Display with Code')),
  TvSchedulePresets: tvSettings('SchedulePresets'),
  TvDownloadManagement: tvSettings('DownloadManagement'),
  PlayerRemote: playerRemote,
  PlayerSettings: playerSettings(),
  PlayerElementsOnScreen: playerSettings('ElementsOnScreen'),
  PlayerAppearance: playerSettings('Appearance'),
  PlayerColorWheel: through(playerSettings('Appearance'), press('Font Color, #FFFFFF')),
  PlayerPlaybackDuration: playerSettings('PlaybackDuration'),
  PlayerAgeRestriction: playerSettings('AgeRestriction'),
  PlayerLockAndControls: playerSettings('LockAndControls'),
  PlayerSchedulePresets: playerSettings('SchedulePresets'),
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
  ChangeRole: 'Send Change Request',
  ChangeEmail: 'Send Change Request',
  ChangePassword: 'Change Password',
  Support: 'Send',
};
