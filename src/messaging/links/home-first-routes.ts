import type { RouteName } from '@/routes/route-names';
import { PLAYER_SETTINGS_ROUTES, TV_SETTINGS_ROUTES } from '@/routes/settings-routes';

const PAGES: RouteName[] = [
  'SurveyIntro',
  'Payment',
  'Displays',
  'Remote',
  'Menu',
  'AppleTVRemote',
  'PaymentSuccess',
  'PaymentPending',
  'PaymentFailure',
  'FAQ',
  'EditorialWeb',
  'InnerBrowser',
  'Support',
  'EditProfile',
  'ChangeRole',
  'ChangeEmail',
  'ChangePassword',
  'DeleteAccount',
  'EditArtwork',
  'EditChannel',
  'AWUploadWebView',
  'CreateTransfer',
  'AddDisplay',
  'PlayOn',
];

// A preset's form would close and lose its edits.
const SETTINGS = [...PLAYER_SETTINGS_ROUTES, ...TV_SETTINGS_ROUTES].filter(
  (name) => name !== 'EditSchedulePreset',
);

/**
 * When one of these screens is open, a link to content opens Home first, so that the content isn't placed on
 * top of it.
 */
export const HOME_FIRST_ROUTES = new Set<string | undefined>([...PAGES, ...SETTINGS]);
