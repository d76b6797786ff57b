/**
 * Every text that our analytics events carry. The reports group by these texts, letter for letter: a
 * spelling that looks wrong ("Phisically", "Minimazed") is the one that years of data have.
 */

/** Event names. */
export const ANALYTICS_EVENTS = {
  APP_INSTALL: 'App Install',
  RECEIVE_INSTALL_ATTRIBUTION: 'Receive Install Attribution',
  RECEIVE_CAMPAIGN_ATTRIBUTION: 'Receive Campaign Attribution',
  SIGN_UP: 'Sign Up',
  ACT_ON_PVP_SCREEN: 'Act on PVP Screen',
  ACT_ON_SIGN_UP: 'Act on Sign Up',
  ACCOUNT_CREATED_SUCCESFULLY: 'Account Created Successfully',
  LOGGED_IN_SUCCESSFULLY: 'Logged In Successfully',
  VIEW_GET_STARTED_DIALOG: 'View Get Started Dialog',
  ACT_ON_GET_STARTED: 'Act on Get Started',
  BUY_ARTWORK: 'Buy Artwork',
  ADD_TO_WISHLIST: 'Add to Wishlist',
  REMOVE_FROM_WISHLIST: 'Remove From Wishlist',
  ADD_TO_PLAYLIST: 'Add to Playlist',
  CREATE_NEW_PLAYLIST: 'Create New Playlist',
  CONFIRM_CLOSE_PLAYER: 'Confirm Close Player',
  SELECT_ARTWORKS: 'Select Artworks',
  ADD_TO_QUEUE: 'Add to Queue',
  VIEW_ARTWORK_INFO: 'View Artwork Info Page',
  VIEW_CATALOG_INFO: 'View Catalog Info Page',
  VIEW_ARTCAST_INFO: 'View Devozor Info Page',
  LEAVE_ARTWORK_INFO: 'Leave Artwork Info Page',
  LEAVE_ARTCAST_INFO: 'Leave Devozor Info Page',
  LEAVE_CATALOG_INFO: 'Leave Catalog Info Page',
  ACT_ON_PLAYER: 'Act On Player',
  PLAY_ARTWORK: 'Play Artwork',
  STOP_PLAYING: 'Stop Playing',
  START_CASTING: 'Start Casting',
  SHARE: 'Share',
  SEARCH: 'Search',
  CHANGE_FILTER: 'Change Filter',
  SHARE_ACCOUNT: 'Share Account',
  UPLOAD: 'Upload',
  EDIT_ARTWORK: 'Edit Artwork',
  EDIT_DEVOZOR: 'Edit Devozor',
  EDIT_CATALOG: 'Edit Catalog',
  PAIR_DISPLAY: 'Pair Display',
  DISPLAY_PAIRED_SUCCESSFULLY: 'Display Paired Successfully',
  OPEN_APP: 'Open App',
  CLOSE_APP: 'Close App',
  SUBSCRIBE_TO_DEVOZOR: 'Subscribe to Devozor',
  START_ART_TOUR_MODE_SESSION: 'Start Art Tour Mode Session',
  END_ART_TOUR_MODE_SESSION: 'End Art Tour Mode Session',
  VIEW_ARTWORK_ART_TOUR: 'View Artwork Art Tour',
  LEAVE_ARTWORK_ART_TOUR: 'Leave Artwork Art Tour',
  CHANGE_ART_TOUR_MODE: 'Change Art Tour Mode',
  BROWSE_BY_MEDIA_TYPE: 'Browse by Media Type',
  ATTEMPT_SOCIAL_CONNECT: 'Attempt Social Connect',
  CREATE_ACCOUNT: 'Create Account',
  SIGN_UP_COMPLETED_SUCCESSFULLY: 'Sign Up Completed Successfully',
  CHANGE_PERMISSION: 'Change Permission',
  REMOVE_FROM_PLAYLIST: 'Remove From Playlist',
  REMOVE_FROM_QUEUE: 'Remove From Queue',
  STOP_CASTING: 'Stop Casting',
  TRANSFER: 'Transfer',
  VIEW_HOME_SCREEN: 'View Home Screen',
  VIEW_DISCOVER_SCREEN: 'View Discover Screen',
  VIEW_DISPLAYS_SCREEN: 'View Displays Screen',
  VIEW_MY_AREA: 'View My Area',
  CONNECT_WALLET: 'Connect Wallet',
  WALLET_CONNECTED_SUCCESSFULLY: 'Wallet Connected Successfully',
} as const;

