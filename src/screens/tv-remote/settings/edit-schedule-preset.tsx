/*
 * Edits one schedule preset of a TV, and saves or removes it. `TvEditSchedulePreset` looks the
 * preset up by its route parameter and gives it to `PresetForm`, which gathers changes in a draft
 * until the save bar calls `apply`. Saves are passed as functions that edit a list of presets, not
 * as finished lists, and validity is checked on the list in the store at that moment. After a
 * successful save the page goes back, and if the preset is off, `offerToTurnOn` takes over without
 * needing the form.
 */
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { saveTvSettings } from '@/actions/displays/save-tv-settings';
import { showSchedulePresetIsOffAlert } from '@/alerts/alert-presets';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { OnOffSwitcher } from '@/components/controls/switcher/on-off-switcher';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { PercentSlider } from '@/components/displays/setting-rows/percent-slider';
import {
  RemoteScheduleNameInput,
  SHORTEST_PRESET_NAME,
} from '@/components/displays/setting-rows/schedule-name-input';
import { RemoteScheduleTimePicker } from '@/components/displays/setting-rows/schedule-time-picker';
import { useDraft } from '@/hooks/use-draft';
import type { TvSchedulePreset } from '@/models/display';
import { easeLayout } from '@/platform/eased-layout';
import { systemAlert } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { changingPreset, isPresetForSaveValid } from './preset-rules';
import { SaveBar } from './save-bar';
import { SchedulePresetChannelSelection } from './schedule-channel-selection';
import { RemoteScheduleDaysPicker } from './schedule-days-picker';
import { TvSettingsPage } from './settings-page';
import { useSaveSetting, useTvSettings } from './use-settings';

const getTexts = () => translate('appleTVRemote').settingsScreen.schedulePresets.editSchedule;

/**
 * Reads the store when called instead of subscribing, so handlers that run after an await or after
 * the page has closed see the current list. Without settings the list is empty.
 */
const heldPresets = () => selectTvSettings(store.getState())?.schedule ?? [];

/** Offers to enable a saved preset, if it is valid. Its page has closed by then. */
function offerToTurnOn(id: string) {
  const edit = changingPreset(id, { enabled: true });
  // Tries the edit on the current list without saving it. It is a function because it runs twice:
  // before the alert is shown, and again on confirmation, since the presets may have changed while
  // the alert was open.
  const isValid = () => isPresetForSaveValid(edit(heldPresets()), id);
  if (!isValid()) return;
  showSchedulePresetIsOffAlert(() => {
    if (isValid()) void saveTvSettings('schedule', edit);
  });
}

export function TvEditSchedulePreset() {
  const { presetID } = useParams('EditSchedulePreset');
  // Undefined both while there are no settings and when no preset has this ID.
  const preset = useTvSettings()?.schedule.find(({ id }) => id === presetID);
  // Keeps the form and its edits if the preset is deleted elsewhere.
  const [opened, setOpened] = useState(preset);
  // Settings may arrive after the first render, when the initial state was undefined. Setting
  // state during render makes React render again at once, and the `!opened` check keeps this from
  // looping.
  if (preset && !opened) setOpened(preset);
  return opened ? (
    <PresetForm stored={preset ?? opened} />
  ) : (
    <TvSettingsPage title={getTexts().title}>{null}</TvSettingsPage>
  );
}

/** Edits are saved with the save bar. */
function PresetForm({ stored }: { stored: TvSchedulePreset }) {
  const [styles] = useStyles(createStyles);
  const { isSaving, save } = useSaveSetting();
  const { draft: preset, base, change, rememberDraft } = useDraft(stored, isSaving);
  const { id, name, enabled } = preset;
  const texts = getTexts();

  const apply = async () => {
    // Built from the draft of this render, so later changes are not part of this save. The same
    // function is checked below and then saved.
    const edit = changingPreset(id, preset, base);
    if (!isPresetForSaveValid(edit(heldPresets()), id)) return;
    // Must run before the await, while this page is still the current place. Afterwards `here()`
    // may give nothing, and then neither the way back nor the offer follows.
    const here = rememberPlace(rememberDraft());
    const isSaved = await save('schedule', edit);
    // A failed save leaves this undefined, so the form stays open with its edits.
    const way = isSaved ? here() : undefined;
    if (!way) return;
    way.back();
    // `enabled` is the value from the render in which the save began, so it matches what was just
    // saved.
    if (!enabled) offerToTurnOn(id);
  };
  const remove = async () => {
    const here = rememberPlace();
    // Filters the list that `save` passes in, not one captured by this render, so changes made to
    // other presets in the meantime are kept.
    const isRemoved = await save('schedule', (presets) => presets.filter((each) => each.id !== id));
    if (isRemoved) here()?.back();
  };
  // The button behind this is disabled while the draft is enabled, so a preset has to be switched
  // off before it can be removed.
  const askToRemove = () => {
    const { removePresetTitle, removePresetSubtitle } = translate('alerts');
    const buttons = translate('buttons');
    systemAlert(removePresetTitle, fillIn(removePresetSubtitle, { presetName: name }), [
      { text: buttons.cancel, style: 'cancel' },
      { text: buttons.remove, style: 'destructive', onPress: () => void remove() },
    ]);
  };
  const toggleChannel = (channel: number) => {
    easeLayout();
    // A preset holds at most one channel here, and pressing the chosen one clears it. With `[7]`,
    // pressing 7 gives `[]` and pressing 9 gives `[9]`. With an empty list `Number(undefined)` is
    // NaN, which equals nothing, so the pressed channel is chosen.
    change({ channels: Number(preset.channels[0]) === channel ? [] : [channel] });
  };

  // Compared with the stored preset, so undoing an edit by hand hides the save bar again.
  const canSave = name.length >= SHORTEST_PRESET_NAME && !isEqual(preset, stored);
  // The time picker's parts are converted with `Number` before they enter the draft: a part "07"
  // is kept as 7. Otherwise a text could make the draft differ from an equal stored number.
  return (
    <TvSettingsPage
      title={texts.title}
      loading={isSaving}
      footer={canSave && <SaveBar isSaving={isSaving} onSave={() => void apply()} />}
    >
      <RemoteScheduleNameInput value={name} onChangeText={(text) => change({ name: text })} />
      <OnOffSwitcher title={texts.enabled} value={enabled} onChange={() => change({ enabled: !enabled })} />
      <RemoteScheduleTimePicker
        isAATV
        data={preset}
        onChange={(times) =>
          change(Object.fromEntries(Object.entries(times).map(([key, part]) => [key, Number(part)])))
        }
      />
      <RemoteScheduleDaysPicker days={preset.daysOfWeek} onChange={(daysOfWeek) => change({ daysOfWeek })} />
      <PercentSlider
        label={texts.brightness}
        value={preset.brightness}
        onChange={(brightness) => change({ brightness })}
      />
      <PercentSlider label={texts.volume} value={preset.volume} onChange={(volume) => change({ volume })} />
      <SchedulePresetChannelSelection selectedId={preset.channels[0]} onSelect={toggleChannel} />
      <RemoteLockTouchable setting disabled={enabled} onPress={askToRemove} style={styles.remove}>
        <Text style={[styles.removeText, enabled && styles.inactive]}>
          {translate('buttons').removePreset}
        </Text>
      </RemoteLockTouchable>
    </TvSettingsPage>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    remove: { alignSelf: 'flex-end', padding: hs(20) },
    removeText: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
    inactive: { color: colors.easyGrey },
  });
