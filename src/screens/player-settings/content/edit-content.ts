/*
 * Applies one change to the edited content in the store, or explains why the schedule forbids it.
 * The caller's function decides: it gets the current choice, the scheduled channels and the saved
 * content, and returns either the fields to change or a refusal.
 */
import type { DisplayContent } from '@/models/display';
import { getScheduledChannels, type DisplayChoice, type Refusal } from '@/models/display-content';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { setTempDeviceContent } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/**
 * The Record type makes the compiler demand a text for each new kind of refusal. Only isScheduled
 * mentions the name.
 */
function sayRefusal(refusal: Refusal, name: string) {
  const texts = translate('screens.remote.settingsScreen.alerts');
  const messages: Record<Refusal, string> = {
    isScheduled: `${texts.unselectScheduledChannelAlertStart}${name}${texts.unselectScheduledChannelAlertEnd}`,
    areManyScheduled: texts.multiScreenBlockedByScheduledAlert,
    isOtherScheduled: texts.multiScreenBlockedByUsedScheduledAlert,
  };
  systemAlert('Oops', messages[refusal], [
    { text: texts.edit, onPress: () => NavigationService.navigate('SchedulePresets') },
    { text: texts.gotIt, style: 'cancel' },
  ]);
}

/**
 * Changes the edited choice; it is saved with the save bar. Refuses choices that conflict with the schedule: `name` is
 * what the refusal mentions.
 */
export function editContent(
  choose: (
    held: DisplayChoice,
    scheduled: number[],
    folders: DisplayContent,
  ) => Partial<DisplayChoice> | Refusal,
  name = '',
) {
  const state = store.getState();
  const { deviceContent: saved, tempDeviceContent: edited } = state.remote;
  // Until both copies are loaded there is nothing to change, so the call ends without asking the
  // caller's function.
  if (!saved || !edited) return;
  const choice = choose(edited, getScheduledChannels(selectPlayerSettings(state)?.Schedule), saved);
  // A string can only be a refusal. Fields absent from the returned object keep their edited
  // values.
  if (typeof choice === 'string') sayRefusal(choice, name);
  else store.dispatch(setTempDeviceContent({ ...edited, ...choice }));
}
