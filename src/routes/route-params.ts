import type { ArtTourParams } from '@/models/art-tour-params';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';
import type { Channel } from '@/models/channel';
import type { CreditPack, CreditProduct } from '@/models/credits';
import type { DisplayDevice } from '@/models/display';
import type { Member } from '@/models/member';
import type { FilterChip } from '@/models/my-area-filters';
import type { OnboardingQuestion } from '@/models/onboarding';
import type { PlayOnSource } from '@/models/play-on-content';
import type { PlayOnAction } from '@/models/play-on-contexts';
import type { SocialProvider } from '@/models/registration';
import type { ArtTheme, Category } from '@/models/theme';
import type { TransferParams } from '@/models/transfer';

import type { RouteName } from './route-names';

/** Params that every route accepts. */
export interface ArrivalParams {
  /** Where the person came from; mostly the back button's label. */
  from?: string;
  /** The list or area that the page was opened from, mostly a value of `APP_CONTEXTS`. */
  context?: string;
  /** For analytics. */
  origin?: string | null;
  fromNotification?: boolean;
  fromDeeplink?: boolean;
  /** The link that was opened. */
  url?: string;
}

/** Params that the header of a content page reads. */
interface ContentPageParams {
  /** Shows a cross instead of the back button. */
  closeButton?: boolean;
  /** Called after the page has closed. */
  onBackPress?: () => void;
}

interface ChannelParams extends ContentPageParams {
  /** May lack its works, or have only the first few. */
  data: Channel;
  /** The private link that the page was opened from. */
  transferParams?: TransferParams;
  origin?: string;
  /** One of the channel's works, to be opened at once. */
  awID?: number;
}

/** The params that the routes "Artwork" and "ArtworksCarousel" share. */
export interface ArtworkRouteParams extends ContentPageParams {
  /** The back button's label, which also identifies the user's own lists. */
  from?: string;
  context?: string;
  origin?: string;
  /** The artcast or catalogue that the work was opened from. */
  channel?: Channel;
  /** Its place in that channel. */
  index?: number;
  /** The private link that led here. */
  transferParams?: TransferParams;
  /** Opened from the content of a private link. */
  isTransfer?: boolean;
  /** `artworks` are the works of the channel, and show below the work. */
  isArtworkFromChannel?: boolean;
  artworks?: Artwork[];
  relatesTo?: Artwork['relatesTo'];
}

interface ArtworkParams extends ArtworkRouteParams {
  data?: Artwork & { hidePriceCHParam?: boolean };
}

interface ArtworksCarouselParams extends ArtworkRouteParams {
  /** The work that was tapped: lists can leave works out, so its place alone may name another one. */
  data?: Artwork;
  /** The filter of the vault or the portfolio. */
  selectedContentKey?: string | number;
  /** The key under which the store keeps a filtered list. */
  dynamicAwsKey?: string;
  /** The channel hides the prices of its works. */
  hidePrice?: boolean;
}

interface PlayOnParams extends PlayOnSource {
  /** For analytics: the channel that the work was opened in. */
  channel?: Partial<Channel>;
  /** Opened because the person has no displays. */
  isFromMyDisplays?: boolean;
  /** Opened from a queue: the phone's, which has the content already, or with `isFromAATV` a TV's. */
  isFromPlayer?: boolean;
  /** Only changes the title. */
  action?: PlayOnAction;
}

/** The display that a pairing link names. */
export interface DeviceParams {
  deviceId?: string;
  shortSecret?: string;
  deviceName?: string;
  deviceType?: string;
}

interface AddDisplayParams {
  /** From a display's QR code: pairs at once. */
  deviceParams?: DeviceParams;
  /** Called with the display once it is ready to play. */
  sendContentToDevice?: (display: DisplayDevice) => void;
  isFromPlayOn?: boolean;
}

/** Where a remote was opened from. */
export interface RemoteOrigin {
  isFromArtTour?: boolean;
  /** From the button above the tabs or the strip of displays. */
  isFromCollapsedButton?: boolean;
}

interface RemoteParams extends RemoteOrigin {
  /** The TV was just paired; its first queue is about to arrive. */
  afterPairing?: boolean;
}

/** Params gathered by the sign-up steps; each adds its answer and passes them on. */
export interface SignUpParams {
  /** Missing if a social account doesn't provide it. */
  email?: string;
  /** Null for a social account. */
  password?: string | null;
  provider?: SocialProvider;
  /** The person's id at the provider. */
  oid?: string;
  accessToken?: string;
  fname?: string;
  lname?: string;
  country?: string;
  /** The kind of member, "1" to "5". */
  title?: string;
  /** Null: the organisation's form asks for it. */
  orgType?: string | null;
}

interface OnboardingParams {
  /** Opens the next step instead of going back. */
  fromSignup?: boolean;
  provider?: string;
  backButton?: boolean;
}

/** What other pages ask of a list that they lead to. Each request is cleared once it is met. */
export interface OwnListParams {
  /** After an upload, a purchase or an accepted offer: where the new content is. */
  selectFilterByKey?: FilterChip['key'];
  /** "update" loads the list anew. */
  action?: 'update';
}

/** How much a search found of each kind. */
export interface HitCounters {
  artworksCounter?: string;
  artcastsCounter?: string;
  catalogsCounter?: string;
  membersCounter?: string;
}

/** Content that the person asks to see. */
export interface Inquiry {
  chID?: number | string;
  awID?: number | string;
}

interface OrderParams {
  artworkPayload: ArtworkPayload;
}

