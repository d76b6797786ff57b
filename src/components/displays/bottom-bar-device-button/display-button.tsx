/*
 * Shows one display in the row in three forms: a mere arrow, a middle form with thumbnail and
 * texts, and a full one with extra buttons. For the display being controlled it also refreshes the
 * stored status, looks up the playing artwork and, unless that is a TV app, registers as its
 * remote and keeps it alive. Those results meet in one status line, and a loader stands in for the
 * texts until they are there. `row` holds the form and is changed through its own methods.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openDisplayRemote, openGroupRemote } from '@/actions/displays/open-display-remote';
import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { registerAsRemote } from '@/actions/displays/register-as-remote';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useIsDisplayOnline } from '@/hooks/use-is-display-online';
import { useKeepAlive } from '@/hooks/use-keep-alive';
import { usePlayingArtwork } from '@/hooks/use-playing-artwork';
import { useRead } from '@/hooks/use-read';
import { useReconnected, useReturned } from '@/hooks/use-reconnected';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { detectTVType, getDeviceIcon } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import type { CurrentDisplay } from '@/store/remote';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { DisplaysCounter } from './displays-counter';
import { PlayButton } from './play-button';
import { type Row, RowFrame } from './row-frame';
import { getStatusLine } from './status-line';
import { THUMBNAIL } from './thumbnail';

const ICON = 26;

interface DisplayButtonProps {
  display: CurrentDisplay;
  /** Number of all displays. */
  count: number;
  row: Row;
}

/**
 * Reloads the controlled display's status on mount, when it comes back online, and when people return to the app or
 * the connection: the stored one may be old. False until first loaded.
 */
function useFreshStatus(id: CurrentDisplay['id'], isSteered: boolean, isOnline: boolean) {
  // Remembers which display was read instead of a mere flag. After a switch from 1 to 2 the old
  // value no longer matches, so the result is false until 2 has been read.
  const [readId, setReadId] = useState<CurrentDisplay['id']>();
  // The key changes with the display and with its connection, for example from '7 false' to '7
  // true', and each change asks for a new read. `readId` stays as it is when the same display
  // comes back online, so the texts remain visible during that reload.
  useRead(isSteered ? `${id} ${isOnline}` : null, refreshDisplayStatus, () => setReadId(id));
  const refresh = () => {
    if (isSteered) void refreshDisplayStatus();
  };
  useReturned(refresh);
  useReconnected(refresh);
  // A display that isn't steered has no status to wait for; without the first half it would show
  // the loader for good.
  return !isSteered || readId === id;
}

/**
 * Having `devices` is what marks a group, and both casts rely on that.
 */
const openRemote = (display: CurrentDisplay) =>
  display.devices
    ? openGroupRemote(display as DisplayGroup)
    : openDisplayRemote(display as DisplayDevice, { isFromCollapsedButton: true });

