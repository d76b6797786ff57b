import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { toCents } from '@/view-models/amount-due';

import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';
import { OutcomeView } from './outcome-view';

export function NoCredits() {
  const { artworkPayload, suggestedAmount } = useParams('NoCredits');
  const { title, text, submitButtonText } = translate('screens.noFunds');
  return (
    <MoneyScreen
      header={<GeneralHeader closeButton />}
      footer={
        <MoneyButton
          title={submitButtonText}
          onPress={() => NavigationService.navigate('GetCredits', { artworkPayload })}
        />
      }
      isCentred
    >
      <OutcomeView
        icon="app-credit"
        title={title}
        text={fillIn(text, { amount: toCents(suggestedAmount) })}
      />
    </MoneyScreen>
  );
}
