/*
 * Turns the TV's appearance settings into what the sound and info mode buttons show and do. Each
 * press ends in save, which changes one field of the held settings and shows a toast only if that
 * succeeded.
 */
import { saveTvSettings } from '@/actions/displays/save-tv-settings';
import { showCommandSentToGen2TVToast } from '@/alerts/toast-presets';
import { useOneRun } from '@/hooks/use-one-run';
import type { TvDeviceSettings } from '@/models/display';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import type { IconName } from '@/theme/icon-names';

type Appearance = TvDeviceSettings['appearance'];
type InfoMode = NonNullable<Appearance['infoMode']>;
type ToastText = keyof ReturnType<typeof getToastTexts>;

/**
 * A function, so the texts are looked up when a toast is due and not once at import.
 */
const getToastTexts = () => translate('appleTVRemote').toasts;

/** Icon, toast and next mode of each info mode. */
const INFO_MODES: Record<InfoMode, { icon: IconName; text: ToastText; next: InfoMode }> = {
  ON: { icon: 'info-on', text: 'infoModeOn', next: 'OFF' },
  OFF: { icon: 'info-off', text: 'infoModeOff', next: 'AUTO_HIDE' },
  AUTO_HIDE: { icon: 'info-hide', text: 'infoModeHide', next: 'ON' },
};

/** Sound and info mode are settings of the TV, not commands. */
export function useAppearanceButtons(isDisabled: boolean) {
  const settings = useAppSelector(selectTvSettings);
  const { run } = useOneRun();
  const { muted, infoMode } = settings?.appearance ?? {};
  // A mode that is unset or not in the table is treated as AUTO_HIDE, so there is always an icon,
  // and the next press switches to ON.
  const mode = INFO_MODES[infoMode ?? 'AUTO_HIDE'] ?? INFO_MODES.AUTO_HIDE;

  // Merges into the settings held at the time of saving: { muted: false, infoMode: 'ON' } with {
  // muted: true } becomes { muted: true, infoMode: 'ON' }. Without appearance settings it does
  // nothing.
  const save = async (fields: Partial<Appearance>, icon: IconName, text: ToastText) => {
    if (isDisabled || !settings?.appearance) return;
    const isSaved = await run(() => saveTvSettings('appearance', (held) => ({ ...held, ...fields })));
    if (isSaved) showCommandSentToGen2TVToast(undefined, icon, getToastTexts()[text]);
  };

  return {
    hasAppearance: Boolean(settings?.appearance),
    muted: Boolean(muted),
    infoIcon: mode.icon,
    nextInfoMode: mode.next,
    toggleMuted: (wasMuted: boolean) =>
      void save(
        { muted: !wasMuted },
        wasMuted ? 'volume-2' : 'volume-x',
        wasMuted ? 'muteDisabled' : 'muteEnabled',
      ),
    // Takes the mode to switch to, not the present one, so icon and toast are those of the new
    // mode.
    switchInfoMode: (next: InfoMode) => {
      const { icon, text } = INFO_MODES[next];
      void save({ infoMode: next }, icon, text);
    },
  };
}
