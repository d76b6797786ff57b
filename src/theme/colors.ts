import { getSystemSetting } from '@/platform/system-settings';

export const DEFAULT_ACCENT_COLOR = '#FC3D03';
export const PRIME_ACCENT_COLOR = '#AE8946';
export const BUSINESS_ACCENT_COLOR = '#7EA1FA';

const startAccentColor = getSystemSetting('accentColor') || DEFAULT_ACCENT_COLOR;

/** The palette. Parts that look the same in both themes read it directly. */
export const BASE_COLORS = {
  accentColor: startAccentColor,
  /** Stays based on the initial accent colour: a faint background behind large icons. */
  transparentAccentColor: `${startAccentColor}09`,
  labels: {
    black: '#2D2D2D',
    lightBlack: '#3E381E',
    green: '#489000',
    lightGreen: '#D8FF66',
    yellow: '#FF8C00',
    lightYellow: '#ffff90',
    blue: '#1763BC',
    orange: '#FC3D03',
    red: '#D0021B',
  },
  lightOrange: '#FFE2D5',
  black: '#191919',
  rgbaLightBlack: 'rgba(25, 25, 25, 1)',
  rgbaBlack: 'rgba(0, 0, 0, 1)',
  neutralDark: '#222222',
  darkGrey: '#61605B',
  subGrey: '#979693',
  disabledGrey: '#CBCBC9',
  veryLightGrey: '#E8E7E7',
  whiteBackground: '#FFFFFF',
  whiteText: '#FFFFFF',
  whiteTextOnBackground: '#FFFFFF',
  favorites: '#EDECE8',
  realBlackText: '#000000',
  blackText: '#4A4A4A',
  tabBarInactiveText: '#4A4A4A',
  grey: '#6B6B6C',
  softGrey: '#898989',
  easyGrey: '#BDBEBD',
  greyText: '#9B9B9B',
  brightGrey: '#909090',
  balancedGrey: '#A8A8A8',
  mediumGrey: '#6F6F6F',
  dustyGrey: '#D5D5D5',
  сloudGrey: '#EFEFEF',
  softWarmGrey: '#F0F0ED',
  paleGrey: '#E9E9E9',
  steelGrey: '#737373',
  mutedSilver: '#A7A7A7',
  deepGrey: '#292929',
  graphite: '#2E2E2E',
  lightText: '#B5B5B5',
  menuSeparator: '#979797',
  tabBarTopBorder: '#C5C5C5',
  darkBackground: 'rgba(74, 74, 74, 0.5)',
  semiTransparent: 'rgba(0, 0, 0, 0.5)',
  transparent: 'rgba(0, 0, 0, 0)',
  lightBackground: '#F5F5F5',
  separatorColor: '#E6E6E6',
  artworkPricePerMonth: '#8A867A',
  taupeGrey: '#514C3E',
  blackBackground: '#000000',
  opacityBackground: 'rgba(0, 0, 0, 0.67)',
  opacityWhiteBackground: '#FFFFFF70',
  lightGreyText: '#D8D8D8',
  lightGreenText: '#4BAE00',
  authErrorBackground: '#FFE6E6',
  verifyColor: '#1A76F2',
  modalBlackBackground: 'rgba(0,0,0, 0.5)',
  shadowColor: 'rgba(0, 0, 0, 0.75)',
  modalBackground: 'rgba(255,255,255, 0.85)',
  loaderBackground: 'rgba(255,255,255, 0.7)',
  softWhite: 'rgba(255, 255, 255, 0.95)',
  strokeColor: '#E0E0E0',
  lightGreen: '#7ED321',
  green: '#63AD12',
  red: '#C31227',
  lightRed: '#FC0221',
  semiRed: 'rgba(252, 61, 3, 0.05)',
  warningRed: '#CD0C0C',
  displayImageBorder: '#2C2C2C',
  displayCardBorder: '#BABABA',
  remoteGroupBackground: '#E7E7E7',
  uncheckedChannelBackground: '#F4F4F4',
  channelsSeparator: '#F1F1F1',
  videoPlayerContentSeparator: '#C6C6C6',
  silverGrey: '#C2C2C2',
  videoPlayerCurrentArtworkBackground: '#EEEEEE',
  lightGrey: '#F7F7F7',
  skeletonItemBackground: '#CEDBE3',
  obsidianGrey: '#231F20',
  charcoalGray: '#39393A',
  slateGray: '#4C4C4C',
  softBlue: '#E6F3FF',
  duskyGray: '#39383A',
  turquoise: '#1C658D',
  orange: '#ff7900',
  switcherBorder: '#C6C6C6',
  switcherCircle: '#8E8E93',
};

