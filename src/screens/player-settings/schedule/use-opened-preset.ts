import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { PlayerSchedulePreset } from '@/models/display';
import { findPreset } from '@/models/player-preset';
import { rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';

import { usePlayerSettings } from '../use-player-settings';

/** Finds the preset that the route names, even if its index changed. Closes the editor if it was deleted. */
export function useOpenedPreset() {
  const page = useRoute();
  const { presetIndex = -1 } = useParams('EditSchedulePreset');
  const presets = usePlayerSettings().edited?.Schedule;
  /** Versions to find the preset by: as saved here, newest first, then as opened. */
  const [known, setKnown] = useState<PlayerSchedulePreset[]>([]);
  const follow = (preset: PlayerSchedulePreset) => setKnown((held) => [preset, ...held]);
  if (!known.length && presets?.[presetIndex]) follow(presets[presetIndex]);

  const places = known.map((preset) => findPreset(presets ?? [], preset, presetIndex));
  const place = places.find((index) => index >= 0) ?? -1;
  const isGone = presets !== undefined && place < 0;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const here = rememberPlace(undefined, page);
  const close = () => here()?.back();
  useEffect(() => {
    if (isGone && isFocused && navigation.isFocused()) navigation.goBack();
  }, [isGone, isFocused, navigation]);

  return { place, preset: presets?.[place], follow, close };
}
