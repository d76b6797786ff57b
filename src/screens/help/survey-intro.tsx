import { useRoute } from '@react-navigation/native';

import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

import { FramedPage } from './framed-page';

interface SurveyParams {
  URL?: string;
}

/** A survey; whoever opens the screen passes its URL. */
export function SurveyIntro() {
  const { isDarkTheme } = useAppearance();
  const { URL: url } = (useRoute().params ?? {}) as SurveyParams;
  return (
    <FramedPage
      url={url}
      title={translate('controls').webPage}
      veil={isDarkTheme ? BASE_COLORS.semiTransparent : BASE_COLORS.loaderBackground}
    />
  );
}