/**
 * The union of the texts on the right-hand side of the table, not of its keys: 'App Install' is an
 * AnalyticsEvent and 'APP_INSTALL' is not. It is derived from the table, so a new entry joins the
 * union by itself, and code that spells out a text which has since been changed or removed stops
 * compiling. This rests on the "as const" of the table: without it the texts would widen to string
 * and the union would accept any text.
 */
export type AnalyticsEvent = (typeof ANALYTICS_EVENTS)[keyof typeof ANALYTICS_EVENTS];

/** Names of the properties of an event. */
export const ANALYTICS_EVENTS_PROPERTIES = {
  CAMPAIGN_NAME: 'Campaign Name',
  CAMPAIGN_TYPE: 'Campaign Type',
  AD_SET: 'Ad Set',
  AD_NAME: 'Ad Name',
  MEDIA_SOURCE: 'Media Source',
  ACTION: 'Action',
  ACCOUNT_TYPE: 'Account Type',
  ORVO_ID: 'Orvo User ID',
  POSITION: 'Position',
  ORIGIN: 'Origin',
  PROGRESS: 'Progress',
  DURATION: 'Duration (s)',
  YEAR: 'Year',
  FILE_TYPE: 'File Type',
  RESOLUTION_X: 'Resolution X',
  RESOLUTION_Y: 'Resolution Y',
  FPS: 'Framerate FPS',
  LIMITED_EDITION_OF: 'Limited Edition of',
  CURRENCY: 'Currency',
  PRICE: 'Price',
  ARTWORK_ID: 'Artwork ID',
  UPLOADER_NAME: 'Uploader Name',
  UPLOADER_ID: 'Uploader ID',
  IS_UPLOADER: 'Is Uploader',
  IS_FEATURED: 'Is Featured',
  IS_IN_WISHLIST: 'Is in Wishlist',
  IS_ACCEPTED: 'Is Accepted',
  IS_ADDED: 'Is Added',
  IS_APPRICIATED: 'Is Appriciated',
  IS_CONSIGNEE: 'Is Consignee',
  IS_LOANED: 'Is Loaned',
  IS_PURCHASED: 'Is Purchased',
  IS_RENTED: 'Is Rented',
  TYPE: 'Type',
  ITEM_NAME: 'Item Name',
  NUMBER_OF_ARTWORKS_TO_ADD: 'Number of Artworks To Add',
  NUMBER_OF_ARTWORKS_SELECTED: 'Number of Artworks Selected',
  NUMBER_OF_ARTWORKS_ADDED: 'Number of Artworks Added',
  CURATOR_NAME: 'Curator Name',
  CREATOR_NAME: 'Creator Name',
  ARTWORKS_INCLUDED: 'Artworks Included',
  ARTISTS_INCLUDED: 'Artists Included',
  NUMBER_OF_ARTWORKS_IN_CATALOG: 'Number of Artworks in Catalog',
  IS_VISIBLE: 'Is Visible',
  IS_CREATOR: 'Is Creator',
  DEVOZOR_ID: 'Devozor ID',
  CATALOG_ID: 'Catalog ID',
  NUMBER_OF_ARTWORKS_IN_DEVOZOR: 'Number of Artworks in Devozor',
  IS_SUBSCRIBED: 'Is Subscribed',
  PLAYER_MODE: 'Player Mode',
  PLAYER_STATUS: 'Player Status',
  TIME_ELAPSED: 'Time Elapsed (s)',
  TIME_REMAINING: 'Time Remaining (s)',
  PLAYER_TYPE: 'Player Type',
  APP_STATE: 'App State',
  IS_FULLSCREEN: 'Is Full Screen',
  IS_LOOP_ENABLED: 'Is Loop Enabled',
  IS_CASTING_DEVICE_CONNECTED: 'Is Casting Device Connected',
  PLAYING_TRIGGER: 'Playing Trigger',
  ARTIST_NAME: 'Artist Name',
  ARTWORK_NAME: 'Artwork Name',
  CATALOG_NAME: 'Catalog Name',
  DEVOZOR_NAME: 'Devozor Name',
  MEDIA_CATEGORY: 'Media Category',
  ARTWORK_DURATION: 'Artwork Duration (s)',
  TOTAL_PLAYBACK_DURATION: 'Total Playback Duration (s)',
  PLAYED_DURATION: 'Played Duration (%)',
  NUMBER_OF_COMPLETED_LOOPS: 'Number of Completed Loops',
  IS_COMPLETED: 'Is Completed',
  STOP_REASON: 'Stop Reason',
  ITEMS_IN_QUEUE: 'Items in Queue',
  TARGET: 'Target',
  ARTWORKS_IN_CASTING: 'Artworks in Casting',
  CONTENT_TYPE: 'Content Type',
  IS_ALL_RESULTS: 'Is All Results',
  SEARCH_TERM: 'Search Term',
  NUMBER_OF_RESULTS_RETURNED: 'Number of Results Returned',
  LIST_NAME: 'List Name',
  FROM: 'From',
  TO: 'To',
  ARTWORK_VISIBILITY: 'Artwork Visibility',
  CHANNEL_VISIBILITY: 'Channel Visibility',
  GENRE: 'Genre',
  PRIMARY_GENRE: 'Primary Genre',
  SECONDARY_GENRE: 'Secondary Genre',
  KEYWORDS: 'Keywords',
  NUMBER_OF_ARTWORKS_INCLUDED: 'Number of Artworks Included',
  PAIR_METHOD: 'Pair Method',
  PRODUCT_PLATFORM: 'Product Platform',
  SCREEN_NAME: 'Screen Name',
  NUMBER_OF_ARTWORKS_VIEWED: 'Number of Artworks Viewed',
  AVERAGE_TIME_SPENT_PER_ARTWORK: 'Average Time Spent per Artwork',
  IS_EMULATOR: 'Is Emulator',
  TIME_OF_DAY: 'Time of Day',
  ACCOUNT: 'Account',
  IS_UPDATE: 'Is Update',
  POSITION_IN_LIST: 'Position in List',
  MARKET_ORDER: 'Market Order',
  PERMISSION_TYPE: 'Permission Type',
  PERMISSION_GRANTED: 'Permission Granted',
  NUMBER_OF_ARTWORKS_TO_REMOVE: 'Number of Artworks To Remove',
  NUMBER_OF_ITEMS_TO_PLAY: 'Number of Items to Play',
  PLAY_MODE: 'Play Mode',
  DISPLAY_ID: 'Display ID',
  ITEMS_CASTED: 'Items Casted',
  DURATION_IN_SECONDS: 'Duration in Seconds',
  TRANSFER_TYPE: 'Transfer Type',
  SOURCE: 'Source',
  DESTINATION: 'Destination',
  USER_ROLE: 'User Role',
  ORGANIZATION_TYPE: 'Organization Type',
  WALLET: 'Wallet',
} as const;

