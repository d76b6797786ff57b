/** Shown in small print under the general error alert: the call that failed, and how. */
export const ALERT_CONTEXTS = {
  LOGIN_WITH_APPLE_ON_ANDROID: 'loginWithAppleAndroid - catch',
  IS_EMAIL_AVAILABLE: 'isEmailAvailable - catch',
  IS_URL_AVAILABLE: 'isUrlAvailable - catch',
  IS_USERNAME_AVAILABLE: 'isUsernameAvailable - catch',
  RESET_PASSWORD: 'resetPassword - catch',
  UPDATE_PASSWORD: 'updatePassword - catch',
  EXTERNAL_SIGN_IN: 'externalSignIn - catch',
  GET_SOCIAL_PROFILE: 'getSocialProfile - catch',
  IS_SOCIAL_USER_EXISTING: 'isSocialUserExisting - catch',
  SIGN_UP: 'signUp - failed to fetch',
  SIGN_UP_CATCH: 'signUp - catch',
  LOGIN: 'login - failed to fetch',
  LOGIN_CATCH: 'login - catch',
  PUSH_NOTIFICATION_HANDLER: 'pushNotificationHandler - error',
  DEEP_LINK_HANDLER_MEMBER: 'deepLinkHandler member - failed to fetch',
  DEEP_LINK_HANDLER_TRANSFER_AW: 'deepLinkHandler transfer aw - failed to fetch',
  DEEP_LINK_HANDLER_SHARE_AW: 'deepLinkHandler share artwork - failed to fetch',
  DEEP_LINK_HANDLER_CHANNEL: 'deepLinkHandler channel - failed to fetch',
} as const;

export type AlertContext = (typeof ALERT_CONTEXTS)[keyof typeof ALERT_CONTEXTS];
