import { AlertModal } from '@/components/alert-modal/alert-modal';
import { AppleTVActionsModal } from '@/components/apple-tv-actions/apple-tv-actions-modal';
import { ModalGetStarted } from '@/components/get-started-modal/modal-get-started';
import { NotificationToast } from '@/components/notification-toast/notification-toast';
import { Toast } from '@/components/toast/toast';
import { isStoreAvailable } from '@/platform/store-purchases';

import { NoConnectionModal } from './no-connection-modal';
import { QrReaderModal } from './qr-reader-modal';
import { StorePurchaseListener } from './store-purchase-listener';

/** What can come up over any screen, the topmost last. Each opens from its own slice of the store. */
export function Overlays() {
  return (
    <>
      <ModalGetStarted />
      {isStoreAvailable && <StorePurchaseListener />}
      <NoConnectionModal />
      <QrReaderModal />
      <AppleTVActionsModal />
      <Toast />
      <NotificationToast />
      <AlertModal />
    </>
  );
}
