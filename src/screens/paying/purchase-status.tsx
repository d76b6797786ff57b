import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { buyCreditPack, type PackOutcome, sayPackIsCredited } from '@/actions/orders/credit-packs';
import type { CreditProduct } from '@/models/credits';
import { closeRoutes, isRouteOpen } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteParams } from '@/routes/route-params';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import type { IconName } from '@/theme/icon-names';

import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';
import { OutcomeView } from './outcome-view';

type PurchaseStatusParams = RouteParams['PurchaseStatus'];

interface View {
  icon?: IconName;
  title: string;
  text: string;
  button?: string;
}

function describe(status: PackOutcome | 'PROGRESS', { product, artworkPayload }: PurchaseStatusParams): View {
  const { progress, success, failure, cancel } = translate('screens.purchaseStatus');
  switch (status) {
    case 'PROGRESS':
      return { title: progress.progressTitle, text: progress.progressSubtitle };
    case 'SUCCESS':
      return {
        icon: 'check-1',
        title: success.successTitle,
        text: fillIn(artworkPayload ? success.successSubtitleArtwork : success.successSubtitle, {
          amount: `$${product.parameters_json.value}`,
        }),
        button: success.successButtonText,
      };
    case 'FAILURE':
      return {
        icon: 'alert-circle',
        title: failure.failureTitle,
        text: failure.failureSubtitle,
        button: failure.failureButtonText,
      };
    case 'CANCEL':
      return {
        icon: 'alert-circle',
        title: cancel.cancelTitle,
        text: cancel.cancelSubtitle,
        button: cancel.cancelButtonText,
      };
  }
}

/** Whether a page is wrong once the pack's credits are there. */
function isOutdated(name: string, params: unknown, { provider_product_id }: CreditProduct) {
  if (name !== 'ReviewOrder') return name === 'NoCredits';
  return (params as RouteParams['ReviewOrder']).product.provider_product_id === provider_product_id;
}

/** Buys a pack of credits and shows the result. */
export function PurchaseStatus() {
  const { key } = useRoute();
  const params = useParams('PurchaseStatus');
  const { product, artworkPayload, isCredited = false } = params;
  const [status, setStatus] = useState<PackOutcome | 'PROGRESS'>(isCredited ? 'SUCCESS' : 'PROGRESS');

  const buy = async () => {
    setStatus('PROGRESS');
    const outcome = await buyCreditPack(product);
    setStatus(outcome);
    if (outcome === 'SUCCESS' && !isRouteOpen(key)) sayPackIsCredited({ product, artworkPayload });
  };

  const hasBegun = useRef(isCredited);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    void buy();
  });

  // The way back must not offer the same pack again, nor say that credits are missing. Also for people who left during
  // the purchase: this page then opens anew. What they have in front by now stays.
  useEffect(() => {
    if (status !== 'SUCCESS') return;
    const front = NavigationService.getCurrentRoute()?.key;
    closeRoutes((page) => isOutdated(page.name, page.params, product) && page.key !== front);
  }, [status, product]);

  const press = () => {
    if (status !== 'SUCCESS') {
      void buy();
    } else if (artworkPayload) {
      NavigationService.navigate('CompleteOrder', { artworkPayload });
    } else {
      NavigationService.navigate('Credits');
    }
  };

  const { button, ...view } = describe(status, params);
  return (
    <MoneyScreen
      header={<GeneralHeader closeButton />}
      footer={button && <MoneyButton title={button} onPress={press} />}
      isCentred
    >
      <OutcomeView {...view} />
    </MoneyScreen>
  );
}
