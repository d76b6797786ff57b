import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { store } from '@/store/store';

/** Where people edit the settings and the content of an older player. */
const SETTINGS_ROUTES = new Set<string | undefined>([
  'ContentSettings',
  'DeviceSettings',
  'ElementsOnScreen',
  'Appearance',
  'PlaybackDuration',
  'LockAndControls',
  'AgeRestriction',
  'TimeZoneSettings',
  'StorageSettings',
  'AdvancedSettings',
  'SchedulePresets',
  'EditSchedulePreset',
] satisfies RouteName[]);

export const isEditing = () => SETTINGS_ROUTES.has(NavigationService.getCurrentRoute()?.routeName);

interface Question {
  message: string;
  update: string;
  keep: string;
}

/** What each open question would store: news that comes while it is open must not ask a second time. */
const waiting = new Map<Question, () => void>();

/** Asks whether what was changed elsewhere may take the place of what the person is editing. */
export function askToUpdate(question: Question, update: () => void) {
  const isAsked = waiting.has(question);
  const { id } = store.getState().remote.current;
  waiting.set(question, () => {
    if (store.getState().remote.current.id === id) update();
  });
  if (isAsked) return;
  const answer = (isUpdate: boolean) => () => {
    if (isUpdate) waiting.get(question)?.();
    waiting.delete(question);
  };
  systemAlert('Oops', question.message, [
    { text: question.update, onPress: answer(true) },
    // In browsers the Escape key gives the harmless answer.
    { text: question.keep, style: 'cancel', onPress: answer(false) },
  ]);
}
