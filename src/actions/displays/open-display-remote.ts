import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** Sets `isInGroup`, which the display's own record may lack: displays in a group are set up with their group. */
const marked = (display: DisplayDevice): DisplayDevice => ({
  ...display,
  isInGroup: Boolean(findGroupOf(store.getState().remote.devices, display.id)),
});

interface Origin {
  isFromArtTour?: boolean;
  /** Opened from the button above the tabs or from the strip of displays. */
  isFromCollapsedButton?: boolean;
}

/** Opens the remote of an older player or of the player in a browser. */
export function openPlayerRemote(display: DisplayDevice, origin?: Origin) {
  if (store.getState().remote.current.id !== display.id) store.dispatch(setCurrent(marked(display)));
  NavigationService.navigate('Remote', origin);
}

export function openDisplayRemote(display: DisplayDevice, origin?: Pick<Origin, 'isFromCollapsedButton'>) {
  if (!detectTVType(display.platform).isNewTVPlatform) return openPlayerRemote(display, origin);
  NavigationService.navigate('AppleTVRemote', {
    device: marked(display),
    ...(origin ?? { from: translate('from').displays }),
  });
}

export function openGroupRemote(group: DisplayGroup) {
  if (store.getState().remote.current.id !== group.id) store.dispatch(setCurrent(group));
  // `RemoteGroup` replaces `Remote`. Opened directly, it could be above another remote, which would deselect the
  // group.
  NavigationService.navigate('Remote');
  NavigationService.navigateWithoutBackAction('RemoteGroup');
}

/** Replaces the remote of the display's group. */
export function openMemberRemote(display: DisplayDevice) {
  if (detectTVType(display.platform).isNewTVPlatform) {
    NavigationService.back();
    return openDisplayRemote(display);
  }
  store.dispatch(setCurrent(marked(display)));
  NavigationService.navigateWithoutBackAction('Remote');
}
