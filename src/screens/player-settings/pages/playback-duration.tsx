/*
 * Shows the playing time of each kind of work as a row of seconds, although the settings hold a
 * divider of Advanced.DTU. ROWS ties each divider to its label, toSeconds turns the divider into
 * the number shown, and setSeconds turns a typed number back into a divider. A missing divider or
 * DTU shows as 0.
 */
import { NumericInput } from '@/components/displays/setting-rows/numeric-input';
import type { PlayerDeviceSettings } from '@/models/display';
import { secondsToWords } from '@/strings/seconds-to-words';
import { translate } from '@/strings/translate';

import { SettingsPage } from '../settings-page';
import { ADVANCED } from '../settings-parts';
import { editSettings } from '../use-player-settings';

/**
 * The first name must be a field of Advanced, the second a key of the translated texts.
 */
const ROWS = [
  ['VideoDurationDivider', 'playbackTimeOfVideos'],
  ['StaticImageDurationDivider', 'playbackTimeOfImages'],
  ['InteractiveDurationDivider', 'minPlaybackTimeOfInteractiveAWs'],
] as const;

type Divider = (typeof ROWS)[number][0];

/** Rounded: the division rarely gives whole seconds. */
const toSeconds = ({ DTU }: PlayerDeviceSettings['Advanced'], divider: number | undefined) =>
  divider && DTU ? Math.round(DTU / divider) : 0;

function setSeconds(name: Divider, seconds: number) {
  editSettings((settings) => {
    const { Advanced } = settings;
    // If the seconds shown don't change, neither does the divider: rounding would alter it.
    if (!Advanced.DTU || seconds === toSeconds(Advanced, Advanced[name])) return settings;
    // With a DTU of 100 and a divider of 7, the row shows 14 (14.29 rounded). Typing 20 stores 100
    // / 20 = 5, while typing 14 again keeps the 7 instead of storing 7.14.
    return { ...settings, Advanced: { ...Advanced, [name]: Advanced.DTU / seconds } };
  });
}

/** How long each kind of work is shown. */
export function PlaybackDuration() {
  const texts = translate('screens.remote.settingsScreen.playbackDuration');
  return (
    <SettingsPage title={texts.playbackDuration} part={ADVANCED}>
      {({ Advanced }) =>
        ROWS.map(([name, label]) => {
          const seconds = toSeconds(Advanced, Advanced[name]);
          return (
            <NumericInput
              key={name}
              label={texts[label]}
              value={seconds}
              comment={secondsToWords(seconds)}
              onChange={(typed) => setSeconds(name, typed)}
            />
          );
        })
      }
    </SettingsPage>
  );
}
