/*
 * Lets the user choose how the logo, QR code, credits and discover area appear on the TV. Each
 * choice goes straight to `change` with a single field, so there is no draft or save bar, and
 * `isSaving` from the same hook marks the page and its buttons as loading.
 */
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { AUTO_HIDE_DISPLAY_OPTIONS, DISCOVER_AREA_OPTIONS } from './options';
import { OptionsButton } from './pickers/options-button';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useTvAppearance } from './use-settings';

/** What the TV draws over the art. */
export function TvElementsOnScreen() {
  const { appearance, isSaving, change } = useTvAppearance();
  // An empty text falls back to the translated title too, because `||` is used below.
  const homeTabText = useAppSelector(({ layouts }) => layouts.discoverLayoutConfig.homeTabText);
  const texts = translate('appleTVRemote').settingsScreen.elementsOnScreen;
  // `as const` keeps the field names as literal types, so `appearance[field]` can be typed.
  const elements = [
    ['logoVisible', texts.orvoLogo],
    ['qrCodeVisible', texts.qrCode],
    ['creditsVisible', texts.awCreditLine],
  ] as const;
  return (
    <TvSettingsPage title={texts.title} loading={isSaving}>
      {elements.map(([field, title]) => (
        <OptionsButton
          key={field}
          title={title}
          options={AUTO_HIDE_DISPLAY_OPTIONS}
          selected={appearance[field]}
          onSelect={(key) => change({ [field]: key })}
          loading={isSaving}
        />
      ))}
      <OptionsButton
        title={homeTabText || texts.discoverArea}
        options={DISCOVER_AREA_OPTIONS}
        selected={appearance.hideDiscover ?? false}
        onSelect={(hideDiscover) => change({ hideDiscover })}
        loading={isSaving}
      />
      <Separator />
    </TvSettingsPage>
  );
}
