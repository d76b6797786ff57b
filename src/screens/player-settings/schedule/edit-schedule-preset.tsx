/*
 * Edits one preset of the schedule as a draft, which reaches the player's settings only when it is
 * saved. EditSchedulePreset finds the opened preset and hands it to PresetEditor, which shows the
 * fields as the list's header and the channels as its rows. Saving puts the draft into the
 * schedule at its index, checks it for overlaps and merges the result with edits waiting on other
 * screens. Removing takes the same path through savePresets, but leaves the preset out.
 */
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { whileSteered } from '@/actions/displays/while-steered';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { MultiScreenFolder } from '@/components/displays/setting-rows/multi-screen-folder';
import { LongList } from '@/components/lists/long-list';
import { useDraft } from '@/hooks/use-draft';
import type { PlayerDeviceSettings, PlayerSchedulePreset } from '@/models/display';
import { getPlayedChannels } from '@/models/display-content';
import { mergeEdits } from '@/models/merge-edits';
import { getPresetChannel } from '@/models/player-preset';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH, SAVE_BUTTON_HEIGHT } from '@/theme/metrics';

import { SaveButton } from '../save-button';
import { useDisplayContent } from '../content/use-display-content';
import { isLockEdited } from '../is-lock-edited';
import { SettingsFrame } from '../settings-frame';
import { usePlayerSettings, useSaving } from '../use-player-settings';
import { mayRun } from './may-run';
import { PresetFields } from './preset-fields';
import { useOpenedPreset } from './use-opened-preset';

const getTexts = () => translate('screens.remote.settingsScreen.schedulePresets').editSchedule;

export function EditSchedulePreset() {
  const { place, preset, ...page } = useOpenedPreset();
  const { edited } = usePlayerSettings();
  // The editor needs both the settings and the preset, so an empty frame with the title stands in
  // until both exist, and again if either goes away.
  return edited && preset ? (
    <PresetEditor stored={preset} place={place} settings={edited} {...page} />
  ) : (
    <SettingsFrame title={getTexts().title}>{() => null}</SettingsFrame>
  );
}

interface PresetEditorProps {
  stored: PlayerSchedulePreset;
  /** Index in the schedule. */
  place: number;
  /** All settings as edited so far, on other screens, too. */
  settings: PlayerDeviceSettings;
  /** Called with the preset before it is saved, so that it is still found after a rename. */
  follow: (preset: PlayerSchedulePreset) => void;
  close: () => void;
}

