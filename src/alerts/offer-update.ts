import { findUpdate } from '@/platform/app-control';
import { type SystemAlertButton, systemAlert, withdrawAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

let buttons: SystemAlertButton[] = [];

/**
 * To be called when code couldn't be loaded, or when the version check finds a newer release: a browser can have the app
 * open since before it. Never reloads the page unasked, since a film, an upload or typed texts would end. Returns
 * whether there is an update.
 */
export async function offerUpdate(): Promise<boolean> {
  const update = await findUpdate();
  if (!update) return false;
  const { newVersionTitle, pleaseUpdateVersion, later, updateNow } = translate('alerts');
  // Failed screens are loaded again by themselves: one question is enough.
  withdrawAlert(buttons);
  buttons = [
    { text: later, style: 'cancel' },
    { text: updateNow, onPress: update },
  ];
  systemAlert(newVersionTitle, pleaseUpdateVersion, buttons);
  return true;
}