/** Names of the properties of a person. QUESTIONNAIRE_ANSWER is a pattern: one property for each question. */
export const ANALYTICS_USER_PROPERTIES = {
  INSTALL_DATE: 'Install Date',
  USER_CONVERTED_BY_CAMPAIGN: 'User Converted by Campaign',
  CAMPAIGNS_ACTIVATED_BY_USER: 'Campaigns Activated by User',
  COUNTRY: 'Country',
  USER_FEATURED: 'User Featured',
  USER_TITLE: 'User Title',
  IS_APPLE_CONNECTED: 'Is Apple Connected',
  IS_GOOGLE_CONNECTED: 'Is Google Connected',
  IS_FACEBOOK_CONNECTED: 'Is Facebook Connected',
  IS_EMAIL_CONNECTED: 'Is Email Connected',
  ACCOUNT_CREATION_DATE: 'Account Creation Date',
  ORVO_ID: 'Orvo User ID',
  REMOTE_ID: 'Remote ID',
  LAST_LOGGED_IN_DATE: 'Last Logged In Date',
  GET_STARTED_PROGRESS: 'Get Started Progress (%)',
  LAST_APP_OPEN: 'Last App Open',
  TOTAL_NUMBER_OF_APP_OPENS: 'Total Number of App Opens',
  ARTWORKS_VIEWED: 'Artworks Viewed',
  ARTWORKS_PLAYED: 'Artworks Played',
  NUMBER_OF_TIMES_PLAYED_ARTWORK: 'Number of Times Played Artwork',
  ARTWORKS_BOUGHT: 'Artworks Bought',
  NUMBER_OF_TIMES_ADDED_TO_PLAYLIST: 'Number of Times Added to Playlist',
  NUMBER_OF_TIMES_ADDED_TO_QUEUE: 'Number of Times Added to Queue',
  CATALOGS_VIEWED: 'Catalogs Viewed',
  ARTCASTS_VIEWED: 'Artcasts Viewed',
  ARTWORKS_COMPLETED: 'Artworks Completed',
  NUMBER_OF_TIMES_COMPLETED_ARTWORKS: 'Number of Times Completed Artworks',
  NUMBER_OF_TIMES_CASTED: 'Number of Times Casted',
  NUMBER_OF_TIMES_SHARED_SOCIALLY: 'Number of Times Shared Socially',
  NUMBER_OF_TIMES_SHARED_PHISICALLY: 'Number of Times Shared Phisically',
  ARTWORKS_SHARED: 'Artworks Shared',
  CATALOG_SHARED: 'Catalog Shared',
  DEVOZOR_SHARED: 'Devozor Shared',
  ARTWORKS_EDITED: 'Artworks Edited',
  ARTCASTS_EDITED: 'Artcasts Edited',
  CATALOGS_EDITED: 'Catalogs Edited',
  FIRST_SEARCHED: 'First Searched',
  LAST_SEARCHED: 'Last Searched',
  TOTAL_NUMBER_OF_SEARCHES: 'Total Number of Searches',
  TERMS_SEARCHED: 'Terms Searched',
  NUMBER_OF_TIMES_EDITED_ARTWORKS: 'Number of Times Edited Artworks',
  NUMBER_OF_TIMES_EDITED_ARTCASTS: 'Number of Times Edited Artcasts',
  NUMBER_OF_TIMES_EDITED_CATALOGS: 'Number of Times Edited Catalogs',
  NUMBER_OF_PAIRED_ATTEMPTS: 'Number of Paired Attempts',
  NUMBER_OF_DISPLAYS_PAIRED: 'Number of Displays Paired',
  SUBSCRIBED_ARTCASTS: 'Subscribed Artcasts',
  PRODUCT_PLATFORMS_USED: 'Product Platforms Used',
  NUMBER_OF_ARTWORKS_INFO_PAGES_VIEWED: 'Number of Artworks Info Pages Viewed',
  NUMBER_OF_ARTWORK_ART_TOUR_VIEWS: 'Number of Artwork Art Tour Views',
  NUMBER_OF_TIMES_ADDED_TO_WISHLIST: 'Number of Times Added to Wishlist',
  NUMBER_OF_TIMES_REMOVED_FROM_WISHLIST: 'Number of Times Removed from Wishlist',
  FOLLOWED_GENRES: 'Followed Genres',
  QUESTIONNAIRE_ANSWER: 'Questionnaire {{key}} Answer',
  SIGN_UP_DATE: 'Sign Up Date',
  IS_CAMERA_PERMISSION_GRANTED: 'Is Camera Permission Granted',
  IS_NOTIFICATION_PERMISSION_GRANTED: 'Is Notification Permision Granted',
  NUMBER_OF_TIMES_REMOVED_FROM_PLAYLIST: 'Number of Times Removed from Playlist',
  NUMBER_OF_TIMES_REMOVED_FROM_QUEUE: 'Number of Times Removed from Queue',
  ARTWORKS_CASTED: 'Artworks Casted',
  NUMBER_OF_TIMES_TRANSFERED: 'Number of Times Transfered',
  CHANNELS_TRANSFERED: 'Channels Transfered',
  AGE: 'Age',
  GENDER: 'Gender',
} as const;

