import { Pressable } from 'react-native';

import { showNotSupportedAlert } from '@/alerts/alert-presets';
import { DisplaysTitle } from '@/components/displays/display-rows/displays-title';
import { goToPlayer } from '@/components/displays/player-with-devices-tabs/strip-moves';
import { AirPlayButton } from '@/platform/airplay';
import { deviceType } from '@/platform/device';
import { CastAnchor, CastButton, openCastDialog } from '@/platform/google-cast';
import { isAnyPageHeld } from '@/routes/held-pages';
import { isInTabs } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

import { DevicePlayButton, nativeButtonStyle, NativeButtonRow } from './device-play-button';
import { PlayOnHelpButton } from './help-button';
import { addToInAppQueue, logCasting } from './in-app-queue';

const isDesktop = deviceType === 'Desktop';

interface CastOptionsProps {
  /** Closes the screen, unless the person has already left it. */
  onClose: () => void;
  /** Only set if the person has no display. */
  onAddDisplay?: () => void;
}

/** Plays on this phone, or on a receiver that gets the stream from it. */
export function CastOptions({ onClose, onAddDisplay }: CastOptionsProps) {
  const params = useParams('PlayOn');
  const airplayConnected = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const googleCastConnected = useAppSelector(({ videoPlayer }) => videoPlayer.googleCastConnected);
  const { airPlayBluetooth, chromecast, thisDevice, addTVDisplay } = translate('buttons');

  const closeToPlayer = () => {
    onClose();
    const isEmpty = store.getState().videoPlayer.currentArtwork == null;
    // Pages above the tabs would cover the player. The way there could close a changed form or an upload; below a TV's
    // remote there is hardly ever one but a form inside the tabs, which stays open.
    if (!isInTabs() && !isEmpty && (params.isFromAATV || !isAnyPageHeld())) goToPlayer();
  };
  const startCasting = () => {
    const { playlist } = store.getState().videoPlayer;
    addToInAppQueue(params);
    logCasting(params, playlist);
  };
  const castWithGoogle = async () => {
    if (isDesktop || !(await openCastDialog())) return showNotSupportedAlert();
    startCasting();
    closeToPlayer();
  };
  const playHere = () => {
    if (googleCastConnected) return void openCastDialog();
    addToInAppQueue(params);
    closeToPlayer();
  };
  const refuseAirPlay = () => {
    onClose();
    showNotSupportedAlert();
  };

  return (
    <>
      <DisplaysTitle text={translate('playOn').castToYourTV} />
      {onAddDisplay && (
        <DevicePlayButton title={addTVDisplay} iconName="add-new-display" onPress={onAddDisplay} />
      )}
      {isIOS && isDesktop && (
        <DevicePlayButton title={airPlayBluetooth} iconName="airplay" onPress={refuseAirPlay} />
      )}
      {isIOS && !isDesktop && (
        // The device list belongs to this button, so the screen may only close after the list.
        <NativeButtonRow title={airPlayBluetooth} iconName="airplay">
          <AirPlayButton onOpen={startCasting} onClose={closeToPlayer} style={nativeButtonStyle} />
        </NativeButtonRow>
      )}
      <CastAnchor />
      {isIOS && !isDesktop ? (
        // Counts presses only, not a scroll that begins here. Screen readers press the button inside.
        <Pressable accessible={false} onPress={startCasting}>
          <NativeButtonRow title={chromecast} iconName="cast">
            <CastButton style={nativeButtonStyle} />
          </NativeButtonRow>
        </Pressable>
      ) : (
        <DevicePlayButton title={chromecast} iconName="cast" onPress={() => void castWithGoogle()} />
      )}
      {isIOS && airplayConnected ? (
        <NativeButtonRow title={thisDevice} iconName="mobile-phone">
          <AirPlayButton onClose={onClose} style={nativeButtonStyle} />
        </NativeButtonRow>
      ) : (
        <DevicePlayButton title={thisDevice} iconName="mobile-phone" onPress={playHere} />
      )}
      <PlayOnHelpButton />
    </>
  );
}
