import { HELP_CENTER_URL } from '@/environment/settings';
import { translate } from '@/strings/translate';

import { FramedPage } from './framed-page';

/** The help centre. */
export const FAQ = () => <FramedPage url={HELP_CENTER_URL} title={translate('menu').helpCenter} />;