/** Edits are saved with the save bar, together with unsaved edits of other settings screens. */
function PresetEditor({ stored, place, settings, follow, close }: PresetEditorProps) {
  const [styles] = useStyles(createStyles);
  const { saved } = usePlayerSettings();
  const { saved: content } = useDisplayContent();
  const { isSaving, save } = useSaving();
  // The draft starts from the stored preset; comparing the two decides whether the save bar shows.
  const { draft: preset, change, rememberDraft } = useDraft(stored, isSaving);
  // Kept here until a save, because the volume switch belongs to Appearance and not to the preset.
  // It is read from the settings once, so later changes to them don't reach it.
  const [isVolumeOn, setIsVolumeOn] = useState(settings.Appearance.VolumeIsChecked === true);
  const [isListOpen, setIsListOpen] = useState(false);
  // Empty until the display's content is known.
  const channels = content ? getPlayedChannels(content) : [];
  const isLockChanged = isLockEdited(saved, settings);

  // Takes the whole new schedule, so that applying and removing share one way to save.
  const savePresets = async (Schedule: PlayerSchedulePreset[]) => {
    // Taken before the wait for the save; the function it returns is asked afterwards whether the
    // screen may close.
    const isDone = rememberDraft();
    const { Appearance } = settings;
    // Differs from settings only in the schedule and, if it was turned on here, the volume switch.
    // Appearance otherwise stays the same object, so nothing in it counts as edited.
    const record: PlayerDeviceSettings = {
      ...settings,
      Schedule,
      Appearance:
        isVolumeOn && !Appearance.VolumeIsChecked ? { ...Appearance, VolumeIsChecked: true } : Appearance,
    };
    // Applies unsaved edits of other screens first: they may contain this preset, which would then be added twice.
    const withWaiting = (held: PlayerDeviceSettings) => mergeEdits(settings, saved, held);
    // Two sets of edits are laid over the held settings: first settings against saved, the edits
    // waiting on other screens, then record against settings, the edits made here. The order
    // matters because the second set is measured from a state that already contains the first.
    const isTaken = await save(() => (held) => mergeEdits(record, settings, withWaiting(held)));
    // The screen stays open if the save isn't taken or the draft isn't done.
    if (isTaken && isDone()) close();
  };
  const apply = () => {
    const presets = settings.Schedule.map((each, index) => (index === place ? preset : each));
    // One that is off may not take another one's time either.
    const isOnlySwitchedOff = isEqual(preset, { ...stored, IsChecked: false });
    // Switching off a preset and changing nothing else skips the check, so that an overlap can
    // always be resolved that way. If its end time changes too, the draft no longer equals the
    // stored preset with IsChecked false, and the check runs.
    if (!isOnlySwitchedOff && !mayRun(presets, place)) return;
    follow(preset);
    void savePresets(presets);
  };
  // Can be reached only while the draft is switched off, since the button is disabled otherwise.
  // The switch needn't be saved first.
  const askToRemove = () => {
    const { removePresetTitle, removePresetSubtitle } = translate('alerts');
    const buttons = translate('buttons');
    // Filters the schedule from the settings, so draft edits to the removed preset are dropped. No
    // overlap check is needed, as removing one can't create an overlap. With presets 0, 1 and 2,
    // removing 1 moves the last one to index 1.
    const remove = () => void savePresets(settings.Schedule.filter((_, index) => index !== place));
    systemAlert(removePresetTitle, fillIn(removePresetSubtitle, { presetName: preset.Name }), [
      { text: buttons.cancel, style: 'cancel' },
      { text: buttons.remove, style: 'destructive', onPress: whileSteered(remove) },
    ]);
  };

  const selected = getPresetChannel(preset);
  return (
    <SettingsFrame
      title={getTexts().title}
      footer={
        <SaveButton
          isPlain
          content={isLockChanged}
          show={!isEqual(preset, stored)}
          loading={isSaving}
          onSave={apply}
        />
      }
    >
      {() => (
        <LongList
          data={isListOpen && preset.ChannelsAreChecked ? channels : []}
          extraData={selected}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: channel }) => (
            <MultiScreenFolder
              // Rows are recycled: the key makes each channel start closed.
              key={channel.id}
              name={channel.name}
              creator={channel.creator}
              cover={channel.cover}
              artworks={channel.artworks}
              collections={channel.collections}
              download_to_display={channel.download_to_display}
              checked={channel.id === selected}
              onPress={() => {
                // Choosing a channel also closes the list.
                setIsListOpen(false);
                // Replaces the whole array, so a choice made here leaves exactly one channel in
                // the preset.
                change({ Channels: [channel.id], ChannelsAreChecked: true });
              }}
            />
          )}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            <PresetFields
              preset={preset}
              stored={stored}
              change={change}
              channels={channels}
              isVolumeOn={isVolumeOn}
              turnVolumeOn={() => setIsVolumeOn(true)}
              isListOpen={isListOpen}
              setIsListOpen={setIsListOpen}
            />
          }
          ListFooterComponent={
            <RemoteLockTouchable
              setting
              content={isLockChanged}
              disabled={preset.IsChecked || isSaving}
              onPress={askToRemove}
              style={styles.remove}
            >
              <Text style={[styles.removeText, preset.IsChecked && styles.inactive]}>
                {translate('buttons').removePreset}
              </Text>
            </RemoteLockTouchable>
          }
          contentContainerStyle={styles.content}
        />
      )}
    </SettingsFrame>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 2 * MAX_CARD_WIDTH,
      paddingBottom: SAVE_BUTTON_HEIGHT + 30,
    },
    remove: { alignSelf: 'flex-end', padding: 20 },
    removeText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
    inactive: { color: colors.easyGrey },
  });
