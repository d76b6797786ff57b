import type { Ref } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';

import { editTvQueue } from '@/actions/displays/edit-tv-queue';
import { showAddedToGen2TVAppToast } from '@/alerts/toast-presets';
import { Loader } from '@/components/basics/loader/loader';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { RemoteNotificationWarning } from '@/components/displays/remote-notification-warning';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { QueueList } from '@/components/player/magnet-video-playlist/queue-list';
import type { QueueRow } from '@/components/player/magnet-video-playlist/queue-rows';
import type { DisplayDevice } from '@/models/display';
import type { QueueEntry } from '@/models/queue';
import { compareVersionNumbers, parseVersion } from '@/models/version-numbers';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { selectTvPlaying } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { hs, vs } from '@/theme/metrics';

import { AATVScheduleList } from '../aatv-schedule-list';
import { sendTvCommand } from '../send-tv-command';
import type { TvQueue } from '../use-tv-queue';
import { EmptyTvQueue } from './empty-queue';
import { NeedToUpdateDevice } from './need-to-update-device';
import { OfflineQueue } from './offline-queue';
import { QueueFooter } from './queue-footer';
import { withoutEntries } from './tv-queue-edits';

const OLDEST_VERSION = '1.2.2.2';

interface AATVQueueProps {
  tvQueue: TvQueue;
  isJustPaired: boolean;
  isSimpleQueueMode: boolean;
  toggleSimpleQueueMode: () => void;
  openAddArtModal: () => void;
  listRef: Ref<FlatList<QueueRow>>;
}

/**
 * Ids of the channels that the steered TV's presets use, and of the one running now. The service sends some as strings.
 */
function useQueueSchedule() {
  const settings = useAppSelector(selectTvSettings);
  const running = useAppSelector(
    ({ remote }) => remote.status.current_status?.currentSchedule?.channels?.[0],
  );
  const channels = settings?.schedule?.flatMap(({ channels: [channel] }) => (channel ? Number(channel) : []));
  return { channels: [...new Set(channels)], current: running ? Number(running) : null };
}

function jumpTo({ id, channelID }: QueueEntry) {
  const { current } = store.getState().remote;
  showAddedToGen2TVAppToast(
    current as DisplayDevice,
    false,
    translate('toastMessages').sendingArtworkToScreen,
  );
  void sendTvCommand('PlayerJumpToAW', { chID: channelID ?? null, awID: id });
}

/** Reads the queue only now: it may have grown since the confirmation opened. */
const remove = (entries: QueueEntry[]) =>
  void editTvQueue(withoutEntries(store.getState().aaTVPlayer.playlist, entries));

/** The steered TV's queue, or the reason why there is none to show. */
export function AATVQueue({
  tvQueue,
  isJustPaired,
  isSimpleQueueMode,
  toggleSimpleQueueMode,
  openAddArtModal,
  listRef,
}: AATVQueueProps) {
  const { queue, isRefreshing, refresh } = tvQueue;
  const isOnline = useAppSelector(({ remote }) => Boolean(remote.current.is_online));
  const version = useAppSelector(({ remote }) => remote.status.current_status?.appVersion);
  const playing = useAppSelector(selectTvPlaying);
  const schedule = useQueueSchedule();

  if (tvQueue.isUnread && !isJustPaired) return <Loader />;
  if (version && compareVersionNumbers(parseVersion(version), OLDEST_VERSION) < 0) {
    return <NeedToUpdateDevice refreshing={isRefreshing} onRefresh={refresh} />;
  }
  if (!isOnline) return <OfflineQueue isRefreshing={isRefreshing} onRefresh={refresh} />;
  if (tvQueue.hasFailed) return <ScreenLoadFailure isPartOfScreen onRetry={refresh} />;
  return (
    <View style={styles.fill}>
      <RemoteLockTouchable isOverlay content>
        <QueueList
          isTV
          queue={queue}
          current={playing}
          schedule={schedule}
          isSimple={isSimpleQueueMode}
          onPlay={jumpTo}
          onRemove={remove}
          onReorder={(edited, original) => void editTvQueue(edited, { original })}
          isRefreshing={isRefreshing}
          onRefresh={refresh}
          listRef={listRef}
          header={
            <>
              <RemoteNotificationWarning containerStyles={styles.warning} />
              <AATVScheduleList containerStyles={styles.presets} />
            </>
          }
          footer={
            tvQueue.hasContent ? (
              <QueueFooter
                isSimpleQueueMode={isSimpleQueueMode}
                toggleSimpleQueueMode={toggleSimpleQueueMode}
                openAddArtModal={openAddArtModal}
              />
            ) : null
          }
          empty={<EmptyTvQueue isJustPaired={isJustPaired} onAddArt={openAddArtModal} />}
        />
      </RemoteLockTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  warning: { margin: hs(20) },
  presets: { marginTop: vs(10) },
});
