/*
 * Waits for the player settings, then lays out the name block, the links to the settings sections
 * and the commands in one scrolling column. The edits are not made here: the tab compares the
 * edited settings with the saved ones and offers a single save for all of them. Membership in a
 * group shortens the list of sections and adds a note, and the platform of the player decides
 * which commands appear. Measured sizes and the scroll position control a hint that there is more
 * below.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showUnpairDisplayAlert } from '@/alerts/alert-presets';
import { rebootDevice, restartDevice } from '@/api/display-commands';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { HintShield } from '@/components/displays/hint-shield';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useGroupOfSteered } from '@/hooks/use-group-of-steered';
import { isTizenPlayer } from '@/models/display-platforms';
import { mergeEdits } from '@/models/merge-edits';
import { hasEdits } from '@/models/settings-edits';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH, SAVE_BUTTON_HEIGHT } from '@/theme/metrics';

import { SaveButton, SCROLL_HINT_HEIGHT } from '../save-button';
import { isLockEdited } from '../is-lock-edited';
import { withSavedLock } from '../settings-parts';
import { usePlayerSettings, useSaving, usePlayerSettingsLoad } from '../use-player-settings';
import { DeviceAction } from './device-action';
import { DeviceInfo } from './device-info';
import { orderPlayers, unpairPlayer } from './orders';
import { SECTIONS, SettingsSection, type Section } from './settings-section';

/** The only settings that a member of a group has of its own. */
const OF_MEMBERS: Section[] = ['appearance', 'lockAndControls', 'storageSettings'];
/** Distance from the end, in pixels, that counts as the end. */
const END = 40;

/** Tab: the steered player or group itself, with links to its settings screens. */
export function DeviceSettings() {
  const [styles] = useStyles(createStyles);
  const { isThere, hasFailed, retry } = usePlayerSettingsLoad();
  const { saved, edited } = usePlayerSettings();
  const group = useGroupOfSteered();
  // Height of the visible part, height of the content and scroll position. All start at 0, which
  // keeps the hint off until the layout is measured. With a window of 600 and content of 1500, the
  // hint shows while the offset is below 560; with content of 620 it never shows, as the 20 pixels
  // left over are within END.
  const [window, setWindow] = useState(0);
  const [content, setContent] = useState(0);
  const [offset, setOffset] = useState(0);
  const { isSaving, save } = useSaving();

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!isThere) {
    return hasFailed ? <ScreenLoadFailure isPartOfScreen onRetry={retry} /> : <Loader />;
  }

  const isChanged = hasEdits(saved, edited);
  // Saves the edits only: the player may have reported other values since.
  const saveAll = () => save(() => (held) => withSavedLock(mergeEdits(edited!, saved, held)));
  // Only on the first screen, and not at its end.
  const isHintShown = !isChanged && offset + END < window && offset + window < content - END;
  // A player outside a group, or a group itself, gets all sections, in the order in which SECTIONS
  // declares its keys.
  const sections = group ? OF_MEMBERS : (Object.keys(SECTIONS) as Section[]);

  // The hint lies inside the scroll view, so its end is given in content coordinates: offset plus
  // window is the lower edge of what is visible. Scroll events are throttled to 100 ms, so the
  // offset can trail the finger slightly.
  return (
    <View style={styles.tab}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => setWindow(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setContent(height)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.content}
      >
        <DeviceInfo />
        {sections.map((section) => (
          <SettingsSection key={section} section={section} />
        ))}
        {group && <GroupDeviceNote groupName={group.name} />}
        <Actions />
        {isHintShown && <HintShield end={offset + window} height={SCROLL_HINT_HEIGHT} />}
      </ScrollView>
      <SaveButton
        content={isLockEdited(saved, edited)}
        show={isChanged}
        loading={isSaving}
        onSave={() => void saveAll()}
        isScrollHintShow={isHintShown}
      />
    </View>
  );
}

/**
 * The display name comes from the store and the group name from the caller. As in any JSX, line
 * breaks between the pieces vanish, so the translated fragments must bring their own spaces.
 */
function GroupDeviceNote({ groupName }: { groupName: string | undefined }) {
  const [styles] = useStyles(createStyles);
  const name = useAppSelector(({ remote }) => remote.current.name);
  const texts = translate('screens.remote.settingsScreen.displayInGroupNote');
  return (
    <View style={styles.note}>
      <Text style={styles.noteTitle}>{texts.note}</Text>
      <Text style={styles.noteText}>
        <Text style={styles.medium}>{name}</Text>
        {texts.start}
        <Text style={styles.medium}>{groupName}</Text>
        {texts.end}
      </Text>
    </View>
  );
}

/**
 * Reads the id and name from the store when the button is pressed, not when it is rendered, so the
 * alert names the item steered at that moment. A missing name becomes an empty string. run is
 * handed to the alert and not called here.
 */
function askToUnpair(run: () => void) {
  const { id, name = '' } = store.getState().remote.current;
  showUnpairDisplayAlert(
    fillIn(translate('alerts').unpairDisplay, { displayName: name, displayID: String(id) }),
    fillIn(translate('buttons').logoutOn, { platform: 'Samsung TV' }),
    run,
  );
}

function Actions() {
  const isTizen = useAppSelector(({ remote }) => isTizenPlayer(remote.current));
  const texts = translate('screens.remote.settingsScreen');
  // A Tizen player gets unpairing as its only command, with a question of its own. Other players,
  // and groups that don't count as Tizen, get restart and reboot with the default confirmation;
  // the two differ only in the request handed to orderPlayers.
  if (isTizen) {
    return <DeviceAction label={translate('buttons').unpairDisplay} ask={askToUnpair} run={unpairPlayer} />;
  }
  return (
    <>
      <DeviceAction label={texts.quitAndRetest} run={() => orderPlayers(restartDevice)} />
      <DeviceAction label={texts.rebootDevice} run={() => orderPlayers(rebootDevice)} />
    </>
  );
}

/**
 * The bottom padding leaves room for the save bar, so the last command can be scrolled out from
 * under it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tab: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
    content: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 2 * MAX_CARD_WIDTH,
      paddingBottom: SAVE_BUTTON_HEIGHT + 30,
    },
    note: { gap: 8, margin: 20, padding: 16, borderRadius: 10, backgroundColor: colors.componentBackground },
    noteTitle: {
      fontFamily: FONTS.bold,
      fontSize: 15,
      textTransform: 'uppercase',
      color: colors.title,
    },
    noteText: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 22, color: colors.text },
    medium: { fontFamily: FONTS.medium },
  });
