import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

import { FramedPage } from './framed-page';

/** A survey; whoever opens the screen passes its URL. */
export function SurveyIntro() {
  const { isDarkTheme } = useAppearance();
  const { URL: url } = useParams('SurveyIntro');
  return (
    <FramedPage
      url={url}
      title={translate('controls').webPage}
      veil={isDarkTheme ? BASE_COLORS.semiTransparent : BASE_COLORS.loaderBackground}
    />
  );
}
