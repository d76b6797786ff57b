/*
 * Shows the remote of the opened TV: header, device tabs, playback controls and queue on one page,
 * with the actions menu and the add-art sheet as siblings beside it. A single result of useTvQueue
 * feeds the controls, the tab counter, the list and the sheet, so they agree on what is queued.
 * The open states, the queue mode and the list's ref live in Remote, and the children change them
 * through callbacks. While the sheet is open, the page beneath it is inert.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type FlatList, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { loadTvStatus } from '@/actions/displays/load-tv-status';
import { PlayerWithDevicesTabs } from '@/components/displays/player-with-devices-tabs/player-with-devices-tabs';
import {
  isArtworkRow,
  isPlaying,
  type QueueRow,
  toQueueRows,
} from '@/components/player/magnet-video-playlist/queue-rows';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { easeLayout } from '@/platform/eased-layout';
import { useFocusInside } from '@/platform/focus';
import { countQueue, selectTvPlaying } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { AppleTVRemoteControls } from './controls/apple-tv-remote-controls';
import { Header } from './header';
import { Tabs } from './tabs';
import { TVRemoteActionsModal } from './tv-remote-actions-modal';
import { AATVQueue } from './queue/aatv-queue';
import { useClearQueue } from './use-clear-queue';
import { useOpenedDisplay } from './use-opened-display';
import { useTvQueue } from './use-tv-queue';

const TVRemoteAddArtModal = lazyDialog(
  async () => (await import('./add-art/tv-remote-add-art-modal')).TVRemoteAddArtModal,
);

/** Steers a TV app from the phone. */
export function AppleTVRemote() {
  const [styles] = useStyles(createStyles);
  // The remote mounts only once there is a display and it is steered. The display's id is the key,
  // so going from display 5 to display 6 mounts a new remote, whose queue mode, open sheets and
  // first-art flag start afresh.
  const { display, isJustPaired, isSteered } = useOpenedDisplay();
  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        {display && isSteered && <Remote key={display.id} isJustPaired={isJustPaired} />}
      </View>
    </View>
  );
}

/**
 * isJustPaired only seeds awaitsFirstArt: a later change of the prop doesn't set the flag again,
 * and the sheet's onSend clears it for the rest of this mount.
 */
function Remote({ isJustPaired }: { isJustPaired: boolean }) {
  /** Just paired: the first art sent plays at once. */
  const [awaitsFirstArt, setAwaitsFirstArt] = useState(isJustPaired);
  const tvQueue = useTvQueue();
  const { askToClear, lockModal } = useClearQueue();
  const [isSimpleQueueMode, setIsSimpleQueueMode] = useState(true);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isAddingArt, setIsAddingArt] = useState(false);
  // Handed down to the queue, so that the controls above can scroll a list they don't render.
  const list = useRef<FlatList<QueueRow>>(null);
  // Also decides whether the menu can clear the queue: at 0 or 1 clearAllQueue is undefined, from
  // 2 on it is askToClear.
  const count = countQueue(tvQueue.queue);

  const openAddArtModal = () => setIsAddingArt(true);
  // Eases the layout before the state change that alters it. The functional update flips the
  // latest value even if two calls come before a render.
  const toggleSimpleQueueMode = () => {
    easeLayout();
    setIsSimpleQueueMode((isSimple) => !isSimple);
  };
  // Reads the playing work from the store at the moment of the call, so this component needn't
  // render for each change of it. The index counts rows, not works: if row 0 is no artwork and the
  // playing work is the third after it, the index is 3.
  const scrollQueueToIndex = () => {
    const playing = selectTvPlaying(store.getState());
    const index = toQueueRows(tvQueue.queue).findIndex((row) => isArtworkRow(row) && isPlaying(row, playing));
    // findIndex gives -1 when no row is playing, for instance with an empty queue, and
    // scrollToIndex throws for a negative index.
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
  };

  return (
    <>
      <Page isCovered={isAddingArt}>
        <Header rightButtonShow />
        <PlayerWithDevicesTabs />
        <AppleTVRemoteControls
          loadDeviceStatus={loadTvStatus}
          scrollQueueToIndex={scrollQueueToIndex}
          isQueueEmpty={tvQueue.isEmpty || tvQueue.isUnread}
        />
        <Tabs
          queueCounter={count}
          openActionsModal={() => setIsMenuOpen(true)}
          openAddArtModal={openAddArtModal}
        />
        <AATVQueue
          tvQueue={tvQueue}
          isJustPaired={isJustPaired}
          isSimpleQueueMode={isSimpleQueueMode}
          toggleSimpleQueueMode={toggleSimpleQueueMode}
          openAddArtModal={openAddArtModal}
          listRef={list}
        />
      </Page>
      <TVRemoteActionsModal
        isOpened={isMenuOpen}
        closeModal={() => setIsMenuOpen(false)}
        isSimpleQueueMode={isSimpleQueueMode}
        toggleSimpleQueueMode={toggleSimpleQueueMode}
        openAddArtModal={openAddArtModal}
        clearAllQueue={count > 1 ? askToClear : undefined}
      />
      {lockModal}
      <SheetLayer isOpen={isAddingArt}>
        <TVRemoteAddArtModal
          isOpen={isAddingArt}
          onClose={() => setIsAddingArt(false)}
          isQueueEmpty={tvQueue.isEmpty}
          awaitsFirstArt={awaitsFirstArt}
          onSend={() => setAwaitsFirstArt(false)}
        />
      </SheetLayer>
    </>
  );
}

/** Screen readers and the tab key would go on below the sheet, which is no window of its own. */
function Page({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  // The children stay mounted under the sheet, so their state and the scroll position are kept.
  return (
    // Without `collapsable`, hiding it would take all views out of the window for a moment.
    <View inert={isCovered} aria-hidden={isCovered} collapsable={false} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

/** In browsers the focus goes into the sheet and back; on phones the sheet does that itself. */
function SheetLayer({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [styles] = useStyles(createStyles);
  // Stands before the platform check because hooks must run in the same order on each render. On
  // phones the ref is simply not attached.
  const ref = useFocusInside(isOpen);
  if (Platform.OS !== 'web') return children;
  // The layer is in the tree even while closed, but has its dialog role and label only while open.
  // The tabIndex of -1 lets code focus it without adding a tab stop.
  const label = translate('appleTVRemote').sendArtToScreen;
  return (
    <View
      ref={ref}
      tabIndex={-1}
      {...(isOpen && { role: 'dialog', 'aria-label': label, 'aria-modal': true })}
      style={styles.layer}
    >
      {children}
    </View>
  );
}

/** Fits all controls and two works of the queue. */
const MIN_HEIGHT = 560;

/** Browser windows can be lower than any phone: the whole page scrolls there. */
const lowWindow = Platform.select<{ screen: ViewStyle; content: ViewStyle }>({
  web: { screen: { overflow: 'auto' as 'scroll' }, content: { minHeight: MIN_HEIGHT } },
});

/**
 * On phones lowWindow is undefined, and spreading that adds nothing. In browsers a window 400 high
 * leaves 160 of the content's 560 to scroll. The layer covers the whole screen, so it needs
 * box-none to let presses through to the page where it has no child.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background, ...lowWindow?.screen },
    content: { flex: 1, ...lowWindow?.content },
    layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  });
