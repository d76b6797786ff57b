import { showUpdateInProgressAlert } from '@/alerts/alert-presets';
import type { TextByLanguage } from '@/models/discover-layout-item';
import type { DisplayDevice } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { LANGUAGE, translate } from '@/strings/translate';

interface AlertTexts {
  title?: TextByLanguage;
  subtitle?: TextByLanguage;
  closeButtonText?: TextByLanguage;
  acceptButtonText?: TextByLanguage;
}

export type NotSupportAlert = 'tizenNotSupportAlert' | 'minixNotSupportAlert' | 'groupNotSupportAlert';

export interface PlayOnFile extends Partial<Record<NotSupportAlert, AlertTexts>> {
  addDisplayImageURL?: string;
}

const read = (text?: TextByLanguage) => text?.[LANGUAGE];

/** Says that a display doesn't support the content; the optional second button opens help. */
export function showNotSupported(texts: AlertTexts | undefined, onAccept: () => void) {
  showUpdateInProgressAlert(
    read(texts?.title) || translate('alerts').sorry,
    read(texts?.subtitle) || translate('alerts').notSupportedYet,
    read(texts?.closeButtonText) || translate('buttons').close,
    read(texts?.acceptButtonText),
    onAccept,
  );
}

/** The same as a toast, for people who have left the screen: an alert would cover what they do now. */
export const mentionNotSupported = (texts: AlertTexts | undefined, { name }: DisplayDevice) =>
  showShortToast(`${name}: ${read(texts?.subtitle) || translate('alerts').notSupportedYet}`);
