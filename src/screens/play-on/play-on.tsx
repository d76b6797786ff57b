/*
 * Lists the places where content can play and sends the content of the route's params to the
 * display that is pressed. Recent displays and cast options form the list's header, and the full
 * list follows only if it adds something. Presses go through `press` to `send`, while a newly
 * paired display reaches `send` straight from the page that adds it. A refused shipment ends in an
 * alert or, once the screen was left, in a toast. The displays come from the store, and
 * `usePlayOnData` loads them along with the file of alert texts.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { sendToDisplay, type DisplayShipment } from '@/actions/displays/send-to-display';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { DisplaysTitle } from '@/components/displays/display-rows/displays-title';
import { RemoteDeviceButton } from '@/components/displays/display-rows/remote-device-button';
import { RemoteGroupDeiviceButtons } from '@/components/displays/display-rows/remote-group-device-buttons';
import { RemoteRecentDisplays } from '@/components/displays/display-rows/remote-recent-displays';
import { isPressedLast } from '@/components/displays/remote-lock/use-display-lock';
import { BannersModal } from '@/components/pages/banners-modal';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getRecentDisplays, isNamedGroup } from '@/models/display-groups';
import { getPlayOnContent } from '@/models/play-on-content';
import { closePage } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RECENTLY_DEVICES_LIMIT } from '@/store/remote';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { AddDisplayHero } from './add-display-hero';
import { CastOptions } from './cast-options';
import { FooterLink } from './footer-link';
import { MissingDisplays } from './missing-displays';
import { mentionNotSupported, showNotSupported, type NotSupportAlert } from './play-on-file';
import { PlayOnHeader } from './play-on-header';
import { usePlayOnData } from './use-play-on-data';
import { useSeenRows } from './use-seen-rows';

/**
 * A row is either a whole named group or a single display; which key is present tells them apart.
 */
type Item = { display: DisplayDevice } | { group: DisplayGroup };

/**
 * Named groups stay one row, other groups are flattened into their displays. A named group of two
 * and an unnamed one of three give 1 + 3 = 4 rows; a group without `devices` that isn't named
 * gives none.
 */
const toItems = (groups: DisplayGroup[]): Item[] =>
  groups.flatMap((group): Item[] =>
    isNamedGroup(group) ? [{ group }] : (group.devices ?? []).map((display) => ({ display })),
  );

/**
 * The prefix keeps a group and a display with the same id apart: `group 7` and `display 7`. The
 * list reports seen rows by these keys, so `keyExtractor` and the `seen` lookups must both use
 * this function.
 */
const keyOf = (item: Item) => ('group' in item ? `group ${item.group.id}` : `display ${item.display.id}`);

