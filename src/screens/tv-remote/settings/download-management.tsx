import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { whileSteered } from '@/actions/displays/while-steered';
import { showDownloadToast } from '@/alerts/toast-presets';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import { useLeavingRows } from '@/components/lists/use-leaving-rows';
import { useOneRun } from '@/hooks/use-one-run';
import { formatByteSize } from '@/models/storage-size';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { DownloadedArtworkCard } from './downloaded-artwork-card';
import { TvSettingsPage } from './settings-page';
import { deleteDownloads, useDownloads } from './use-downloads';
import { useSaveSetting, useTvSettings } from './use-settings';

const getTexts = () => translate('appleTVRemote').settingsScreen.downloadManagement;

/** Works stored on the TV. */
export function DownloadManagement() {
  const [styles, accentColor] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const { isLoading, storage, entries, rows, areArtworksLoading, hasFailed, reload } = useDownloads();
  const autoDownload = useTvSettings()?.downloads?.autoDownload ?? false;
  useLeavingRows(rows.length);
  const { isSaving, save } = useSaveSetting();
  const { isRunning: isDeleting, run } = useOneRun();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const texts = getTexts();
  const size = entries.reduce((sum, { fileSize }) => sum + fileSize, 0);

  const refresh = async () => {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  };
  const deleteAll = async () => {
    const areDeleted = await deleteDownloads(entries.map(({ artworkID }) => artworkID));
    if (areDeleted) showDownloadToast(true, false);
    else showShortToast(translate('alerts').oopsSomethingWrong);
  };
  const askToDeleteAll = () => {
    const { deleteAllDownloads, areYouSureYouWantToDeleteAll } = translate('alerts');
    const buttons = translate('buttons');
    systemAlert(deleteAllDownloads, areYouSureYouWantToDeleteAll, [
      { text: buttons.cancel, style: 'cancel' },
      { text: buttons.delete, style: 'destructive', onPress: whileSteered(() => void run(deleteAll)) },
    ]);
  };

  return (
    <TvSettingsPage hasOwnScroll title={texts.title} loading={isSaving || isDeleting}>
      {isLoading ? (
        <Loader />
      ) : (
        <FlatList
          data={rows}
          keyExtractor={({ artwork }) => `artwork-${artwork.id}`}
          renderItem={({ item }) => <DownloadedArtworkCard {...item} />}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
          ListHeaderComponent={
            <>
              <View style={styles.figures}>
                <Figures
                  title={texts.downloaded}
                  lines={[
                    `${entries.length}\u00a0 ${translate('subtitles').artworks}`,
                    `${texts.total}: ${formatByteSize(size)}`,
                  ]}
                />
                {storage && (
                  <Figures
                    title={texts.deviceStorage}
                    lines={[
                      `${texts.total}: ${formatByteSize(storage.totalSpace)}`,
                      `${texts.free}: ${formatByteSize(storage.freeSpace)}`,
                    ]}
                  />
                )}
              </View>
              <LockedSwitch
                title={texts.autoDownloads}
                value={autoDownload}
                onChange={(isOn) => void save('downloads', (held) => ({ ...held, autoDownload: isOn }))}
              />
              {rows.length > 0 && (
                <Text role="heading" style={styles.title}>
                  {texts.downloadedArtworks}
                </Text>
              )}
            </>
          }
          ListEmptyComponent={
            hasFailed ? (
              <SubmitButton
                title={translate('buttons').tryAgain}
                onPress={() => void refresh()}
                style={styles.retry}
              />
            ) : areArtworksLoading ? (
              <Loader size="medium" />
            ) : null
          }
          ListFooterComponent={
            entries.length > 0 ? (
              <PressableOpacity disabled={isDeleting} onPress={askToDeleteAll} style={styles.deleteAll}>
                <Icon name="delete" size={vs(22)} color={accentColor} />
                <Text style={styles.deleteAllText}>{texts.deleteArtworks}</Text>
              </PressableOpacity>
            ) : null
          }
        />
      )}
    </TvSettingsPage>
  );
}

function Figures({ title, lines }: { title: string; lines: string[] }) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.column}>
      <Text role="heading" style={styles.columnTitle}>
        {title}
      </Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { width: '100%', maxWidth: 700, alignSelf: 'center' },
    figures: { flexDirection: 'row', gap: hs(20), padding: hs(20) },
    column: { flex: 1, gap: vs(4) },
    columnTitle: { fontFamily: FONTS.bold, fontSize: vs(18), color: colors.title },
    line: { fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
    title: {
      paddingHorizontal: hs(20),
      paddingVertical: vs(14),
      borderTopWidth: 1,
      borderColor: colors.separator,
      fontFamily: FONTS.bold,
      fontSize: vs(18),
      color: colors.title,
    },
    retry: { alignSelf: 'center', width: 200, margin: vs(20) },
    deleteAll: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: hs(8),
      paddingVertical: vs(30),
    },
    deleteAllText: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
  });
