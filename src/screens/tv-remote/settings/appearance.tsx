import { translate } from '@/strings/translate';

import { DISPLAY_ROTATION_OPTIONS } from './options';
import { OptionsButton } from './pickers/options-button';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useTvAppearance } from './use-settings';

/** Rotation of the picture. */
export function TvAppearance() {
  const { appearance, isSaving, change } = useTvAppearance();
  const texts = translate('appleTVRemote').settingsScreen.appearance;
  return (
    <TvSettingsPage title={texts.title} loading={isSaving}>
      <OptionsButton
        title={texts.displayRotation}
        options={DISPLAY_ROTATION_OPTIONS}
        selected={appearance.rotationDegrees}
        onSelect={(rotationDegrees) => change({ rotationDegrees })}
        loading={isSaving}
      />
      <Separator />
    </TvSettingsPage>
  );
}