/** Colours by purpose, so that each theme can have its own. These are the light ones. */
const LIGHT_ROLES = {
  /** Text, icons and selection borders that must contrast with the screen background. */
  inverse: BASE_COLORS.blackBackground,
  /** Screen backgrounds. */
  background: BASE_COLORS.whiteBackground,
  /** Secondary surfaces (bottom safe areas, sheets). */
  extraBackground: BASE_COLORS.whiteBackground,
  /** Cards and grouped controls. */
  componentBackground: BASE_COLORS.lightBackground,
  /** Preview tiles before their picture loads. */
  previewBackground: BASE_COLORS.grey,
  /** Shadow colour of raised components. */
  componentShadow: BASE_COLORS.blackBackground,
  /** Search fields. */
  searchInputBackground: BASE_COLORS.paleGrey,
  /** Image frames while loading. */
  imageBackground: BASE_COLORS.lightGrey,
  /** The collapsed in-app player bar. */
  collapsedBottomItemBackground: 'rgba(240, 240, 237, 1)',
  /** Ordinary icons. */
  icon: BASE_COLORS.grey,
  /** Titles. */
  title: BASE_COLORS.black,
  /** Body text. */
  text: BASE_COLORS.blackText,
  /** Subtitles. */
  subtitle: BASE_COLORS.greyText,
  /** The product logo glyph. */
  logo: BASE_COLORS.realBlackText,
  /** Separator lines. */
  separator: BASE_COLORS.veryLightGrey,
  /** Thick separators of the user's own lists. */
  myAreaSeparator: BASE_COLORS.softWarmGrey,
  /** Secondary text and borders. */
  dark: BASE_COLORS.darkGrey,
  /** Loading placeholders. */
  skeleton: BASE_COLORS.skeletonItemBackground,
  /** Filter chips. */
  filterTabBackground: BASE_COLORS.softWarmGrey,
  /** The selected filter chip. */
  filterTabActiveBackground: BASE_COLORS.obsidianGrey,
  /** Filter chip text. */
  filterTabText: BASE_COLORS.obsidianGrey,
  /** Selected filter chip text. */
  filterTabActiveText: BASE_COLORS.whiteText,
  /** Filter chip border. */
  filterTabBorder: BASE_COLORS.dustyGrey,
  /** Placeholder text of form fields. */
  inputPlaceholder: BASE_COLORS.steelGrey,
  /** Floating label at rest. */
  inputLabel: BASE_COLORS.mutedSilver,
  /** Floating label while focused. */
  inputActiveLabel: BASE_COLORS.mutedSilver,
  /** Field underline at rest. */
  inputBorder: BASE_COLORS.strokeColor,
  /** Field underline while focused. */
  inputActiveBorder: BASE_COLORS.deepGrey,
  /** Typed text. */
  inputText: BASE_COLORS.realBlackText,
  /** Display (device) buttons. */
  deviceButtonBackground: BASE_COLORS.softWarmGrey,
  /** Display button text. */
  deviceButtonText: BASE_COLORS.darkGrey,
  /** Overlay colour that blur views show on Android. */
  androidModalBlur: BASE_COLORS.modalBackground,
  /** Veil laid over disabled items. */
  disabled: 'rgba(255, 255, 255, 0.5)',
};

export type ThemeColors = typeof BASE_COLORS & typeof LIGHT_ROLES;

export const LIGHT_THEME_COLORS: ThemeColors = { ...BASE_COLORS, ...LIGHT_ROLES };

export const DARK_THEME_COLORS: ThemeColors = {
  ...BASE_COLORS,
  inverse: BASE_COLORS.whiteBackground,
  background: BASE_COLORS.blackBackground,
  extraBackground: BASE_COLORS.black,
  componentBackground: BASE_COLORS.black,
  previewBackground: BASE_COLORS.black,
  componentShadow: BASE_COLORS.whiteBackground,
  searchInputBackground: BASE_COLORS.black,
  imageBackground: BASE_COLORS.black,
  collapsedBottomItemBackground: BASE_COLORS.rgbaLightBlack,
  icon: BASE_COLORS.whiteText,
  title: BASE_COLORS.whiteText,
  text: BASE_COLORS.strokeColor,
  subtitle: BASE_COLORS.whiteText,
  logo: BASE_COLORS.whiteText,
  separator: BASE_COLORS.graphite,
  myAreaSeparator: BASE_COLORS.graphite,
  dark: BASE_COLORS.balancedGrey,
  skeleton: BASE_COLORS.graphite,
  filterTabBackground: BASE_COLORS.obsidianGrey,
  filterTabActiveBackground: BASE_COLORS.lightBackground,
  filterTabText: BASE_COLORS.whiteText,
  filterTabActiveText: BASE_COLORS.obsidianGrey,
  filterTabBorder: BASE_COLORS.dustyGrey,
  inputPlaceholder: BASE_COLORS.strokeColor,
  inputLabel: BASE_COLORS.strokeColor,
  inputActiveLabel: BASE_COLORS.whiteText,
  inputBorder: BASE_COLORS.strokeColor,
  inputActiveBorder: BASE_COLORS.whiteText,
  inputText: BASE_COLORS.whiteText,
  deviceButtonBackground: BASE_COLORS.black,
  deviceButtonText: BASE_COLORS.strokeColor,
  androidModalBlur: BASE_COLORS.opacityBackground,
  disabled: BASE_COLORS.opacityBackground,
  tabBarTopBorder: BASE_COLORS.strokeColor,
};