/** The places of a member page from which content opens; `from` says how the person came to the page. */
function memberOrigins<From extends string>(from: From) {
  // The five groups under ANALYTICS_ORIGINS.MEMBER come from here, so they have the same six keys,
  // and a caller can pick the group first and the place afterwards. For example,
  // memberOrigins('Search Members') gives MEMBER_ARTWORKS_PAGE the text 'Search Members - Artworks
  // Page Tab'. The generic parameter together with "as const" keeps that exact text in the type as
  // well; with a plain string parameter the prefix would be lost from it. A change to a suffix
  // here changes the texts of all five groups at once.
  return {
    MEMBER_ARTWORKS_CAROUSEL: `${from} - Artworks Carousel`,
    MEMBER_ARTWORKS_PAGE: `${from} - Artworks Page Tab`,
    MEMBER_ARTCASTS_CAROUSEL: `${from} - Artcasts Carousel`,
    MEMBER_ARTCASTS_PAGE: `${from} - Artcasts Page Tab`,
    MEMBER_CATALOGS_CAROUSEL: `${from} - Catalogs Carousel`,
    MEMBER_CATALOGS_PAGE: `${from} - Catalogs Page Tab`,
  } as const;
}

/** Where a person was when something happened: the value of "Origin". The reports call artcasts "Devozor". */
export const ANALYTICS_ORIGINS = {
  OPEN_APP: 'Open App',
  ITEM_CTA: 'Item CTA',
  NEXT: 'Next',
  PREVIOUS: 'Previous',
  HASHTAG: 'Hashtag',
  SETTINGS: 'Settings',
  ADD_TO: 'Add To...',
  MEDIA_TYPES: 'Media Types',
  ARTCAST_BIG_CAROUSEL: 'Devozor Big Carousel',
  CATALOG_BIG_CAROUSEL: 'Catalog Big Carousel',
  STORIES: 'Stories Carousel',
  ART_TOUR_CTA: 'Art Tour CTA',
  ARTCAST_CAROUSEL: 'Devozor Carousel',
  CARD_CTA: 'Card CTA',
  DISCOVER_ARTCAST: 'Discover - Devozor',
  DISCOVER_FAVORITES: 'Discover - My Favorites',
  MOODS_AND_MOMENTS_CARD: 'Moods & Moments Card',
  MOODS_AND_MOMENTS_VIEW_ALL: 'Moods and Moments - View All',
  CHEF_RECOMMENDATION_CARD: 'Chef Recommendation Card',
  ART_TOUR_MORE: 'Art Tour - More',
  ART_TOUR_TITLE: 'Art Tour - Title',
  ART_TOUR_DESCRIPTION: 'Art Tour - Description',
  COLLECT_ARTWORKS: 'Collect - Artworks',
  COLLECT_CATALOGS: 'Collect - Catalogs',
  SEARCH_ARTWORKS: 'Search - Artworks',
  SEARCH_ARTCASTS: 'Search - Artcasts',
  SEARCH_CATALOGS: 'Search - Catalogs',
  SEARCH_RESULTS_ARTWORKS: 'Search Results - Artworks',
  SEARCH_RESULTS_ARTCASTS: 'Search Results - Artcasts',
  SEARCH_RESULTS_CATALOGS: 'Search Results - Catalogs',
  MY_AREA_ARTWORKS_CAROUSEL: 'My Area - Artworks Carousel',
  MY_AREA_ARTCASTS_CAROUSEL: 'My Area - Artcasts Carousel',
  MY_AREA_CATALOGS_CAROUSEL: 'My Area - Catalogs Carousel',
  MY_AREA_PLAYLISTS_PAGE: 'My Area - Playlists Page Tab',
  MY_AREA_ARTCASTS_PAGE: 'My Area - Artcasts Page Tab',
  MY_AREA_CATALOGS_PAGE: 'My Area - Catalogs Page Tab',
  MY_AREA_ARTWORKS_PAGE: 'My Area - Artworks Page Tab',
  MY_AREA_FAVORITES: 'My Area - My Favorites',
  MY_FAVORITES_VIEW_ALL: 'My Favorites - View All',
  MY_FAVORITES_ART_TOUR_CTA: 'My Favorites - Art Tour CTA',
  PLAYER_ARTCAST: 'Player - Devozor',
  DEEPLINK_ARTWORK: 'Deeplink - Artwork',
  DEEPLINK_ARTCAST: 'Deeplink - Devozor',
  DEEPLINK_CATALOG: 'Deeplink - Catalog',
  SIMILAR_CONTENT_BY_ARTIST_ARTWORK: 'Similar Content by Artist - Artwork',
  SIMILAR_CONTENT_FROM_GENRE_ARTWORK: 'Similar Content from Genre - Artwork',
  SIMILAR_CONTENT_FROM_MEDIA_TYPE_ARTWORK: 'Similar Content from Media Type - Artwork',
  SIMILAR_CONTENT_BY_ARTIST_ARTCAST: 'Similar Content by Artist - Devozor',
  SIMILAR_CONTENT_FROM_GENRE_ARTCAST: 'Similar Content from Genre - Devozor',
  SIMILAR_CONTENT_FROM_MEDIA_TYPE_ARTCAST: 'Similar Content from Media Type - Devozor',
  CATALOG_CAROUSEL: 'Catalog Carousel',
  BIG_CAROUSEL_CTA: 'Big Carousel CTA',
  ART_TOUR_ARTCAST: 'Art Tour - Devozor',
  ART_TOUR_CATALOG: 'Art Tour - Catalog',
  DISCOVER_ARTWORKS_CAROUSEL: 'Discover - Artworks Carousel',
  DISCOVER_CATALOG: 'Discover - Catalog',
  MOODS_AND_MOMENTS: 'Moods and Moments',
  STREAM_ARTCASTS: 'Stream - Artcasts',
  STREAM_ARTCASTS_GENRES: 'Stream - Artcasts Genres',
  COLLECT_ARTWORKS_GENRES: 'Collect - Artworks Genres',
  COLLECT_CATALOGS_GENRES: 'Collect - Catalogs Genres',
  PLAYER_CATALOG: 'Player - Catalogs',
  PLAYER: 'Player - Artwork',
  MEMBER: {
    SEARCH: memberOrigins('Search Members'),
    SEARCH_RESULTS: memberOrigins('Search Results Members'),
    DISCOVER: memberOrigins('Discover Members'),
    DEEPLINK: memberOrigins('Deeplink Member'),
    AUTHOR: memberOrigins('Author Member'),
  },
} as const;

