import type * as browser from './index';

export const followPageSteps: typeof browser.followPageSteps = () => () => undefined;
