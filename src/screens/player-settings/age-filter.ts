/*
 * Changes the age restriction inside the player's settings by reading it, applying an edit and
 * writing the result back.
 */
import type { PlayerDeviceSettings } from '@/models/display';

import { AGE_RESTRICTION } from './settings-parts';
import { editSettings } from './use-player-settings';

export type AgeFilter = NonNullable<PlayerDeviceSettings['PlayerControls']['AgeRestriction']>;

/**
 * Without a held filter, edit receives an empty object and has to fill in the fields itself.
 */
export const editAgeFilter = (edit: (held: Partial<AgeFilter>) => Partial<AgeFilter>) =>
  editSettings((settings) =>
    AGE_RESTRICTION.write(settings, edit(AGE_RESTRICTION.read(settings) ?? {}) as AgeFilter),
  );

/** First time on: blocks "A" (adults only). */
export const toggleAgeFilter = () =>
  editAgeFilter(({ IsChecked, Value = 'A' }) => ({ IsChecked: !IsChecked, Value }));
