import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** A member of a group is set up with its group, and its own record may not say that it is one. */
const marked = (display: DisplayDevice): DisplayDevice => ({
  ...display,
  isInGroup: Boolean(findGroupOf(store.getState().remote.devices, display.id)),
});

interface Origin {
  isFromArtTour?: boolean;
  /** From the button above the tabs or the strip of displays. */
  isFromCollapsedButton?: boolean;
}

/** The remote of the older players, and of the player in a browser. */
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
  // By its name alone it could open above another remote, which would take the group away again.
  NavigationService.navigate('Remote');
  NavigationService.navigateWithoutBackAction('RemoteGroup');
}

/** From the remote of its group, whose place it takes. */
export function openMemberRemote(display: DisplayDevice) {
  if (detectTVType(display.platform).isNewTVPlatform) {
    NavigationService.back();
    return openDisplayRemote(display);
  }
  store.dispatch(setCurrent(marked(display)));
  NavigationService.navigateWithoutBackAction('Remote');
}
