/**
 * Every route of the app and where it stands. A route name may stand in several navigators; a move opens it in
 * the one nearest to where the person is (navigation/root-router.ts). What each screen name shows is in
 * navigation/screens.ts.
 */
export interface StackTable {
  kind: 'stack';
  /** Where the stack starts; its first route when absent. */
  initial?: string;
  /** Routes that open as modals over the previous screen. */
  modal?: readonly string[];
  routes: Readonly<Record<string, RouteTarget>>;
}

/** The bottom tabs, or the two areas of the app, of which one shows at a time. */
export interface TabsTable {
  kind: 'tabs' | 'areas';
  routes: Readonly<Record<string, RouteTarget>>;
}

/** One screen that draws top tabs of its own; the screen also says what each tab shows. */
export interface PagesTable {
  kind: 'pages';
  screen: string;
  routes: Readonly<Record<string, string>>;
}

export type NavigatorTable = StackTable | TabsTable | PagesTable;
/** What a route shows: a screen by its name, or a navigator. */
export type RouteTarget = string | NavigatorTable;

/** Routes with the same names as their screens. */
function screens<const Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { [N in Name]: N };
}

const MEMBER = {
  kind: 'pages',
  screen: 'Member',
  routes: screens('MemberAbout', 'MemberArtworks', 'MemberArtcasts', 'MemberCatalogs'),
} as const satisfies NavigatorTable;

const RESULT_PAGES = screens('Artworks', 'Artcasts', 'Catalogs');

const RESULT_BY_THEME = {
  kind: 'pages',
  screen: 'SearchResultByTheme',
  routes: RESULT_PAGES,
} as const satisfies NavigatorTable;

const EDIT_PROFILE = {
  kind: 'stack',
  routes: screens('EditProfile', 'ChangeRole', 'ChangeEmail', 'ChangePassword', 'Support'),
} as const satisfies NavigatorTable;

const AUTH_STACK = {
  kind: 'stack',
  modal: ['Tour'],
  routes: {
    ...screens('Landing', 'SignUp', 'Login', 'InnerBrowser', 'ForgotPass'),
    UpdatePass: 'UpdatePassword',
    ...screens('SignUpEmail', 'SignUpPassword', 'Notifications', 'SelectingArtsLoader'),
    ...screens('SignUpSurveyOrgProfile', 'SignUpSurveyArtistProfile', 'SignUpSurveyProfile'),
    ...screens('SignUpSurveyCuratorProfile', 'EditorialWeb', 'Tour', 'Catalog', 'Devozor', 'Artwork'),
    Member: MEMBER,
    TransferPassword: 'ModalTransferPassword',
    ...screens('SelectFavoriteThemes', 'SignUpSurveyRoleType', 'SignUpSurveyPrivateRole'),
    ...screens('SignUpSurveyBusinessRole', 'Questionnaire', 'Welcome', 'AtmosphereOnboarding'),
  },
} as const satisfies NavigatorTable;

const HOME_STACK = {
  kind: 'stack',
  modal: ['Devozor', 'Artwork', 'ArtcastsRecommendation'],
  routes: {
    ...screens('Home', 'MoodsAndMoments', 'FavoriteArtworks', 'Devozor', 'Artwork'),
    Member: MEMBER,
    ...screens('Catalog', 'ArtworksCarousel', 'ArtTour', 'SearchResultByMediaType'),
    SearchResultByTheme: RESULT_BY_THEME,
    ...screens('ArtcastsRecommendation', 'FavoriteMembers'),
  },
} as const satisfies NavigatorTable;

const COLLECT_STACK = {
  kind: 'stack',
  routes: {
    Collect: { kind: 'pages', screen: 'Collect', routes: screens('CollectArtworks', 'CollectCatalogs') },
    ArtworksCarousel: 'ArtworksCarousel',
    SearchResultByTheme: RESULT_BY_THEME,
    ...screens('Artwork', 'Catalog'),
  },
} as const satisfies NavigatorTable;

const SEARCH_STACK = {
  kind: 'stack',
  routes: {
    Search: {
      kind: 'pages',
      screen: 'Search',
      routes: {
        ...screens('SearchOverview', 'SearchArtworks', 'SearchArtcasts', 'SearchCatalogs'),
        ...screens('SearchArtists', 'SearchMembers'),
      },
    },
    ...screens('Devozor', 'Catalog', 'Artwork', 'ArtworksCarousel', 'ArtTour'),
    SearchResultByTheme: RESULT_BY_THEME,
    SearchResultByMediaType: 'SearchResultByMediaType',
    SearchResultByGenre: { kind: 'pages', screen: 'SearchResultByGenre', routes: RESULT_PAGES },
    ArtworksByUser: 'ArtworksByUser',
    Member: MEMBER,
    SearchResult: {
      kind: 'pages',
      screen: 'SearchResult',
      routes: screens('ArtworksSearch', 'ArtcastsSearch', 'CatalogsSearch', 'MembersSearch'),
    },
    MoodsAndMoments: 'MoodsAndMoments',
    Collect: COLLECT_STACK,
  },
} as const satisfies NavigatorTable;

