/*
 * Shows the displays and groups from the store, with their number in the header, two ways to add
 * one and a pull to refresh. The store's list is null until the first load and an array
 * afterwards, which decides between FirstLoad, the list and the empty state. FirstLoad only learns
 * whether its request failed; the displays themselves reach the screen through the store. When a
 * loaded list has no display, the page closes itself.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { followList } from '@/actions/displays/display-events/list-events';
import { loadDisplays } from '@/actions/displays/load-displays';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { DisplaysTitle } from '@/components/displays/display-rows/displays-title';
import { RemoteDeviceButton } from '@/components/displays/display-rows/remote-device-button';
import { RemoteGroupDeiviceButtons } from '@/components/displays/display-rows/remote-group-device-buttons';
import { RemoteRecentDisplays } from '@/components/displays/display-rows/remote-recent-displays';
import { ScreenHeader } from '@/components/headers/screen-header/screen-header';
import { useHeaderScroll } from '@/components/headers/screen-header/use-header-scroll';
import { NoContent } from '@/components/lists/no-content';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import { DISPLAY_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { getAllConnectedDevices, isNamedGroup } from '@/models/display-groups';
import { MODAL_KEYS } from '@/models/modal-keys';
import { keepFocusAbove } from '@/platform/focus';
import { showShortToast } from '@/platform/short-toast';
import { closePage } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT,
  hs,
  MAX_SCREEN_WIDTH,
  SCREEN_PADDING_BOTTOM_WITH_PLAYER,
  vs,
} from '@/theme/metrics';

/**
 * Side of the round button, also added to the bottom padding of the list, so the two change
 * together.
 */
const ADD_BUTTON = vs(60);

/**
 * Shared by the row at the top of the list and the round button.
 */
const addDisplay = () =>
  NavigationService.navigate('AddDisplay', { from: '', origin: DISPLAY_ORIGINS.MY_AREA });

/** Without displays, the screen that offers to add one replaces this one. */
function useLeaveWhenEmpty(isEmpty: boolean) {
  // Closing by key hits this very page, even when another screen is in front of it.
  const { key } = useRoute();
  const isInFront = useIsFocused();
  // As an effect event it sees the focus at the moment the list becomes empty. With isInFront as a
  // dependency instead, the effect would run again at each change of focus.
  const leave = useEffectEvent(() => {
    closePage(key);
    // If another screen lies above this one, it stays.
    if (isInFront) NavigationService.navigate('PlayOn', { isFromMyDisplays: true });
  });
  // Runs on mounting too, so a list that is already empty closes the page at once.
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);
}

/** All displays and groups, with links to their remotes. */
export function MyDisplays() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(({ remote }) => remote.devices);
  // Counts displays rather than groups, since one group can hold several. The call is also made
  // with null, before the first load.
  const count = getAllConnectedDevices(groups).length;
  const { scrollY, scrollHandler } = useHeaderScroll();
  // Null has to be told apart from empty: the count is 0 in both cases, and without the first
  // condition the page would close before its displays have loaded.
  useLeaveWhenEmpty(groups !== null && count === 0);
  // Only after the first load, which reports its own failure.
  useWheneverSeen(() => void (groups && followList()));

  // With an empty list, NoContent is drawn first, as the effect that closes the page runs only
  // after that render.
  return (
    <>
      <ScreenHeader
        title={translate('myAreaTitles').allDisplays}
        counter={groups ? `${count} ${translate('subtitles').displays}` : ''}
        context={APP_CONTEXTS.MY_AREA.MY_AREA_DISPLAYS}
        scrollY={scrollY}
        isOverColumn
        rightIconName="qr-scan"
        rightButtonLabel={translate('myAreaNoContent').displaysAdditionButtonText}
        onRightButtonPress={() => dispatch(openModal(MODAL_KEYS.QR_READER))}
      />
      {!groups && <FirstLoad />}
      {groups &&
        (count ? (
          <Displays onScroll={scrollHandler} />
        ) : (
          <NoContent contentType="displays" additionalButton />
        ))}
    </>
  );
}

function FirstLoad() {
  // Doubles as the trigger for loading: false means a request is due or under way, and the retry
  // button only sets it back to false.
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    // After a success the state stays false, and the loader remains until the list in the store
    // replaces this component. An empty array is truthy, so having no displays doesn't count as a
    // failure.
    if (!hasFailed) void loadDisplays().then((groups) => setHasFailed(!groups));
  }, [hasFailed]);
  return hasFailed ? <ScreenLoadFailure isPartOfScreen onRetry={() => setHasFailed(false)} /> : <Loader />;
}

function Displays({ onScroll }: { onScroll: ReturnType<typeof useHeaderScroll>['scrollHandler'] }) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // The fallback stands outside the selector, because a new array made inside it would differ at
  // each call and cause needless renders.
  const groups = useAppSelector(({ remote }) => remote.devices) ?? [];
  // Decides whether the recent displays appear: with 1 display they are left out, from 2 on they
  // are shown.
  const count = getAllConnectedDevices(groups).length;
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { addDisplay: addText } = translate('buttons');

  const refresh = async () => {
    setIsRefreshing(true);
    const isRead = await loadDisplays();
    // Cleared before the result is looked at, so the spinner also ends when the load reports a
    // failure.
    setIsRefreshing(false);
    if (!isRead) showShortToast(translate('alerts').oopsSomethingWrong);
  };

  // Displays of a group without a name are listed one by one, while a named group gets a component
  // for the whole. The throttle of 16 ms allows about 60 scroll events a second for the header.
  // The round button lies outside the scroll view, so it stays in place while the list moves.
  return (
    <>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        keyboardShouldPersistTaps="handled"
        style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER)}
        contentContainerStyle={styles.content}
      >
        <PressableOpacity onPress={addDisplay} style={styles.addRow}>
          <Icon name="add-new-display" size={28} color={accentColor} />
          <Text style={styles.addText}>{addText}</Text>
        </PressableOpacity>
        {count > 1 && <RemoteRecentDisplays />}
        <DisplaysTitle text={translate('titles').allDisplays} />
        <View style={styles.groups}>
          {groups.map((group) =>
            isNamedGroup(group) ? (
              <RemoteGroupDeiviceButtons key={group.id} data={group} />
            ) : (
              <View key={group.id}>
                {group.devices.map((display) => (
                  <RemoteDeviceButton key={display.id} data={display} />
                ))}
              </View>
            ),
          )}
        </View>
      </Animated.ScrollView>
      <PressableOpacity aria-label={addText} onPress={addDisplay} style={styles.addButton}>
        <Icon name="add-new-display" size={30} color={colors.whiteText} />
      </PressableOpacity>
    </>
  );
}

/**
 * The content fills narrow screens and is centred at MAX_SCREEN_WIDTH on wider ones. The round
 * button floats 10 above the space kept for the collapsed player, and half its side as the radius
 * makes it a circle.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: hs(20),
      // Keeps the last row clear of the round button.
      paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER + ADD_BUTTON,
    },
    addRow: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 56 },
    addText: { fontFamily: FONTS.medium, fontSize: 17, color: colors.accentColor },
    groups: { gap: vs(10) },
    addButton: {
      position: 'absolute',
      right: hs(20),
      bottom: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT + 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: ADD_BUTTON,
      height: ADD_BUTTON,
      borderRadius: ADD_BUTTON / 2,
      backgroundColor: colors.accentColor,
      boxShadow: '0 4px 10px rgba(0, 0, 0, 0.3)',
    },
  });
