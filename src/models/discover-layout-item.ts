/** A text in several languages, by language code. */
export type TextByLanguage = Partial<Record<string, string>>;

/**
 * One section of a published page (Home, the search overview). Each type of section reads the few fields that
 * it needs; only `type` is always there.
 */
export interface DiscoverLayoutItem {
  type: string;
  title?: TextByLanguage;
  subtitle?: TextByLanguage;
  boldTitle?: boolean;
  icon?: string;
  /** How many items the section loads. */
  limit?: number;
  /** Load level of the featured artcasts: 1 with their artworks, 2 without. */
  load?: 1 | 2;
  /** Artworks for each featured artcast. */
  artworksLimit?: number;
  /** How many of the featured artcasts the section shows. */
  amount?: number;
  /** Offset of the section's first featured artcast. */
  offset?: number;
  /** Items to show before the loaded ones: artcasts by id, members by the name in their address. */
  ids?: (number | string)[];
  noMoreButton?: boolean;
  buttonText?: TextByLanguage;
  thumbnailURL?: string;
  bannerType?: string;
  url?: string;
  text?: TextByLanguage;
  /** A press on the banner opens Home's help. */
  openBannersPopup?: boolean;
  /** In milliseconds. */
  autoScrollInterval?: number;
  cardStyleType?: string;
  contentType?: 'searchSuggestions' | 'subscribedThemes';
  isCarouselDesign?: boolean;
  isStoriesCarouselVisible?: boolean;
  showEditorPickIcon?: boolean;
  artTourMode?: 'random' | 'marketOrder';
  imageURL?: string;
  /** Content that stands in the file itself. */
  data?: Record<string, unknown>[];
  hidden?: boolean;
  artworksTitle?: TextByLanguage;
  channelsTitle?: TextByLanguage;
  channelsCarouselVisible?: boolean;
  /** Misspelt in the published file. */
  artwroksCarouselVisible?: boolean;
}

/** What the wide guide card shows; other published files list such cards too. */
export type BannerEntry = Pick<
  DiscoverLayoutItem,
  'thumbnailURL' | 'bannerType' | 'url' | 'text' | 'buttonText' | 'icon'
>;
