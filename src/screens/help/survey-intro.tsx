import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { FramedPage } from './framed-page';

/** A survey; whoever opens the screen passes its URL. */
export function SurveyIntro() {
  const { URL: url } = useParams('SurveyIntro');
  return <FramedPage url={url} title={translate('controls').webPage} />;
}