/** "Product Platform" of every event. */
export const PRODUCT_PLATFORMS = {
  IOS: 'IOS App',
  ANDROID: 'Android App',
} as const;

/** The ways to sign in, as keys. */
export const AUTH_PROVIDERS = {
  EMAIL: 'email',
  APPLE: 'apple',
  GOOGLE: 'google',
  FACEBOOK: 'facebook',
} as const;

/** "Account" of sign-in events, by provider key. */
export const ANALYTICS_AUTH_PROVIDERS = {
  email: 'Email',
  apple: 'Apple',
  google: 'Google',
  facebook: 'Facebook',
} as const;

/** "Account" of "Act on Sign Up"; the social ones by provider key. */
export const SIGN_UP_ACCOUNTS = {
  EMAIL: 'Email',
  apple: 'Apple',
  google: 'Google',
  facebook: 'Facebook',
} as const;

/** "Origin" of the use-type step of "Act on Sign Up". */
export const USE_TYPES = {
  PRIVATE: 'Private Use',
  BUSINESS: 'Business Use',
} as const;

/** "Action" of "Act on Sign Up". */
export const SIGN_UP_ACTIONS = {
  CLOSE_APP: 'Close App',
  PREVIOUS: 'Previous',
  NEXT: 'Next',
  SKIP: 'Skip',
} as const;

