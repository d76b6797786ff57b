/*
 * Edits the Appearance part of the settings: screen mode, rotations, covers, brightness, volume,
 * matting and overscan. The page hands the current values to Rows, which passes the nested objects
 * on to Covers and Matting. Each control reports its change through editAppearance, and the new
 * value comes back with the next render, so the rows keep no state of their own. Rows that depend
 * on a switch appear only while it is on, and turning it off leaves their values stored.
 */
import { LabelValueDropDown, type Option } from '@/components/displays/setting-rows/label-value-drop-down';
import { MyColorPicker } from '@/components/displays/setting-rows/my-color-picker';
import { OnOffSetting } from '@/components/displays/setting-rows/on-off-setting';
import { PercentSlider } from '@/components/displays/setting-rows/percent-slider';
import { useGroupOfSteered } from '@/hooks/use-group-of-steered';
import type { PlayerDeviceSettings } from '@/models/display';
import { translate } from '@/strings/translate';

import { COVER_ROTATIONS, getRotations } from '../rotations';
import { SettingsPage } from '../settings-page';
import { APPEARANCE } from '../settings-parts';
import { editAppearance } from './edit-appearance';

type Looks = PlayerDeviceSettings['Appearance'];

/**
 * A function and not a constant, so the texts are looked up at each render instead of once when
 * the module loads.
 */
const getTexts = () => translate('screens.remote.settingsScreen.appearance');

/**
 * Gives undefined for a missing key as well as for one that isn't among the options, so a dropdown
 * then shows no selected text.
 */
const labelOf = <Key,>(options: Option<Key>[], key: Key | undefined) =>
  options.find((option) => option.key === key)?.label;

/** Older players send a comma-separated string. */
const toModes = (modes: string[] | string | undefined): Option<string>[] | undefined =>
  (typeof modes === 'string' ? modes.split(',') : modes)?.map((mode) => ({
    key: mode,
    label: mode.toUpperCase(),
  }));

/** Picture and sound of a player. Members of a group don't show what the group decides. */
export function Appearance() {
  // Hides the covers, brightness and matting for a member of a group; rotation, volume and
  // overscan stay editable.
  const isInGroup = useGroupOfSteered() !== undefined;
  return (
    <SettingsPage title={getTexts().appearance} part={APPEARANCE}>
      {({ Appearance: appearance }) => <Rows appearance={appearance} isInGroup={isInGroup} />}
    </SettingsPage>
  );
}

/**
 * The values come from the page, so this component must be rendered inside SettingsPage's child
 * function to see the current edits.
 */
function Rows({ appearance, isInGroup }: { appearance: Looks; isInGroup: boolean }) {
  const texts = getTexts();
  // Undefined if the player reports no modes, which leaves out the resolution row. The string
  // "auto,1080p" becomes the keys auto and 1080p with the labels AUTO and 1080P; the key keeps the
  // player's spelling because it is what gets written back.
  const modes = toModes(appearance.AvailableDisplayModes);
  const rotations = getRotations();
  // Only a literal true counts as on, so a missing key reads as off. Volume and VolumeMute keep
  // their values while their rows are hidden.
  const isVolumeOnline = appearance.VolumeIsChecked === true;
  return (
    <>
      {modes && (
        <LabelValueDropDown
          label={texts.resolutionMode}
          options={modes}
          selected={appearance.ChosenDisplayMode}
          selectedText={appearance.ChosenDisplayMode?.toUpperCase()}
          onChange={(ChosenDisplayMode) => editAppearance({ ChosenDisplayMode })}
        />
      )}
      <LabelValueDropDown
        label={texts.displayRotation}
        options={rotations}
        selected={appearance.RotationDegrees}
        selectedText={labelOf(rotations, appearance.RotationDegrees)}
        onChange={(RotationDegrees) => editAppearance({ RotationDegrees })}
      />
      {!isInGroup && <Covers appearance={appearance} />}
      <LabelValueDropDown
        label={texts.coversRotation}
        options={COVER_ROTATIONS}
        selected={appearance.CoverRotation}
        selectedText={labelOf(COVER_ROTATIONS, appearance.CoverRotation)}
        onChange={(CoverRotation) => editAppearance({ CoverRotation })}
      />
      {!isInGroup && (
        <PercentSlider
          label={texts.brightness}
          value={appearance.Brightness ?? 0}
          onChange={(Brightness) => editAppearance({ Brightness })}
        />
      )}
      <OnOffSetting
        label={texts.onlineVolumeControl}
        subLabel={
          isVolumeOnline ? texts.onlineVolumeControlOnDescription : texts.onlineVolumeControlOffDescription
        }
        value={isVolumeOnline}
        // Players expect true or no key at all.
        onChange={() => editAppearance({ VolumeIsChecked: isVolumeOnline ? undefined : true })}
      />
      {isVolumeOnline && (
        <>
          <PercentSlider
            label={texts.volume}
            value={appearance.Volume ?? 0}
            onChange={(Volume) => editAppearance({ Volume })}
          />
          <OnOffSetting
            label={texts.muteVolute}
            value={appearance.VolumeMute}
            onChange={() => editAppearance({ VolumeMute: !appearance.VolumeMute })}
          />
        </>
      )}
      {!isInGroup && <Matting matting={appearance.ArtworkMatting} />}
      <OnOffSetting
        label={texts.overscan}
        value={appearance.OverscanActive}
        onChange={() => editAppearance({ OverscanActive: !appearance.OverscanActive })}
      />
      {appearance.OverscanActive &&
        (['OverscanX', 'OverscanY'] as const).map((axis) => (
          <PercentSlider
            key={axis}
            nested
            noPercent
            maxValue={5}
            label={axis === 'OverscanX' ? texts.axisX : texts.axisY}
            value={appearance[axis] ?? 0}
            onChange={(value) => editAppearance({ [axis]: value })}
          />
        ))}
    </>
  );
}

