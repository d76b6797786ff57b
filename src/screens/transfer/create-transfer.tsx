/*
 * Prepares a transfer and then shows its form. The route params are turned into a subject once,
 * the subject is handed to `prepare`, and its result switches the screen from a loader to the
 * fields. Both states get the same title.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { TransferFields } from './transfer-fields';
import { toSubject } from './transfer-subject';
import { type Preparation, prepare } from './use-transfer';

/** Sends one of the person's works or channels privately to someone. */
export function CreateTransfer() {
  const [styles] = useStyles(createStyles);
  const params = useParams('CreateTransfer');
  // Computed once and kept. The effect below depends on it, so a fresh object on each render would
  // prepare again and again.
  const [subject] = useState(() => toSubject(params));
  const [preparation, setPreparation] = useState<Preparation>();

  useEffect(() => {
    void prepare(subject).then(setPreparation);
  }, [subject]);

  const { artworkProtectTransfer, shareArtcast, shareCatalog } = translate('transfer');
  // Used for anything that isn't an artwork: an artcast has its own title, and the rest falls to
  // the catalog.
  const channelTitle = subject.isArtcast ? shareArtcast : shareCatalog;
  const title = subject.isArtwork ? artworkProtectTransfer : channelTitle;
  if (preparation) return <TransferFields title={title} subject={subject} preparation={preparation} />;
  return (
    <View style={styles.screen}>
      <FormModalHeader title={title} onExitPress={NavigationService.back} />
      <Loader />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });
