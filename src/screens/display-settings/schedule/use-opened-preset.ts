/*
 * Follows one preset through changes to the edited schedule, because its index may shift while its
 * editor is open.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { findPreset } from '@/models/player-preset';
import { rememberPlace } from '@/routes/place';

import { usePlayerSettings } from '../use-player-settings';

/** The preset that the route names, wherever it stands by now. Its editor closes when it has gone. */
export function useOpenedPreset() {
  const page = useRoute();
  const { presetIndex = -1 } = (page.params ?? {}) as { presetIndex?: number };
  const presets = usePlayerSettings().edited?.Schedule;
  const [opened, setOpened] = useState(presets?.[presetIndex]);
  // The settings may arrive after the first render. The first preset found at the index is kept as
  // the one to look for.
  if (!opened && presets?.[presetIndex]) setOpened(presets[presetIndex]);

  const place = presets && opened ? findPreset(presets, opened, presetIndex) : -1;
  // While the settings are still undefined, nothing counts as gone.
  const isGone = presets !== undefined && place < 0;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const here = rememberPlace(undefined, page);
  const close = () => here()?.back();
  useEffect(() => {
    // The second check asks at the moment the effect runs, when focus may have moved since the
    // render.
    if (isGone && isFocused && navigation.isFocused()) navigation.goBack();
  }, [isGone, isFocused, navigation]);

  return { place, preset: presets?.[place], close };
}