/** "Screen Name" of "Act on Sign Up". */
export const SIGN_UP_SCREENS = {
  ENTER_EMAIL: 'Enter Email',
  CREATE_PASSWORD: 'Create Password',
  ROLE: 'Private or Business Use',
  BUSINESS_ROLE: 'Business Use Roles',
  PRIVATE_ROLE: 'Private Use Roles',
  ENTER_DETAILS: 'Enter Details',
  ENABLE_NOTIFICATIONS: 'Enable Notifications',
  SUGGESTED_GENRES: 'Suggested Genres',
  QUESTIONNAIRE: 'Questionnaire',
} as const;

/** "Origin" of "Attempt Social Connect". */
export const CONNECT_ORIGINS = {
  INITIAL: 'Initial Screen',
  LOGIN: 'Login Screen',
} as const;

/** "Action" of "Act on PVP Screen", which is the landing screen. */
export const PVP_SCREEN_ACTIONS = {
  JOIN: 'Join',
  LOGIN: 'Login',
} as const;

/** "Origin" of "View Get Started Dialog". */
export const MODAL_ORIGINS = {
  DISCOVER: 'Discover',
  AUTHORIZATION: 'Authorization',
  SUPPORT: 'Support',
} as const;

/** "Action" of "Act on Get Started". */
export const MODAL_ACTIONS = {
  CLOSE: 'Close',
  NEXT: 'Next',
  PREVIOUS: 'Previous',
} as const;

