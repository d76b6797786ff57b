import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { readPublishedFile, TV_TEXTS_GENERAL_URL } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { formatPlaybackDuration } from './format-playback-duration';
import {
  AUTO_HIDE_DISPLAY_OPTIONS,
  MAT_COLOR_OPTIONS,
  MAT_SIZE_OPTIONS,
  PLAYBACK_DURATION_OPTIONS,
  PLAYBACK_MODE_OPTIONS,
} from './options';
import { DropDownButton } from './pickers/drop-down-button';
import { OptionsButton } from './pickers/options-button';
import { OptionsWithColorPickerButton } from './pickers/options-with-color-picker-button';
import { OptionsWithInputButton } from './pickers/options-with-input-button';
import { OptionsWithSliderButton } from './pickers/options-with-slider-button';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useTvAppearance } from './use-settings';

const INDENT = hs(60);

/** Help text from the service. It is optional, so a failed request is ignored. */
function useHelp(): string {
  const [help, setHelp] = useState('');
  useEffect(() => {
    readPublishedFile<{ playbackTimeSettingsDescription?: string }>(TV_TEXTS_GENERAL_URL).then(
      (file) => setHelp(file?.playbackTimeSettingsDescription ?? ''),
      () => {},
    );
  }, []);
  return help;
}

/** Info, sound, order, times and mats. */
export function ArtworkPlayback() {
  const tv = useTvAppearance();
  const { appearance, isSaving, change } = tv;
  const { infoMode, muted = false, playbackMode, videoPlaybackDuration, matting } = appearance;
  const [isTimeOpen, setIsTimeOpen] = useState(false);
  const help = useHelp();
  const texts = translate('appleTVRemote').settingsScreen.artworkPlaybackScreen;
  const common = { loading: isSaving };
  const hasMat = Boolean(matting?.enabled);

  return (
    <TvSettingsPage title={texts.title} loading={isSaving}>
      {!isTimeOpen && (
        <>
          <OptionsButton
            {...common}
            title={texts.infoMode}
            options={AUTO_HIDE_DISPLAY_OPTIONS}
            selected={infoMode}
            onSelect={(key) => change({ infoMode: key })}
          />
          <LockedSwitch title={texts.muteSound} value={muted} onChange={(isOn) => change({ muted: isOn })} />
          <OptionsButton
            {...common}
            title={texts.playbackMode}
            options={PLAYBACK_MODE_OPTIONS}
            selected={playbackMode}
            onSelect={(key) => change({ playbackMode: key })}
          />
        </>
      )}
      <DropDownButton
        title={texts.playbackTime}
        isOpened={isTimeOpen}
        selectedValue={videoPlaybackDuration ? formatPlaybackDuration(videoPlaybackDuration) : undefined}
        onPress={() => setIsTimeOpen(!isTimeOpen)}
      >
        <PlaybackTimes {...tv} help={help} />
      </DropDownButton>
      {!isTimeOpen && (
        <>
          <LockedSwitch
            title={texts.artworkMatting}
            value={hasMat}
            onChange={(enabled) => change((held) => ({ matting: { ...held.matting, enabled } }))}
          />
          <OptionsWithSliderButton
            {...common}
            title={texts.matSize}
            options={MAT_SIZE_OPTIONS}
            selected={matting?.matSize}
            disabled={!hasMat}
            containerPaddingLeft={INDENT}
            onSelect={(size) => change((held) => ({ matting: { ...held.matting, matSize: Number(size) } }))}
          />
          <OptionsWithColorPickerButton
            {...common}
            title={texts.matColor}
            options={MAT_COLOR_OPTIONS}
            selected={matting?.matColor}
            containerPaddingLeft={INDENT}
            onSelect={(matColor) => change((held) => ({ matting: { ...held.matting, matColor } }))}
          />
        </>
      )}
    </TvSettingsPage>
  );
}

interface PlaybackTimesProps extends ReturnType<typeof useTvAppearance> {
  help: string;
}

function PlaybackTimes({ appearance, isSaving, change, help }: PlaybackTimesProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('appleTVRemote').settingsScreen.artworkPlaybackScreen;
  const common = { options: PLAYBACK_DURATION_OPTIONS, loading: isSaving };
  return (
    <>
      <OptionsWithInputButton
        {...common}
        title={texts.videoPlaybackTime}
        selected={appearance.videoPlaybackDuration}
        onSelect={(seconds) => change({ videoPlaybackDuration: seconds })}
      />
      <OptionsWithInputButton
        {...common}
        title={texts.stillImagesPlaybackTime}
        selected={appearance.imagePlaybackDuration}
        onSelect={(seconds) => change({ imagePlaybackDuration: seconds })}
      />
      <Separator />
      {help ? (
        <View style={styles.help}>
          <Text style={styles.helpText}>{help}</Text>
        </View>
      ) : null}
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    help: {
      margin: hs(20),
      padding: hs(16),
      borderWidth: 1,
      borderRadius: 10,
      borderColor: colors.separator,
    },
    helpText: { fontFamily: FONTS.book, fontSize: vs(15), lineHeight: vs(21), color: colors.text },
  });
