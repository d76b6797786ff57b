import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { showTransferSentSuccessfullyToast } from '@/alerts/toast-presets';
import { toErrorText } from '@/api/reply';
import { getEditions, getParams, getResolutions, savePreset } from '@/api/transfers';
import { useFormValues } from '@/hooks/use-form-values';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import { systemAlert } from '@/platform/system-alert';
import { closePage } from '@/routes/close-routes';
import { translate } from '@/strings/translate';

import { getTransferActions } from './transfer-actions';
import { buildActions, canSend, hasChanges, NO_PASSWORD, type TransferForm } from './transfer-form';
import type { TransferSubject } from './transfer-subject';

/** Data loaded for a transfer; lists that failed to load are empty. */
export type Preparation = Awaited<ReturnType<typeof prepare>>;

const actionsFor = (subject: TransferSubject, editions: readonly unknown[]) =>
  getTransferActions(
    subject.isArtwork,
    subject.context,
    subject.saleType,
    subject.isArtcast,
    editions,
    subject.isConsignee,
  ) ?? [];

/** The service issues a transfer's ids for the first available action, whichever is sent in the end. */
async function askForIds(subject: TransferSubject) {
  const [first] = actionsFor(subject, []);
  return first && getParams(first, subject.path, subject.isArtwork, subject.id);
}

export async function prepare(subject: TransferSubject) {
  const { id, isArtwork, saleType } = subject;
  const [ids, resolutions = [], editions = []] = await Promise.all([
    askForIds(subject),
    isArtwork ? getResolutions(id) : undefined,
    saleType === 'SRB' ? getEditions(id) : undefined,
  ]);
  const isFree = (edition: (typeof editions)[number]) => !edition.purchased_user_id && !edition.unavailable;
  return { ids, resolutions, editions: editions.filter(isFree) };
}

const createForm = (
  { price, currency }: TransferSubject,
  action: string | undefined,
  { resolutions, editions }: Preparation,
): TransferForm => ({
  action,
  price,
  currency,
  period: '3',
  periodType: 'W',
  isSpecificEdition: false,
  editionId: editions[0]?.id,
  isPassword: false,
  password: NO_PASSWORD,
  isDownload: false,
  resolution: resolutions[0]?.id,
  isEditionInformation: false,
  edition: '',
  editionOf: '',
  editionAP: '',
  email: '',
  description: '',
});

/** The form of one transfer, and how it is sent. */
export function useTransfer(subject: TransferSubject, preparation: Preparation) {
  const { key } = useRoute();
  const { editions } = preparation;
  const { id, path, isArtwork } = subject;
  const actions = actionsFor(subject, editions);
  const [stored] = useState(() => createForm(subject, actions[0]?.id, preparation));
  const form = useFormValues([stored]);
  const { leave, withoutAsking } = useLeaveGuard(hasChanges(form));
  const ids = useRef(preparation.ids);
  const { isRunning: isSending, run } = useOneRun();

  const { values } = form;
  const chosen = actions.find((action) => action.id === values.action);

  const send = async () => {
    if (!chosen) return;
    ids.current ??= await askForIds(subject);
    const reply =
      ids.current &&
      (await savePreset(
        ids.current,
        buildActions(chosen, values, isArtwork, editions),
        path,
        values.email,
        isArtwork,
        id,
        values.isPassword ? values.password : undefined,
        values.description,
      ));
    if (reply?.data) {
      withoutAsking(() => closePage(key));
      showTransferSentSuccessfullyToast();
    } else if (reply?.errors) {
      systemAlert(translate('alerts').error, toErrorText(reply.errors));
    } else {
      void showSomeErrorHappenedAlert();
    }
  };

  const askToSend = () => {
    const { cancel, send: sendText } = translate('buttons');
    systemAlert(chosen?.view ?? '', translate('alerts').questionSendTransfer, [
      { text: cancel, style: 'cancel' },
      { text: sendText, onPress: () => void run(send) },
    ]);
  };

  return { form, actions, canSend: canSend(form, isArtwork), isSending, askToSend, leave };
}