/** What a playlist, queue or share event is about ("Type", "Content Type"). */
export const ENTITIES = {
  ARTWORK: 'Artwork',
  ARTCAST: 'Devozor',
  CATALOG: 'Catalog',
} as const;

/** "List Name" of "Change Filter". */
export const ENTITY_LISTS = {
  ARTWORKS: 'Artworks',
  ARTCASTS: 'Artcasts',
  CATALOGS: 'Catalogs',
  MEMBERS: 'Members',
} as const;

/** "Account Type" of "Share Account". */
export const ACCOUNT_TYPES = {
  MINE: 'Mine',
  OTHER_USER: 'Other User',
} as const;

/** "App State" of playback events. */
export const APP_STATE_ORIGINS = {
  FOREGROUND: 'Foreground',
  BACKGROUND: 'Background',
} as const;

/** "Action" of "Confirm Close Player". */
export const ALERT_ACTIONS = {
  CANCEL: 'Cancel',
  CONFIRM: 'Confirm',
} as const;

/** "Action" of "Select Artworks". */
export const ARTWORK_ACTIONS = {
  MANUAL: 'Manual',
  SECTION: 'Section',
} as const;

/** "Origin" of "Add to Queue". */
export const QUEUE_ORIGINS = {
  INFO_PAGE_CTA: 'Info Page CTA',
  ITEM_CTA: 'Item CTA',
  ADD_TO: 'Add To...',
} as const;

/** "Origin" of "Add to Playlist". */
export const PLAYLIST_ORIGINS = {
  INFO_PAGE_CTA: 'Info Page CTA',
  ITEM_CTA: 'Item CTA',
  QUEUE_CTA: 'Queue CTA',
  ADD_TO: 'Add To...',
  ART_TOUR: 'Art Tour',
} as const;

/** "Origin" of "Share". */
export const SHARE_ORIGINS = {
  INFO_PAGE_CTA: 'Info Page CTA',
  ITEM_CTA: 'Item CTA',
  SHARE_QR: 'Share QR',
  ART_TOUR: 'Art Tour',
} as const;

/** "Origin" of the wishlist events. */
export const WISHLIST_ORIGINS = {
  INFO_PAGE_CTA: 'Info Page CTA',
  ITEM_CTA: 'Item CTA',
  ART_TOUR_CTA: 'Art Tour CTA',
  ART_TOUR_GESTURE: 'Art Tour Gesture',
  WISHLIST_ITEM_CTA: 'Wishlist Item CTA',
} as const;

/** "Origin" of the edit events. */
export const EDIT_ORIGINS = {
  INFO_PAGE_CTA: 'Info Page CTA',
  ITEM_CTA: 'Item CTA',
} as const;

/** "Origin" of "Start Casting". */
export const CASTING_ORIGINS = {
  MINIMAZED_PLAYER: 'Minimazed Player',
  MAXIMAZED_PLAYER: 'Maximazed Player',
  ARTCAST: 'Devozor',
  ARTWORK: 'Artwork',
  ART_TOUR: 'Art Tour',
  ITEM_CTA: 'Item CTA',
} as const;

/** "Origin" of "Pair Display". */
export const DISPLAY_ORIGINS = {
  SETTINGS: 'Settings',
  MY_AREA: 'My Area',
  DISPLAYS: 'Displays',
} as const;

/** "Pair Method" of "Display Paired Successfully". */
export const PAIR_METHODS = {
  QR_CODE: 'QR Code',
  ID_AND_CODE: 'ID and Code',
} as const;

/** "Target" of "Upload". */
export const UPLOAD_TARGETS = {
  VAULT: 'Vault',
  PORTFOLIO: 'Portfolio',
} as const;

