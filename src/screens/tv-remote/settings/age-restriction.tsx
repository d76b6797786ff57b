import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import { translate } from '@/strings/translate';

import { AGE_RESTRICTION_OPTIONS } from './options';
import { OptionsButton } from './pickers/options-button';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useTvAppearance } from './use-settings';

/** Age filter of the TV. */
export function TvAgeRestriction() {
  const { appearance, isSaving, change } = useTvAppearance();
  const { ageRestriction, skipSensitiveContent = false } = appearance;
  const texts = translate('appleTVRemote').settingsScreen.ageRestriction;
  return (
    <TvSettingsPage title={texts.title} loading={isSaving}>
      <OptionsButton
        title={texts.ageRestrictionFilter}
        options={AGE_RESTRICTION_OPTIONS}
        selected={ageRestriction}
        onSelect={(key) => change({ ageRestriction: key })}
        loading={isSaving}
      />
      <LockedSwitch
        title={texts.skipBlockedContent}
        value={skipSensitiveContent}
        onChange={(isOn) => change({ skipSensitiveContent: isOn })}
      />
      <Separator />
    </TvSettingsPage>
  );
}
