/** Addresses of mails, calls and messages, which open another app. */
export const OPENS_ANOTHER_APP = /^(mailto|tel|sms):/i;
