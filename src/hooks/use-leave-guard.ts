import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { askBeforeClosing } from '@/platform/app-control';
import { type SystemAlertButton, systemAlert, withdrawAlert } from '@/platform/system-alert';
import { isRouteOpen } from '@/routes/close-routes';
import { holdPage } from '@/routes/held-pages';
import { isMove } from '@/routes/moves';
import { translate } from '@/strings/translate';

/** Asks before anything closes a form with unsaved changes. */
export function useLeaveGuard(hasChanges: boolean) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOff = useRef(false);

  const question = useRef<SystemAlertButton[]>(undefined);
  const ask = (buttons: SystemAlertButton[]) => {
    const { takeNote, unsavedChanges } = translate('forms');
    question.current = buttons;
    systemAlert(takeNote, unsavedChanges, buttons);
  };
  useEffect(() => {
    if (!hasChanges) return;
    // Withdraws the question when nothing is left to lose: the form was saved or closed in the meantime.
    return () => question.current && withdrawAlert(question.current);
  }, [hasChanges]);

  useEffect(() => (hasChanges ? askBeforeClosing() : undefined), [hasChanges]);
  useEffect(() => (hasChanges ? holdPage() : undefined), [hasChanges]);

  usePreventRemove(hasChanges, ({ data: { action } }) => {
    // The form may have closed before the answer; the action would then start from a page that no longer exists.
    const goOn = () => isRouteOpen(key) && navigation.dispatch(action);
    const hasSessionEnded = isMove(action) && action.payload.name === 'Landing';
    if (isOff.current || hasSessionEnded) return void goOn();

    const { discardContinue, goBack } = translate('forms');
    ask([
      { text: discardContinue, onPress: goOn },
      { text: goBack, style: 'cancel' },
    ]);
  });

  /** For closing the form after its changes were saved or discarded. */
  const withoutAsking = (close: () => void) => {
    isOff.current = true;
    close();
    isOff.current = false;
  };

  /** For the form's own close button. */
  const leave = () => {
    if (!hasChanges) return navigation.goBack();
    const { stayOnPage, leave: leaveText } = translate('forms');
    // The form may have closed before the answer, and another page be in front.
    const close = () => isRouteOpen(key) && withoutAsking(navigation.goBack);
    ask([
      { text: stayOnPage, style: 'cancel' },
      { text: leaveText, onPress: close },
    ]);
  };

  return { leave, withoutAsking };
}
