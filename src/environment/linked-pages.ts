/** Paths on the service's web hosts that open in the app. */
export const UNIVERSAL_LINKS_PATHES = {
  PAIRING: 'add-device',
  ART_GIFT: 'art-gift',
  SAMSUNG_TV: 'samsung-tv',
  ARTWORK: 'artwork',
  MEMBER: 'member',
  CHANNEL: 'channel',
} as const;

/** The paths of links in e-mails. */
export const MAIL_PAGES = ['reset', 'confirmEmail', 'deleteAccount', 'delete-account'];