/** Each route's own params, in addition to `ArrivalParams`. Routes without any are left out. */
interface OwnParams {
  AWUploadWebView: {
    /** Where the new work is added. */
    uploadFrom?: 'portfolio' | 'vault';
    /** Id of a work whose file is replaced. */
    artworkID?: number | string;
    /** Imports from a connected wallet instead of uploading files. */
    fromWalletConnect?: boolean;
    cryptoAddress?: string;
  };
  AddContentToChannel: {
    /** The channel's content so far. */
    contentData?: (Artwork | ArtworkSet)[];
    setContentData: (items: (Artwork | ArtworkSet)[]) => void;
  };
  AddDisplay: AddDisplayParams;
  AppleTVRemote: RemoteParams & { device?: DisplayDevice };
  AppleTVSettings: { device?: DisplayDevice };
  ArtTour: ArtTourParams;
  ArtcastsRecommendation: { fromSignup?: boolean };
  ArtcastsRecommendationSignup: { fromSignup?: boolean };
  Artwork: ArtworkParams;
  ArtworksByUser: { userID?: number; userName?: string };
  ArtworksCarousel: ArtworksCarouselParams;
  AtmosphereOnboarding: OnboardingParams;
  Catalog: ChannelParams;
  CompleteOrder: OrderParams;
  ContentSettings: { forceOpenContentSection?: boolean };
  CreateTransfer: { type: 'artwork'; data: Artwork } | { type: 'channel'; data: Channel };
  Devozor: ChannelParams;
  EditArtwork: { data: Artwork };
  EditChannel: { data: Channel };
  EditProfile: {
    /** Opens the filter for sensitive content on mount. */
    ageRestrictionAutoOpen?: boolean;
  };
  /** A stack hands its parameters to its first page. */
  EditProfileStack: OwnParams['EditProfile'];
  EditSchedulePreset: {
    /** Of an older player. */
    presetIndex?: number;
    /** Of a TV. */
    presetID?: string;
  };
  EditorialWeb: {
    /** The list of all stories when absent. */
    contentURL?: string;
  };
  GetCredits: Partial<OrderParams>;
  Home: { fromSignup?: boolean; fromLogin?: boolean };
  InnerBrowser: {
    url: string;
    headerTitle?: string;
    /** Full screen, with only a small back button. */
    isWallets?: boolean;
  };
  Landing: {
    /** The person has just asked to delete their account. */
    isDeleteModalShow?: boolean | null;
    userID?: number;
  };
  Login: { email?: string };
  Member: ContentPageParams & { data: Member };
  MoodsAndMoments: { title?: string };
  /** `from` "transfer" loads it anew as well. */
  MyArea: OwnListParams;
  MyAreaTabs: OwnListParams;
  MyArtcasts: OwnListParams;
  MyCatalogs: OwnListParams;
  MyPlaylists: OwnListParams;
  MyPortfolio: OwnListParams;
  MyVault: OwnListParams;
  NoCredits: OrderParams & { suggestedAmount: number };
  Notifications: OnboardingParams;
  Payment: OrderParams & { type: 'artwork' | 'rent' };
  PaymentSuccess: OrderParams;
  PlayOn: PlayOnParams;
  PurchaseStatus: {
    product: CreditProduct;
    /** The order that the credits are meant for. */
    artworkPayload?: ArtworkPayload;
    /** The pack was paid for earlier, or on a screen that was closed since, and has just been credited. */
    isCredited?: boolean;
  };
  Questionnaire: OnboardingParams & {
    /** None on the first of these pages, which asks for it. */
    data?: OnboardingQuestion;
  };
  Remote: RemoteParams;
  ReviewOrder: { product: CreditPack; artworkPayload?: ArtworkPayload };
  SearchByUserContent: {
    /** The group of chips selected first. */
    selectFilter?: FilterChip['key'];
  };
  SearchResult: HitCounters & { searchQuery?: string };
  /** Who looks for artcasts comes `from` one. */
  SearchResultByGenre: { genreID?: string; genreName?: string };
  SearchResultByMediaType: {
    data?: Partial<Category>;
    /** Codes of categories that are searched as well. */
    additionalTypes?: string[];
  };
  SearchResultByQuery: {
    query?: string;
    title?: string;
    /** The back button's label. */
    backButton?: string;
    noHeader?: boolean;
  };
  /** `from` "artcasts" or "catalogs" begins with that tab. */
  SearchResultByTheme: {
    /** Absent from some links. */
    data?: ArtTheme;
    headerTitle?: string;
    /** The back button's label. */
    backButton?: string;
  };
  SelectFavoriteThemes: OnboardingParams;
  SelectingArtsLoader: OnboardingParams;
  SignUpPassword: SignUpParams;
  SignUpSurveyArtistProfile: SignUpParams;
  SignUpSurveyBusinessRole: SignUpParams;
  SignUpSurveyCuratorProfile: SignUpParams;
  SignUpSurveyOrgProfile: SignUpParams;
  SignUpSurveyPrivateRole: SignUpParams;
  SignUpSurveyProfile: SignUpParams;
  SignUpSurveyRoleType: SignUpParams;
  Support: {
    type?: 'support' | 'feedback';
    /** Initial text of the message. */
    predefinedText?: string;
    inquireData?: Inquiry;
    title?: string;
  };
  SurveyIntro: { URL?: string };
  TransferPassword: { transferParams: TransferParams };
  /** Params from the link in the e-mail. */
  UpdatePass: { resetParams: { code: string; email: string } };
  Welcome: OnboardingParams;
}

/** The params of each route. */
export type RouteParams = {
  [Name in RouteName]: ArrivalParams & (Name extends keyof OwnParams ? OwnParams[Name] : unknown);
};