const MY_AREA_STACK = {
  kind: 'stack',
  modal: ['Devozor', 'Artwork', 'EditProfileStack'],
  routes: {
    MyAreaTabs: {
      kind: 'pages',
      screen: 'MyArea',
      routes: screens('MyAreaAll', 'MyAreaArt', 'MyAreaPlaylists', 'MyAreaDisplays'),
    },
    ...screens('Devozor', 'Artwork', 'ArtworksCarousel', 'Catalog'),
    Member: MEMBER,
    ...screens('FavoriteThemes', 'FavoriteMembers', 'FavoriteArtworks'),
    TransferPassword: 'ModalTransferPassword',
    SearchResultByTheme: RESULT_BY_THEME,
    ArtTour: 'ArtTour',
    MyPortfolio: 'Portfolio',
    MyArtcasts: 'Artcasts',
    MyCatalogs: 'Catalogs',
    MyPlaylists: 'Playlists',
    MyVault: 'Vault',
    MyDisplays: 'MyDisplays',
    EditProfileStack: EDIT_PROFILE,
    ...screens('RecentlyPlayedContent', 'SearchByUserContent', 'SearchByMyArea'),
  },
} as const satisfies NavigatorTable;

const DISPLAY_SETTINGS_STACK = {
  kind: 'stack',
  routes: {
    SettingsTabs: {
      kind: 'pages',
      screen: 'SettingsTabs',
      routes: screens('ContentSettings', 'DeviceSettings'),
    },
    ...screens('ElementsOnScreen', 'Appearance', 'PlaybackDuration', 'AgeRestriction', 'LockAndControls'),
    ...screens('SchedulePresets', 'TimeZoneSettings', 'StorageSettings', 'AdvancedSettings'),
    EditSchedulePreset: 'EditSchedulePreset',
  },
} as const satisfies NavigatorTable;

const DISPLAYS_STACK = {
  kind: 'stack',
  initial: 'Remote',
  modal: ['Displays', 'Remote'],
  routes: {
    Displays: 'Displays',
    Remote: {
      kind: 'stack',
      modal: ['Remote', 'RemoteGroup'],
      routes: { Remote: 'Display', RemoteSettings: DISPLAY_SETTINGS_STACK, RemoteGroup: 'Group' },
    },
  },
} as const satisfies NavigatorTable;

const TV_REMOTE_STACK = {
  kind: 'stack',
  routes: {
    AppleTVRemote: 'AppleTVRemote',
    AppleTVSettings: {
      kind: 'stack',
      routes: {
        AppleTVSettings: 'AppleTVSettings',
        ElementsOnScreen: 'TvElementsOnScreen',
        Appearance: 'TvAppearance',
        ...screens('ArtworkPlayback', 'StillImagePlayback', 'VideoPlayback'),
        AgeRestriction: 'TvAgeRestriction',
        LockAndControls: 'TvLockAndControls',
        SchedulePresets: 'TvSchedulePresets',
        EditSchedulePreset: 'TvEditSchedulePreset',
        DownloadManagement: 'DownloadManagement',
      },
    },
  },
} as const satisfies NavigatorTable;

const SETTINGS_STACK = {
  kind: 'stack',
  modal: ['EditProfileStack'],
  routes: {
    ...screens('Menu', 'AddDisplay', 'InnerBrowser', 'AWUploadWebView'),
    EditProfileStack: EDIT_PROFILE,
    ...screens('Support', 'FAQ', 'EditorialWeb'),
    Remote: DISPLAYS_STACK,
    ManageAccount: { kind: 'stack', routes: screens('ManageAccount', 'DeleteAccount', 'FreezeAccount') },
    ...screens('SelectFavoriteThemes', 'AppearanceSettings'),
  },
} as const satisfies NavigatorTable;

const ROOT_STACK = {
  kind: 'stack',
  modal: [
    'PlayOn',
    'ArtcastsRecommendationSignup',
    'AppleTVRemote',
    'Remote',
    'ReadyToPlay',
    'ScreenIsConnected',
  ],
  routes: {
    Tabs: { kind: 'tabs', routes: { Home: HOME_STACK, Search: SEARCH_STACK, MyArea: MY_AREA_STACK } },
    ...screens('Credits', 'NoCredits', 'GetCredits', 'ReviewOrder', 'PurchaseStatus', 'CompleteOrder'),
    ArtcastsRecommendationSignup: 'ArtcastsRecommendation',
    Settings: SETTINGS_STACK,
    Survey: { kind: 'stack', routes: screens('SurveyIntro') },
    AppleTVRemote: TV_REMOTE_STACK,
    Payment: 'Payment',
    Remote: DISPLAYS_STACK,
    ...screens('PaymentSuccess', 'PaymentPending', 'PaymentFailure', 'FAQ', 'EditorialWeb'),
    ...screens('InnerBrowser', 'Support'),
    TransferPassword: 'ModalTransferPassword',
    EditProfileStack: EDIT_PROFILE,
    ...screens('EditArtwork', 'EditChannel'),
    CreateChannel: { kind: 'stack', routes: screens('CreateChannel', 'AddContentToChannel') },
    ...screens('AWUploadWebView', 'CreateTransfer', 'AddDisplay'),
    SearchResultByQuery: {
      kind: 'stack',
      routes: screens('SearchResultByQuery', 'ArtworksCarousel', 'Artwork'),
    },
    ...screens('Tour', 'PairAppleTV', 'PlayOn', 'Artwork', 'Devozor', 'Catalog'),
    Member: MEMBER,
    ...screens('ArtworksCarousel', 'ReadyToPlay', 'ScreenIsConnected'),
  },
} as const satisfies NavigatorTable;

/** The signed-out and the signed-in area. */
export const ROUTE_TREE = {
  kind: 'areas',
  routes: { AuthStack: AUTH_STACK, RootStack: ROOT_STACK },
} as const satisfies NavigatorTable;
