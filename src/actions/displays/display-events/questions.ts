import { whileSteered } from '@/actions/displays/while-steered';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { PLAYER_SETTINGS_ROUTES } from '@/routes/settings-routes';

export const isEditing = () =>
  PLAYER_SETTINGS_ROUTES.includes(NavigationService.getCurrentRoute()?.routeName ?? '');

interface Question {
  message: string;
  update: string;
  keep: string;
}

/** The update that each open question would apply. Further changes replace it instead of asking again. */
const waiting = new Map<Question, () => void>();

/** Call this with newer data that needs no question: one that is still open would apply older data. */
export function renewUpdate(question: Question, update: () => void) {
  if (waiting.has(question)) waiting.set(question, whileSteered(update));
}

/** Asks whether a change made elsewhere may replace the user's edits. */
export function askToUpdate(question: Question, update: () => void) {
  const isAsked = waiting.has(question);
  waiting.set(question, whileSteered(update));
  if (isAsked) return;
  const answer = (isUpdate: boolean) => () => {
    if (isUpdate) waiting.get(question)?.();
    waiting.delete(question);
  };
  systemAlert('Oops', question.message, [
    { text: question.update, onPress: answer(true) },
    // In browsers the Escape key presses the "cancel" button.
    { text: question.keep, style: 'cancel', onPress: answer(false) },
  ]);
}
