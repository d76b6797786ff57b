import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { systemAlert } from '@/platform/system-alert';
import { isRouteOpen } from '@/routes/close-routes';
import { isMove } from '@/routes/moves';
import { translate } from '@/strings/translate';

/** Keeps a form open until the person has decided about what it holds, whatever would close it. */
export function useLeaveGuard(hasChanges: boolean) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOff = useRef(false);

  usePreventRemove(hasChanges, ({ data: { action } }) => {
    // The form may be gone by the time of the answer, and with it the place that the move starts from.
    const goOn = () => isRouteOpen(key) && navigation.dispatch(action);
    const hasSessionEnded = isMove(action) && action.payload.name === 'Landing';
    if (isOff.current || hasSessionEnded) return void goOn();

    const { takeNote, unsavedChanges, discardContinue, goBack } = translate('forms');
    systemAlert(takeNote, unsavedChanges, [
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
    const { takeNote, unsavedChanges, stayOnPage, leave: leaveText } = translate('forms');
    systemAlert(takeNote, unsavedChanges, [
      { text: stayOnPage, style: 'cancel' },
      { text: leaveText, onPress: () => withoutAsking(navigation.goBack) },
    ]);
  };

  return { leave, withoutAsking };
}
