import { rememberPlace } from '@/routes/place';

import { newestLoad } from './newest-load';

const startSignIn = newestLoad();

/**
 * For each press that signs somebody in: people who go back while it runs have given it up, and begin another one. Its
 * answer counts as long as they still wait for it and it is the newest.
 */
export const beginSignIn = () => rememberPlace(startSignIn());
