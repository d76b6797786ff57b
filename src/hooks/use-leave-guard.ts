import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { askBeforeClosing } from '@/platform/app-control';
import { type SystemAlertButton, systemAlert, withdrawAlert } from '@/platform/system-alert';
import { isRouteOpen } from '@/routes/close-routes';
import { isMove } from '@/routes/moves';
import { translate } from '@/strings/translate';

/** Keeps a form open until the person has decided about what it holds, whatever would close it. */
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
    // It goes when there is nothing left to lose: the form was sent meanwhile, or closed.
    return () => question.current && withdrawAlert(question.current);
  }, [hasChanges]);

  useEffect(() => (hasChanges ? askBeforeClosing() : undefined), [hasChanges]);

  usePreventRemove(hasChanges, ({ data: { action } }) => {
    // The form may be gone by the time of the answer, and with it the place that the move starts from.
    const goOn = () => isRouteOpen(key) && navigation.dispatch(action);
    const hasSessionEnded = isMove(action) && action.payload.name === 'Landing';
    if (isOff.current || hasSessionEnded) return void goOn();

    const { discardContinue, goBack } = translate('forms');
    ask([
      { text: discardContinue, onPress: goOn },
      { text: goBack, style: 'cancel' },
    ]);
  });

  /** For what closes the form after its changes were saved or given up. */
  const withoutAsking = (close: () => void) => {
    isOff.current = true;
    close();
    isOff.current = false;
  };

  /** For the form's own cross. */
  const leave = () => {
    if (!hasChanges) return navigation.goBack();
    const { stayOnPage, leave: leaveText } = translate('forms');
    // By the time of the answer the form may have closed by itself, and something else be in front.
    const close = () => isRouteOpen(key) && withoutAsking(navigation.goBack);
    ask([
      { text: stayOnPage, style: 'cancel' },
      { text: leaveText, onPress: close },
    ]);
  };

  return { leave, withoutAsking };
}
