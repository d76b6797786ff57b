/*
 * Connects the settings pages with the TV settings in the store: one hook loads them, one saves a
 * change, and one narrows saving down to `appearance`. Loading keeps only its progress in local
 * state, and the settings themselves are read through the selector.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { loadTvSettings } from '@/actions/displays/load-tv-status';
import { saveTvSettings } from '@/actions/displays/save-tv-settings';
import { showSettingChangedToast } from '@/alerts/toast-presets';
import { useOneRun } from '@/hooks/use-one-run';
import type { TvDeviceSettings } from '@/models/display';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';

export const useTvSettings = () => useAppSelector(selectTvSettings);

/** Loads the steered TV's settings on mount: always with `isFresh`, otherwise only if missing. */
export function useTvSettingsLoad(isFresh = false) {
  const settings = useTvSettings();
  const isNeeded = isFresh || !settings;
  // Starts as `done` if nothing has to be loaded, so no loader flashes up.
  const [state, setState] = useState<'loading' | 'done' | 'failed'>(isNeeded ? 'loading' : 'done');
  const note = (isLoaded: boolean) => setState(isLoaded ? 'done' : 'failed');
  // As an effect event it can read `isNeeded` without being a dependency: settings that arrive or
  // vanish later start no further load.
  const begin = useEffectEvent(() => {
    if (isNeeded) void loadTvSettings().then(note);
  });
  useEffect(() => begin(), []);
  return {
    isLoading: state === 'loading',
    /** If a reload fails, the settings loaded before stay visible. */
    hasFailed: state === 'failed' && !settings,
    // Leaves the state alone until the result is in, so the page stays visible, whereas `retry`
    // goes back to `loading` first.
    reload: async () => note(await loadTvSettings()),
    retry: () => {
      setState('loading');
      void loadTvSettings().then(note);
    },
  };
}

/** Saves a changed setting at once, one save at a time. */
export function useSaveSetting() {
  const { isRunning: isSaving, run } = useOneRun();

  const save = async (...change: Parameters<typeof saveTvSettings>): Promise<boolean> => {
    // Any falsy result counts as not saved: no toast, and the caller gets false.
    const isSaved = await run(() => saveTvSettings(...change));
    if (isSaved) showSettingChangedToast();
    return Boolean(isSaved);
  };
  return { isSaving, save: save as typeof saveTvSettings };
}

type Appearance = TvDeviceSettings['appearance'];

/** The `appearance` settings: most pages change nothing else. */
export function useTvAppearance() {
  const appearance = useTvSettings()?.appearance;
  const { isSaving, save } = useSaveSetting();
  return {
    appearance: appearance ?? ({} as Partial<Appearance>),
    isSaving,
    // The function form gets the values held when the save is put together, for changes that
    // depend on them. The merge is shallow: a nested object in `fields` replaces the held one
    // whole.
    change: (fields: Partial<Appearance> | ((held: Appearance) => Partial<Appearance>)) =>
      void save('appearance', (held) => ({
        ...held,
        ...(typeof fields === 'function' ? fields(held) : fields),
      })),
  };
}
