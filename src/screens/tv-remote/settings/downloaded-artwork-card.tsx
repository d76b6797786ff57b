/*
 * Draws one row for a stored artwork, with its picture, texts and a delete button that also shows
 * the size taken up. A press hands `remove` to `run`, and the `isRunning` flag from the same hook
 * then disables the button and lays a loader over the row. The row changes no list itself: it
 * calls `deleteDownloads` and reports the outcome in a toast, so it stays on screen for as long as
 * its parent passes the entry.
 */
import { StyleSheet, View } from 'react-native';

import { showDownloadToast } from '@/alerts/toast-presets';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useOneRun } from '@/hooks/use-one-run';
import { formatByteSize } from '@/models/storage-size';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { deleteDownloads, type DownloadRow } from './use-downloads';

/** A work stored on the TV. */
export function DownloadedArtworkCard({ artwork, entry }: DownloadRow) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // Only work started through `run` is reflected in this flag. Calling `remove` directly would
  // leave the button enabled and the loader hidden during a deletion.
  const { isRunning: isDeleting, run } = useOneRun();
  const remove = async () => {
    // The function takes a list of IDs, so a single row passes a list of one. A false result leads
    // to the error toast, while a rejected promise skips both toasts and passes on to `run`.
    const isDeleted = await deleteDownloads([entry.artworkID]);
    if (isDeleted) showDownloadToast(true);
    else showShortToast(translate('alerts').oopsSomethingWrong);
  };
  return (
    <View style={styles.card}>
      <Picture source={getArtworkImage(artwork.thumbnail_path)} contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {artwork.title}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {artwork.artist?.display_name}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {entry.status}
        </Text>
      </View>
      <PressableOpacity
        aria-label={`${translate('buttons').delete}: ${artwork.title}`}
        hitSlop={10}
        disabled={isDeleting}
        onPress={() => run(remove)}
        style={styles.delete}
      >
        <Icon name="download-delete" size={vs(24)} color={accentColor} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.size}>
          {formatByteSize(entry.fileSize)}
        </Text>
      </PressableOpacity>
      {isDeleting && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.disabled }]}>
          <Loader size="small" />
        </View>
      )}
    </View>
  );
}

/**
 * The texts take all the width that the picture and the delete column leave, and each is cut to
 * one line, so a long title cannot push the button out of the row.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      paddingHorizontal: hs(20),
      paddingVertical: vs(8),
    },
    picture: { width: 64, height: 64, borderRadius: 8, backgroundColor: colors.imageBackground },
    texts: { flex: 1, gap: 2 },
    title: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
    delete: { alignItems: 'center', gap: vs(4), width: hs(74) },
    size: { fontFamily: FONTS.book, fontSize: vs(13), color: colors.text },
  });
