import { AlertModal } from '@/components/alert-modal/alert-modal';
import { NotificationToast } from '@/components/notification-toast/notification-toast';
import { Toast } from '@/components/toast/toast';

import { NoConnectionModal } from './no-connection-modal';

/** What can come up over any screen, the topmost last. Each opens from its own slice of the store. */
export function Overlays() {
  return (
    <>
      <NoConnectionModal />
      <Toast />
      <NotificationToast />
      <AlertModal />
    </>
  );
}
