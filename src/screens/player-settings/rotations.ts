/*
 * Builds rotation options in degrees for drop-downs; getRotations puts the sensor first under key
 * -1, which can't clash with an angle.
 */
import type { Option } from '@/components/displays/setting-rows/label-value-drop-down';
import { translate } from '@/strings/translate';

export const COVER_ROTATIONS: Option<number>[] = [0, 90, 180, 270].map((degrees) => ({
  key: degrees,
  label: `${degrees}˚C`,
}));

/** Adds rotation by the screen's own sensor. */
export const getRotations = (): Option<number>[] => [
  { key: -1, label: translate('screens.remote.settingsScreen.appearance').rotateBySensor },
  ...COVER_ROTATIONS,
];