/** Picks where to play: on a display, a receiver nearby or this phone. */
export function PlayOn() {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // Identifies this very screen, for closing it and for asking later whether the person is still
  // on it.
  const page = useRoute();
  const params = useParams('PlayOn');
  const { context, isFromMyDisplays = false, isFromAATV = false } = params;
  const { file, isRefreshing, refresh } = usePlayOnData();
  // Null means that there is no list yet, which shows the loader or the failure. An empty list
  // means that the person has no displays, which shows the hero instead.
  const groups = useAppSelector(({ remote }) => remote.devices);
  const newestIds = useAppSelector(({ remote }) => remote.recentDevices);
  const currentId = useAppSelector(({ remote }) => remote.current.id);
  // Grows with each shipment that was accepted, so several displays can be marked. An id may occur
  // twice after a second press, which makes no difference to `includes`.
  const [selectedIds, setSelectedIds] = useState<DisplayDevice['id'][]>([]);
  // A press makes its display the most recent one: sorted at once, another would come under the finger.
  const [recentIds, setRecentIds] = useState(newestIds);
  // The first list of displays may bring them.
  if (!recentIds.length && newestIds.length && !selectedIds.length) setRecentIds(newestIds);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // Rows that have been in view get `readsLockAhead`, so a long list doesn't ask for this on rows
  // that were never scrolled to.
  const { seen, seeingProps } = useSeenRows();

  const displays = getAllConnectedDevices(groups);
  const recentCount = getRecentDisplays(groups, recentIds).length;
  // The full list is left out while the recent displays already cover it. Below the limit, 2
  // displays that are both recent give 2 > 2, so it is hidden; with a third that isn't recent, 3 >
  // 2 shows it.
  const showsAll = displays.length >= RECENTLY_DEVICES_LIMIT || displays.length > recentCount;
  const hasNone = groups !== null && !displays.length;

  // Uses the held state rather than the one of this render, as `refuse` calls it after a delay.
  const toggleHelp = () => setIsHelpOpen((isOpen) => !isOpen);
  // The help waits for `CLOSING_TIME` after the alert's second button is pressed, so that the
  // modal doesn't open while the alert is still closing. Until the file has loaded, the alert
  // falls back to translated texts.
  const refuse = (alert: NotSupportAlert) =>
    showNotSupported(file?.[alert], () => void setTimeout(toggleHelp, CLOSING_TIME));
  const isFromArtTour = context === 'ART_TOUR';
  // By key, as the player may be open above it.
  const close = () => closePage(page.key);
  const send = (display: DisplayDevice, way: Pick<DisplayShipment, 'here' | 'autoPlay'>) => {
    // Taken before the shipment starts, because `refuse` may be called much later and must judge
    // by the place where the press happened.
    const here = rememberPlace(undefined, page);
    // `way` carries what differs between callers: a `here` check for a normal press, `autoPlay`
    // for a new display, nothing during a tour.
    const isSent = sendToDisplay(display, {
      ...way,
      content: getPlayOnContent(params),
      isFromArtTour,
      refuse: (platform) => {
        // Builds the key of the file's texts: `tizen` gives `tizenNotSupportAlert`. `as const`
        // keeps the literal type, without which it wouldn't fit `NotSupportAlert`.
        const alert = `${platform}NotSupportAlert` as const;
        // The player's platform may only be known after the person has left the screen.
        if (here()) refuse(alert);
        else mentionNotSupported(file?.[alert], display);
      },
    });
    // Appends to the held ids, since the `selectedIds` of this render may be outdated when a new
    // display calls `send` from another page.
    if (isSent) setSelectedIds((ids) => [...ids, display.id]);
  };
  const press = (display: DisplayDevice) => {
    // Stays open during a tour, so that the work can be sent to several displays.
    if (isFromArtTour) return send(display, {});
    // Reading the lock can take long: cancelled if another display was pressed or the screen was left since.
    const isWanted = rememberPlace(() => isPressedLast(display.id), page);
    // Checked now, as the lock may have been read before this call, and handed on as `here` so
    // that the shipment can ask again.
    if (isWanted()) send(display, { here: isWanted });
  };

  const addDisplay = () => {
    // A tour's screen is closed first, so it isn't left beneath the page for adding a display.
    // Otherwise it stays open under that page.
    if (isFromArtTour) close();
    NavigationService.navigate('AddDisplay', {
      // A display that is paired from here plays the content as soon as it is ready.
      sendContentToDevice: (display: DisplayDevice) => send(display, { autoPlay: true }),
      isFromPlayOn: true,
      context,
    });
  };
  const manageDisplays = () => {
    // Reads the store at the press instead of subscribing, so the screen doesn't render again
    // whenever the player collapses or expands.
    if (!store.getState().videoPlayer.collapsed) dispatch(setCollapsed(true));
    NavigationService.navigate('MyDisplays');
  };

  const { addNewDisplay, manageDisplays: manageText } = translate('buttons');
  const { allDisplays, howToPlayOnTV } = translate('playOn');

  // The list's data may be empty, yet its header and footer still render, so recent displays and
  // cast options remain. The pull indicator needs an existing list, as `MissingDisplays` has its
  // own loader for the first load. A person without displays who came from `MyDisplays` sees no
  // cast options; from elsewhere the options also receive `addDisplay`.
  return (
    <View style={styles.screen}>
      <PlayOnHeader onClose={close} />
      <FlatList
        data={groups && showsAll ? toItems(groups) : []}
        keyExtractor={keyOf}
        {...seeingProps}
        refreshControl={<PullToRefresh refreshing={isRefreshing && groups !== null} onRefresh={refresh} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
        ListHeaderComponent={
          <>
            {hasNone && <AddDisplayHero imageUrl={file?.addDisplayImageURL} onPress={addDisplay} />}
            {!groups && <MissingDisplays isLoading={isRefreshing} onRetry={refresh} />}
            <RemoteRecentDisplays
              recentIds={recentIds}
              onDevicePress={press}
              selectedDeviceIds={selectedIds}
              disabledDeviceID={isFromAATV ? currentId : undefined}
              withLock
            />
            {!(isFromMyDisplays && hasNone) && (
              <CastOptions onClose={close} onAddDisplay={hasNone ? addDisplay : undefined} />
            )}
            {showsAll && <DisplaysTitle text={allDisplays} />}
          </>
        }
        renderItem={({ item }) =>
          'group' in item ? (
            <RemoteGroupDeiviceButtons
              data={item.group}
              onPress={() => refuse('groupNotSupportAlert')}
              onDevicePress={press}
              selectedDeviceIds={selectedIds}
              isFromAATV={isFromAATV}
              withLock
              readsLockAhead={seen.has(keyOf(item))}
            />
          ) : (
            <RemoteDeviceButton
              data={item.display}
              onPress={press}
              isSelected={selectedIds.includes(item.display.id)}
              isDisabled={isFromAATV && item.display.id === currentId}
              withLock
              readsLockAhead={seen.has(keyOf(item))}
            />
          )
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {hasNone ? (
              <FooterLink icon="help" text={howToPlayOnTV} onPress={toggleHelp} />
            ) : (
              <>
                <FooterLink icon="add-new-display" text={addNewDisplay} onPress={addDisplay} />
                <FooterLink icon="remote-sidebar" text={manageText} onPress={manageDisplays} />
              </>
            )}
          </View>
        }
      />
      <BannersModal isOpen={isHelpOpen} onClose={toggleHelp} />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { paddingHorizontal: 20 },
    footer: { marginTop: 20 },
  });
