import { showUpdateInProgressAlert } from '@/alerts/alert-presets';
import type { TextByLanguage } from '@/models/discover-layout-item';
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

/** Says that a display can't be sent this; the second button, if there is one, leads to help. */
export function showNotSupported(texts: AlertTexts | undefined, onAccept: () => void) {
  const read = (text?: TextByLanguage) => text?.[LANGUAGE];
  showUpdateInProgressAlert(
    read(texts?.title) || translate('alerts').sorry,
    read(texts?.subtitle) || translate('alerts').notSupportedYet,
    read(texts?.closeButtonText) || translate('buttons').close,
    read(texts?.acceptButtonText),
    onAccept,
  );
}
