/*
 * Puts together the remote's screen for one steered player: the controls, the player's channels as
 * a list of rows, a scroll-to-top button, a card that jumps to the playing picture, and an update
 * prompt. The reported playlist comes from the store, gets a previewed channel put in front and is
 * flattened by toPlaylistRows together with the ids of the opened channels. Opening or closing
 * channels only replaces that set of ids; the rows follow from it on the next render.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { registerAsRemote } from '@/actions/displays/register-as-remote';
import { PlayerWithDevicesTabs } from '@/components/displays/player-with-devices-tabs/player-with-devices-tabs';
import { Header } from '@/components/displays/remote-header/header';
import { RemoteNotificationWarning } from '@/components/displays/remote-notification-warning';
import { RemoteSchedulePresetsList } from '@/components/displays/remote-schedule-presets-list/remote-schedule-presets-list';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { useGroupOfSteered } from '@/hooks/use-group-of-steered';
import { convertChannelToPlaylistObject } from '@/models/player-playlist';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RemoteControls } from '../remote-controls/remote-controls';
import { FloatingButton } from './floating-button';
import { canUpdateByHand } from './is-player-outdated';
import { JumpingCard } from './jumping-card';
import { RemoteConnectivityStatus } from './list-header/connectivity-status';
import { RemoteTabsHeader } from './list-header/content-tabs';
import { RemoteListHeader } from './list-header/list-title';
import { NowPlaying } from './now-playing/now-playing';
import { isChannelPlaying, selectPreview } from './playing';
import { EmptyQueue } from './queue/empty-queue';
import { PlayerQueue, useCardColumns } from './queue/queue';
import { toPlaylistRows, type PlaylistRow } from './queue/playlist-rows';
import { useJudgedConnection } from './use-judged-connection';
import { useNowPlayingPage } from './use-now-playing-page';
import { usePlayerReports } from './use-player-reports';
import { useSteeredPlayer } from './use-steered-player';

/**
 * The dynamic import keeps the modal's module out of the static imports of this screen.
 */
const NeedUpdateDeviceModal = lazyDialog(
  async () => (await import('./need-update-modal')).NeedUpdateDeviceModal,
);

/** Shows the scroll-to-top button beyond this offset, in window heights. */
const FAR = 1.8;

/** Steers an older player, or the player in a browser. */
export function Display() {
  const [styles] = useStyles(createStyles);
  // An id that isn't a number still serves as the key of Remote, but is handed on as undefined.
  const id = useSteeredPlayer();
  return (
    <View style={styles.screen}>
      <Header />
      {/* Resets all state for another player. */}
      <Remote key={id} id={typeof id === 'number' ? id : undefined} />
    </View>
  );
}

/**
 * Without an id the screen still renders, but the keepAlive callback of the warning registers
 * nothing.
 */