/** A display and what it plays. Opens its remote and the list of displays. */
export function DisplayButton({ display, count, row }: DisplayButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  const { id, name = '', platform, devices } = display;
  const isTvApp = detectTVType(platform).isNewTVPlatform;
  const isCurrent = useAppSelector(({ remote }) => remote.current.id === id);
  // A group can be the current one, yet it has no single status, so it counts as not steered: no
  // refresh, no artwork and no keep-alive.
  const isSteered = isCurrent && !devices;
  const isOnline = useIsDisplayOnline(display);
  const hasReport = useFreshStatus(id, isSteered, isOnline);
  const { artwork, isLoading } = usePlayingArtwork(isSteered);
  const lastContact = useAppSelector(({ remote }) => remote.status.last_accessed);
  // Undefined switches off both the registration and the keep-alive below. The effect compares
  // with undefined and not by truthiness, so an id of 0 would still count.
  const steeredPlayer = isSteered && !isTvApp ? (id as DisplayDevice['id']) : undefined;
  useEffect(() => {
    if (steeredPlayer !== undefined) void registerAsRemote(steeredPlayer);
  }, [steeredPlayer]);
  useKeepAlive(steeredPlayer);

  // The last contact is passed on for players other than TV apps, and only if the store really
  // holds a `Date`; anything else is treated as unknown.
  const line = getStatusLine({
    isSteered,
    isOnline,
    artwork,
    lastContact: !isTvApp && lastContact instanceof Date ? lastContact : undefined,
  });
  const texts = translate('controls');

  // Comes after all hooks, whose order must not depend on the form. Refreshing and keep-alive
  // therefore go on while just the arrow is visible.
  if (row.form === 'arrow') {
    return (
      <RowFrame row={row}>
        <PressableOpacity
          aria-label={texts.widenPlayer}
          onPress={() => row.change('full')}
          style={styles.arrow}
        >
          <Icon name="chevron-left" size={32} color={colors.icon} />
          <DisplaysCounter counter={count} position={styles.arrowCounter} backgroundColor="#686868" />
        </PressableOpacity>
      </RowFrame>
    );
  }

  // With the arrow already handled, false means the middle form.
  const isFull = row.form === 'full';
  // From the middle form a press just widens the row; it takes a second one to open the remote.
  const press = () => (isFull ? openRemote(display) : row.change('full'));
  const openDisplays = () => {
    row.keepOpen();
    NavigationService.navigate('MyDisplays');
  };

  // The counter moves with the form: on the arrow above, on the thumbnail in the middle form, and
  // on the button for the list of displays in the full one. The label of the body contains name
  // and status line even while the loader is visible in their place.
  return (
    <RowFrame row={row}>
      {isFull && (
        <PressableOpacity aria-label={texts.narrowPlayer} hitSlop={10} onPress={() => row.change('arrow')}>
          <Icon name="chevron-right" size={ICON} color={colors.icon} />
        </PressableOpacity>
      )}
      <PressableOpacity
        aria-label={`${name}, ${line}`}
        activeOpacity={0.7}
        onPress={press}
        style={styles.body}
      >
        <View style={styles.thumbnail}>
          {artwork && <Picture source={getArtworkImage(artwork.thumbnail)} style={styles.picture} />}
          <Icon
            name={devices ? 'displays' : getDeviceIcon(platform)}
            size={31}
            color={colors.whiteText}
            style={styles.shadow}
          />
          {!isFull && <DisplaysCounter counter={count} position={styles.halfCounter} />}
        </View>
        {!hasReport || isLoading ? (
          <Loader size={80} />
        ) : (
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text numberOfLines={1} style={styles.line}>
              {line}
            </Text>
          </View>
        )}
      </PressableOpacity>
      {isFull && (
        <>
          <PressableOpacity
            aria-label={`${texts.myDisplays}: ${count}`}
            hitSlop={8}
            onPress={openDisplays}
            style={styles.button}
          >
            <Icon name="display-no-play" size={ICON} color={colors.icon} />
            <DisplaysCounter counter={count} position={styles.buttonCounter} />
          </PressableOpacity>
          <PlayButton
            display={display}
            isCurrent={isCurrent}
            isOnline={isOnline}
            onUse={row.keepOpen}
            onHold={row.setIsHeld}
          />
        </>
      )}
    </RowFrame>
  );
}

/**
 * The counters have no size here, just offsets for each place they appear in. `overflow: 'hidden'`
 * on the body cuts off its content when the row gets narrow.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    arrow: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
    arrowCounter: { left: 2, bottom: 4 },
    body: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
    thumbnail: { ...THUMBNAIL, backgroundColor: colors.grey },
    // Browsers would start dragging the picture instead of the row.
    picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    // Keeps the icon readable on any picture.
    shadow: {
      textShadowColor: 'rgba(0, 0, 0, 0.6)',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 6,
    },
    halfCounter: { right: 12, bottom: 6 },
    texts: { flex: 1, marginLeft: 6, marginRight: 6 },
    name: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.title },
    line: { marginTop: 3, fontFamily: FONTS.book, fontSize: vs(12), color: colors.text },
    button: { paddingHorizontal: 10 },
    buttonCounter: { right: 4, bottom: 13 },
  });
