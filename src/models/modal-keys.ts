/** What the app's single slot for global modals can show. */
export const MODAL_KEYS = {
  CERTIFICATE: 'CERTIFICATE',
  NFT_CERTIFICATE: 'NFT_CERTIFICATE',
  APPLE_TV_ACTIONS: 'APPLE_TV_ACTIONS',
  QR_READER: 'QR_READER',
  FIRST_TIME_UX: 'FIRST_TIME_UX',
  NO_CONNECTION: 'NO_CONNECTION',
  UNAUTH_FIRST_TIME_UX: 'UNAUTH_FIRST_TIME_UX',
} as const;

export type ModalKey = keyof typeof MODAL_KEYS;
