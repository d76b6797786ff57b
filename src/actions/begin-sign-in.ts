import { rememberPlace } from '@/routes/place';

import { newestLoad } from './newest-load';

const startSignIn = newestLoad();

/**
 * Call at the start of each sign-in. The result is only valid while the user stays on the page and starts no other
 * sign-in.
 */
export const beginSignIn = () => rememberPlace(startSignIn());
