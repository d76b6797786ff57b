/*
 * Offers the fill, panning and zoom settings for images or videos through one shared component.
 * `FIELDS` turns the medium into the two appearance keys that the controls read, and their changes
 * go directly to `change`. The switches form a chain: filling the screen allows panning and
 * panning allows zooming, so turning one off also turns off those that depend on it.
 */
import { useState } from 'react';

import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import type { TvDeviceSettings } from '@/models/display';
import { translate } from '@/strings/translate';

import {
  IMAGE_KEN_BURNS_DIRECTION_OPTIONS,
  KEN_BURNS_SPEED_OPTIONS,
  KEN_BURNS_ZOOM_OPTIONS,
} from './options';
import { DropDownButton } from './pickers/drop-down-button';
import { OptionsButton } from './pickers/options-button';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useTvAppearance } from './use-settings';

/**
 * Taken from the image settings but used for the video ones as well.
 */
type Movement = TvDeviceSettings['appearance']['imageKenBurnsParams'];

/** Images and videos have the same settings under different keys. */
const FIELDS = {
  image: { resize: 'imageResizeMode', movement: 'imageKenBurnsParams' },
  video: { resize: 'videoResizeMode', movement: 'videoKenBurnsParams' },
} as const;

interface MediumPlaybackProps {
  medium: keyof typeof FIELDS;
  texts: Record<'title' | 'fitToFill' | 'panningEffect' | 'zoomEffect', string> &
    Record<'kenBurnsDirection' | 'kenBurnsAcceleration' | 'kenBurnsMaxZoom', string>;
  /**
   * Kept apart from `texts` because the image and video translations store it under different
   * keys.
   */
  advancedTitle: string;
}

/** How works fill the screen, and their movement on it. */
function MediumPlayback({ medium, texts, advancedTitle }: MediumPlaybackProps) {
  const { resize, movement } = FIELDS[medium];
  const { appearance, isSaving, change } = useTvAppearance();
  const [isOpen, setIsOpen] = useState(false);
  const fills = appearance[resize] === 'fill';
  // The movement may be missing. An empty object then makes both switches read as off and leaves
  // the pickers without a selected value.
  const params: Partial<Movement> = appearance[movement] ?? {};
  const { enabled: pans = false, zoomEnabled: zooms = false } = params;
  // Starts from the `held` settings passed to the callback, not from this render's `appearance`.
  // The inner spread keeps the other fields: `{ speed: 2 }` applied to `{ enabled: true, speed: 1
  // }` gives `{ enabled: true, speed: 2 }`.
  const move = (fields: Partial<Movement>) =>
    change((held) => ({ [movement]: { ...held[movement], ...fields } }));

  // Turning fill off clears panning and zoom in the same change, because their switches are
  // disabled from then on and could not be turned off by hand. Direction, speed and maximum zoom
  // are kept. Turning fill on leaves the movement as it was.
  const toggleFill = (isOn: boolean) =>
    change((held) =>
      isOn
        ? { [resize]: 'fill' }
        : { [resize]: 'fit', [movement]: { ...held[movement], enabled: false, zoomEnabled: false } },
    );
  // Shown above the section while it is closed and inside it while it is open. Both places depend
  // on `isOpen`, so the switches appear once.
  const switches = (
    <>
      <LockedSwitch title={texts.fitToFill} value={fills} onChange={toggleFill} />
      <LockedSwitch
        title={texts.panningEffect}
        value={pans}
        disabled={!fills}
        onChange={(isOn) => move(isOn ? { enabled: true } : { enabled: false, zoomEnabled: false })}
      />
      <LockedSwitch
        title={texts.zoomEffect}
        value={zooms}
        disabled={!fills || !pans}
        onChange={(isOn) => move({ zoomEnabled: isOn })}
      />
    </>
  );
  // Direction and speed can be picked only while panning is on, and the maximum zoom only while
  // zoom is on as well.
  return (
    <TvSettingsPage title={texts.title} loading={isSaving}>
      {!isOpen && switches}
      <DropDownButton title={advancedTitle} isOpened={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {switches}
        <OptionsButton
          title={texts.kenBurnsDirection}
          options={IMAGE_KEN_BURNS_DIRECTION_OPTIONS}
          selected={params.animateFrom}
          onSelect={(animateFrom) => move({ animateFrom })}
          loading={isSaving}
          disabled={!pans}
        />
        <OptionsButton
          title={texts.kenBurnsAcceleration}
          options={KEN_BURNS_SPEED_OPTIONS}
          selected={params.speed}
          onSelect={(speed) => move({ speed })}
          loading={isSaving}
          disabled={!pans}
        />
        <OptionsButton
          title={texts.kenBurnsMaxZoom}
          options={KEN_BURNS_ZOOM_OPTIONS}
          selected={params.zoom}
          onSelect={(zoom) => move({ zoom })}
          loading={isSaving}
          disabled={!pans || !zooms}
        />
        <Separator />
      </DropDownButton>
    </TvSettingsPage>
  );
}

export function StillImagePlayback() {
  const texts = translate('appleTVRemote').settingsScreen.stillImagePlayback;
  return <MediumPlayback medium="image" texts={texts} advancedTitle={texts.advancedImageSettings} />;
}

export function VideoPlayback() {
  const texts = translate('appleTVRemote').settingsScreen.videoPlayback;
  return <MediumPlayback medium="video" texts={texts} advancedTitle={texts.advancedVideoSettings} />;
}