function Remote({ id }: { id: number | undefined }) {
  const [styles] = useStyles(createStyles);
  const isFocused = useIsFocused();
  const { height } = useWindowDimensions();
  // One source serves several parts: isSilent goes to the judged connection and to the empty list,
  // isOutdated to the update prompt, and refresh to the pull gesture, the connectivity status and
  // the retry button.
  const { isRefreshing, refresh, isSilent, isOutdated } = usePlayerReports(id);
  useJudgedConnection(isSilent);
  const { page, setPage, turnBackSoon } = useNowPlayingPage();
  // Undefined means that there is no list, which is not the same as an empty one: an empty array
  // is truthy, so NowPlaying is still rendered and EmptyQueue gets isEmpty.
  const playlist = useAppSelector(({ remote }) => remote.status.current_status?.Playlist);
  const preview = useAppSelector(selectPreview);
  const isInGroup = useGroupOfSteered() !== undefined;
  const canUpdate = useAppSelector(canUpdateByHand);
  const { columns, cardWidth } = useCardColumns();
  const list = useRef<FlashListRef<PlaylistRow>>(null);
  // Shared by two siblings: NowPlaying receives it for its picture, and JumpingCard uses it as the
  // target.
  const playingPicture = useRef<View>(null);
  // Holds channel.id, while toPlaylistRows finds duplicates by original_id. Replace the set, don't
  // mutate it: React skips the render when it gets the same object.
  const [expandedIds, setExpandedIds] = useState<ReadonlySet<number>>(new Set());
  const [areAllExpanded, setAreAllExpanded] = useState(false);
  // In a window 800 high this turns true beyond an offset of 1440. Scrolling sets it again and
  // again, but React has nothing to update while the boolean stays the same.
  const [isFarDown, setIsFarDown] = useState(false);
  // Lasts as long as this Remote is mounted, so steering another player can bring the prompt up
  // again.
  const [isWarningClosed, setIsWarningClosed] = useState(false);
  const isJustPaired = useIsJustPaired(Boolean(playlist));

  // Stays undefined without a playlist, even if there is a preview. Otherwise preview P and list
  // A, B give P, A, B. The order matters: toPlaylistRows keeps the first of two channels with the
  // same original_id, so the preview wins over its twin in the list.
  const channels = playlist && [...(preview ? [convertChannelToPlaylistObject(preview)] : []), ...playlist];
  const rows = toPlaylistRows(channels ?? [], expandedIds, columns);

  const expandAll = (isExpanded: boolean) => {
    setAreAllExpanded(isExpanded);
    // Without channels the set is built from undefined, which gives an empty set.
    setExpandedIds(new Set(isExpanded ? channels?.map((channel) => channel.id) : []));
  };
  const toggleExpanded = (channelId: number) => {
    const ids = new Set(expandedIds);
    // The result of delete tells whether the channel was open: with 4 in the set, toggling 4
    // empties it, and toggling 7 leaves 4 and 7.
    if (!ids.delete(channelId)) ids.add(channelId);
    setExpandedIds(ids);
  };
  const scrollToNowDisplaying = () => {
    // Read at the moment of the press, so the screen needs no subscription to the whole status.
    const { current_status: status } = store.getState().remote.status;
    // Searches all rows, not just the channels, because the list scrolls by row index. Only
    // headers can match, so it finds a closed channel as well as an open one.
    const index = rows.findIndex(
      ({ type, channel }) => type === 'header' && isChannelPlaying(status, preview !== null, channel),
    );
    // The index is -1 when no channel of the list is playing; the list then stays where it is.
    if (index >= 0) void list.current?.scrollToIndex({ index, animated: true });
  };

  return (
    <>
      <RemoteControls
        top={<PlayerWithDevicesTabs />}
        nowPlaying={
          playlist && (
            <NowPlaying
              pictureRef={playingPicture}
              onScrollToNowDisplaying={scrollToNowDisplaying}
              openControls={() => setPage(0)}
            />
          )
        }
        page={page}
        onPageChange={setPage}
      />
      <PlayerQueue
        listRef={list}
        rows={rows}
        cardWidth={cardWidth}
        toggleExpanded={toggleExpanded}
        isRefreshing={isRefreshing}
        onRefresh={() => void refresh()}
        onScroll={(offset) => setIsFarDown(offset > FAR * height)}
        header={
          <View>
            <RemoteConnectivityStatus onRefresh={() => void refresh()} />
            <RemoteNotificationWarning
              containerStyles={styles.warning}
              keepAlive={() => id !== undefined && void registerAsRemote(id)}
            />
            <RemoteListHeader isExpanded={areAllExpanded} onExpand={expandAll} />
            <RemoteSchedulePresetsList activeOnly isInGroup={isInGroup} />
            <RemoteTabsHeader />
          </View>
        }
        empty={
          <EmptyQueue
            isEmpty={Boolean(playlist)}
            isSilent={isSilent}
            isJustPaired={isJustPaired}
            onRetry={() => void refresh()}
          />
        }
      />
      <FloatingButton
        shown={isFarDown}
        onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
      <JumpingCard target={playingPicture} onArrival={turnBackSoon} />
      <NeedUpdateDeviceModal
        isOpen={isFocused && isOutdated && canUpdate && !isWarningClosed}
        onClose={() => setIsWarningClosed(true)}
      />
    </>
  );
}

/** The pairing opens the remote before the player has its first list. */
function useIsJustPaired(hasList: boolean) {
  const { afterPairing = false } = useParams('Remote');
  const navigation = useNavigation<PageNavigation<'Remote'>>();
  // Clears the route param once the first list is there. If it stayed set, a later wait for a list
  // would again be announced as pairing. The changed param runs the effect once more, which then
  // does nothing.
  useEffect(() => {
    if (hasList && afterPairing) navigation.setParams({ afterPairing: false });
  }, [hasList, afterPairing, navigation]);
  return afterPairing;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
    warning: { marginHorizontal: 20, marginBottom: 20 },
  });