/**
 * Each pair holds the field in ArtworkCover and the key of its label. They are listed together
 * because the names differ, as in ShowDescription and showAWDescription, and as const lets
 * TypeScript check both lookups.
 */
const ARTWORK_SWITCHES = [
  ['ShowDescription', 'showAWDescription'],
  ['ShowAWThumbnail', 'showAWThumbnail'],
  ['ShowCredit', 'showCredit'],
] as const;

/**
 * Two independent covers, each with a switch that reveals its colors and extra switches.
 */
function Covers({ appearance }: { appearance: Looks }) {
  const texts = getTexts();
  const { ChannelCover: channel, ArtworkCover: artwork } = appearance;
  // editAppearance merges only the top level of Appearance, so the whole cover has to be passed;
  // sending just the changed field would drop its colors. If there is no cover yet, the first
  // press stores nothing but IsChecked: true.
  const setChannel = (fields: Partial<Looks['ChannelCover']>) =>
    editAppearance({ ChannelCover: { ...channel, ...fields } as Looks['ChannelCover'] });
  // Spreads the old cover for the same reason as setChannel. Turning on ShowCredit for a cover
  // with IsChecked and Color set gives an object with all three.
  const setArtwork = (fields: Partial<Looks['ArtworkCover']>) =>
    editAppearance({ ArtworkCover: { ...artwork, ...fields } as Looks['ArtworkCover'] });
  return (
    <>
      <OnOffSetting
        label={texts.showChannelCover}
        value={channel?.IsChecked}
        onChange={() => setChannel({ IsChecked: !channel?.IsChecked })}
      />
      {channel?.IsChecked && (
        <>
          <CoverColors cover={channel} onChange={setChannel} />
          <OnOffSetting
            embedded
            label={texts.showArtistsNames}
            value={channel.ShowCredit}
            onChange={() => setChannel({ ShowCredit: !channel.ShowCredit })}
          />
        </>
      )}
      <OnOffSetting
        label={texts.showArtworkCover}
        value={artwork?.IsChecked}
        onChange={() => setArtwork({ IsChecked: !artwork?.IsChecked })}
      />
      {artwork?.IsChecked && (
        <>
          <CoverColors cover={artwork} onChange={setArtwork} />
          {ARTWORK_SWITCHES.map(([field, label]) => (
            <OnOffSetting
              key={field}
              embedded
              label={texts[label]}
              value={artwork[field]}
              onChange={() => setArtwork({ [field]: !artwork[field] })}
            />
          ))}
        </>
      )}
    </>
  );
}

/**
 * The fields that both kinds of cover share, so that one pair of pickers can serve either of them.
 */
interface Colors {
  Color: string;
  BGColor: string;
}

/**
 * White text on black is only what the pickers show for a cover without colors; neither value is
 * stored until the user picks one. The picked color is passed on as it comes, without a leading #,
 * and the caller merges it into its cover.
 */
function CoverColors({ cover, onChange }: { cover: Colors; onChange: (fields: Partial<Colors>) => void }) {
  const texts = getTexts();
  return (
    <>
      <MyColorPicker
        nested
        label={texts.fontColor}
        value={cover.Color ?? 'FFFFFF'}
        onChange={(Color) => onChange({ Color })}
      />
      <MyColorPicker
        nested
        label={texts.backgroundColor}
        value={cover.BGColor ?? '000000'}
        onChange={(BGColor) => onChange({ BGColor })}
      />
    </>
  );
}

/**
 * The color and size rows need an existing matting with IsChecked set, so switching it on is the
 * first step for a player that has none.
 */
function Matting({ matting }: { matting: Looks['ArtworkMatting'] }) {
  const texts = getTexts();
  // Merges into the whole matting, as the covers do, because editAppearance would otherwise
  // replace it with the changed field alone. The size slider gives a number but the field holds
  // text, so 12 is stored as "12".
  const change = (fields: Partial<Looks['ArtworkMatting']>) =>
    editAppearance({ ArtworkMatting: { ...matting, ...fields } as Looks['ArtworkMatting'] });
  return (
    <>
      <OnOffSetting
        label={texts.showArtworkMatting}
        value={matting?.IsChecked}
        onChange={() => change({ IsChecked: !matting?.IsChecked })}
      />
      {matting?.IsChecked && (
        <>
          <MyColorPicker
            nested
            label={texts.color}
            value={matting.Color ?? 'FFFFFF'}
            onChange={(Color) => change({ Color })}
          />
          <PercentSlider
            nested
            label={texts.size}
            value={matting.MinPercents ?? 0}
            onChange={(size) => change({ MinPercents: String(size) })}
          />
        </>
      )}
    </>
  );
}