/** "Origin" of the events that close an info page. */
export const LEAVE_ORIGINS = {
  BACK: 'Back',
  CLOSE_APP: 'Close App',
  SWIPE_ARTWORK: 'Swipe Artwork',
  RELATED_TAGS: 'Related Tags',
  CURATED_ARTWORK: 'Curated Artwork',
  EDIT_ARTWORK: 'Edit Artwork',
  TRANSFER_ARTWORK: 'Transfer Artwork',
  BUY_ARTWORK: 'Buy Artwork',
  BORROW_ARTWORK: 'Borrow Artwork',
  ARTWORK_LIST: 'Artwork List',
  EDIT_ARTCAST: 'Edit Devozor',
  TRANSFER_ARTCAST: 'Transfer Devozor',
  EDIT_CATALOG: 'Edit Catalog',
  TRANSFER_CATALOG: 'Transfer Catalog',
} as const;

/** How a person came to a member page: the key of its group in ANALYTICS_ORIGINS.MEMBER. */
export const MEMBER_ORIGINS = {
  SEARCH: 'SEARCH',
  SEARCH_RESULTS: 'SEARCH_RESULTS',
  FOR_YOU: 'FOR_YOU',
  DEEPLINK: 'DEEPLINK',
  AUTHOR: 'AUTHOR',
} as const;

/** "Origin" of playback events. */
export const PLAYER_ORIGINS = {
  QUEUE_COLLAPSED: 'Queue Collapsed',
  QUEUE_EXPANDED: 'Queue Expanded',
  ARTWORK_INGO_PAGE: 'Artwork Info Page',
  NATIVE_CONTROLS: 'Native Controls',
  PIP_MODE: 'PIP Mode',
} as const;

/** "Player Mode" of "Act On Player". */
export const PLAYER_MODES = {
  MINIMAZED: 'Minimazed',
  MAXIMAZED: 'Maximazed',
  BACKGROUND: 'Background',
  FULLSCREEN: 'Full Screen',
} as const;

/** "Player Type" of "Act On Player": the preview on the artwork page, or the in-app player. */
export const PLAYER_TYPES = {
  PREVIEW: 'Preview',
  PLAYER: 'Player',
} as const;

/** "Action" of "Act On Player". */
export const PLAYER_ACTIONS = {
  PLAY: 'Play',
  PAUSE: 'Pause',
  CLOSE: 'Close',
  COLLAPSE: 'Collapse',
  EXPAND: 'Expand',
  NEXT: 'Next',
  PREVIOUS: 'Previous',
  NEXT_SWIPE: 'Next - Swipe',
  PREVIOUS_SWIPE: 'Previous - Swipe',
  CAST: 'Cast',
  LOOP: 'Loop',
  PIP: 'Picture in Picture',
  SEEK: 'Seek',
  FULLSCREEN: 'Full Screen',
  CLOSE_FULLSCREEN: 'Close Full Screen',
  CLOSE_FULLSCREEN_SWIPE: 'Close Full Screen - Swipe',
} as const;

/** "Playing Trigger" of "Play Artwork". */
export const PLAYER_TRIGGERS = {
  AUTO: 'Auto - Next on List',
  MANUAL: 'Manual',
  AUTOPLAY: 'Autoplay',
} as const;

/** "Stop Reason" of "Stop Playing". */
export const PLAYER_STOP_REASONS = {
  APP_CLOSE: 'App Close',
  CHANGE_SCREEN: 'Change Screen',
  NEXT: 'Next',
  NEXT_SWIPE: 'Next - Swipe',
  PREVIOUS: 'Previous',
  PREVIOUS_SWIPE: 'Previous - Swipe',
  CLOSE_PLAYER: 'Close Player',
  CHANGE_ARTWORK: 'Change Artwork',
} as const;

/** "From" and "To" of "Change Art Tour Mode". */
export const ART_TOUR_MODES = {
  FILL: 'Fill',
  FIT: 'Fit',
} as const;

/** "Origin" of the next "Open App". */
export const APP_ORIGINS = {
  NOTIFICATION: 'Notification',
} as const;

/** "Campaign Type" of "Receive Campaign Attribution". */
export const CAMPAIGN_TYPES = {
  EXTERNAL: 'External Campaign',
} as const;
