/*
 * Passes the survey's URL from the route to `FramedPage`, which shows an error page if there is
 * none, and picks the veil's colour by the theme.
 */
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { FramedPage } from './framed-page';

/** A survey; whoever opens the screen passes its URL. */
export function SurveyIntro() {
  const { URL: url } = useParams('SurveyIntro');
  const { colors, isDarkTheme } = useAppearance();
  return (
    <FramedPage
      url={url}
      title={translate('controls').webPage}
      veilColor={isDarkTheme ? colors.semiTransparent : colors.loaderBackground}
    />
  );
}
