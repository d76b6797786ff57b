import { renewUploads } from '@/actions/own-lists/renew-uploads';
import { AppleTVActionsModal } from '@/components/displays/apple-tv-actions/apple-tv-actions-modal';
import { AlertModal } from '@/components/messages/alert-modal';
import { NotificationToast } from '@/components/messages/notification-toast';
import { Toast } from '@/components/messages/toast/toast';
import { ModalGetStarted } from '@/components/pages/get-started-modal/modal-get-started';
import { retryFailed } from '@/hooks/retries';
import { useReconnected, useReturned } from '@/hooks/use-reconnected';
import { PageStorageHost } from '@/platform/page-storage';
import { isStoreAvailable } from '@/platform/store-purchases';

import { NoConnectionModal } from './no-connection-modal';
import { QrReaderModal } from './qr-reader-modal';
import { StorePurchaseListener } from './store-purchase-listener';

/** Everything that can open above any screen, the topmost last. Each part has its own slice of the store. */
export function Overlays() {
  const catchUp = () => {
    retryFailed();
    void renewUploads();
  };
  useReconnected(catchUp);
  useReturned(catchUp);
  return (
    <>
      <ModalGetStarted />
      {isStoreAvailable() && <StorePurchaseListener />}
      <PageStorageHost />
      <NoConnectionModal />
      <QrReaderModal />
      <AppleTVActionsModal />
      <Toast />
      <NotificationToast />
      <AlertModal />
    </>
  );
}
