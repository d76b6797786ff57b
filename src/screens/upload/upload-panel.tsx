/*
 * Lists the files under way, each with its progress and a way to cancel it. The rows come from the
 * caller and are never changed here: a cancelled file is reported through `onCancelled`, and the
 * caller then passes new rows. Each row asks for confirmation first, then asks the service, and
 * reports only what the service has accepted.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { cancelAwUpload } from '@/api/editing';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useOneRun } from '@/hooks/use-one-run';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { CancelUploadModal } from './cancel-upload-modal';
import { ProgressLine } from './progress-line';
import type { UploadProgress } from './upload-rows';

interface UploadPanelProps {
  rows: UploadProgress[];
  /**
   * Called after the service has accepted, not when the person answers the question.
   */
  onCancelled: (uploadID: UploadProgress['uploadID']) => void;
}

/** Covers the page while it uploads files. */
export function UploadPanel({ rows, onCancelled }: UploadPanelProps) {
  const [styles] = useStyles(createStyles);
  const { uploadingTitle, doNotClosePage, uploading } = translate('uploadArtwork');
  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {uploadingTitle}
      </Text>
      <Text style={styles.text}>{doNotClosePage}</Text>
      <Text style={styles.text}>{uploading}</Text>
      {rows.map((row) => (
        <FileRow key={row.uploadID} row={row} onCancelled={() => onCancelled(row.uploadID)} />
      ))}
    </ScrollView>
  );
}

/**
 * The question and the running request belong to one row. As rows are keyed by `uploadID`, they
 * stay with their file when others are added.
 */
function FileRow({ row, onCancelled }: { row: UploadProgress; onCancelled: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  const [isAsking, setIsAsking] = useState(false);
  const { run } = useOneRun();
  const texts = translate('uploadArtwork');
  const isCancelled = row.state === 'cancelled';
  const isDone = row.state === 'done';
  // A cancelled row keeps its last progress in the data: one stopped at 60 shows an empty bar and
  // the text for cancelled uploads instead of "60%".
  const progress = isCancelled ? 0 : row.progress;
  // At 0 percent there is no button yet. While the question is open the button stays even if the
  // file gets done meanwhile, and goes once the question is closed.
  const canCancel = !isCancelled && row.progress > 0 && (row.state === 'uploading' || isAsking);

  // The question stays open until the service has answered, then closes either way. After a
  // refusal the row is left as it was, so it goes on showing progress.
  const cancel = async () => {
    // The service knows the upload by its artwork, while the rows are matched by `uploadID`.
    const isAccepted = await cancelAwUpload(row.uploadingArtworkID);
    setIsAsking(false);
    if (isAccepted) onCancelled();
    else void showSomeErrorHappenedAlert();
  };

  return (
    <View style={styles.file}>
      <Text numberOfLines={1} style={styles.fileName}>
        {row.artworkName}
      </Text>
      <ProgressLine label={row.artworkName} percent={progress} />
      <View style={styles.state}>
        <Text style={styles.text}>
          {texts.progress}: {isCancelled ? texts.uploadCanceled : `${progress}%`}
        </Text>
        {isDone && <Icon name="check" size={20} color={accentColor} />}
      </View>
      {canCancel && (
        <PressableOpacity onPress={() => setIsAsking(!isAsking)} hitSlop={10} style={styles.cancel}>
          <Text style={styles.cancelText}>{translate('buttons').cancel}</Text>
        </PressableOpacity>
      )}
      <CancelUploadModal isOpen={isAsking} onClose={() => setIsAsking(false)} onSubmit={() => run(cancel)} />
    </View>
  );
}

/**
 * The panel is laid over its parent rather than replacing the page, which must stay mounted to go
 * on uploading.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    panel: { position: 'absolute', inset: 0, backgroundColor: colors.background },
    content: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      flexGrow: 1,
      alignSelf: 'center',
      justifyContent: 'center',
      gap: 12,
      paddingHorizontal: 28,
      paddingVertical: 40,
    },
    title: { fontFamily: FONTS.bold, fontSize: 20, textAlign: 'center', color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 16, textAlign: 'center', color: colors.text },
    file: { alignItems: 'center', gap: 8, marginTop: 20 },
    fileName: { fontFamily: FONTS.medium, fontSize: 16, color: colors.title },
    state: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
    cancel: { paddingVertical: 6, paddingHorizontal: 12 },
    cancelText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
