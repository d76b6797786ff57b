import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

interface Origin {
  isFromArtTour?: boolean;
  /** From the button above the tabs or the strip of displays. */
  isFromCollapsedButton?: boolean;
}

/** The remote of the older players, and of the player in a browser. */
export function openPlayerRemote(display: DisplayDevice, origin?: Origin) {
  const { current, devices } = store.getState().remote;
  if (current.id !== display.id) {
    // A member of a group is set up with its group, and its own record may not say that it is one.
    store.dispatch(setCurrent({ ...display, isInGroup: Boolean(findGroupOf(devices, display.id)) }));
  }
  NavigationService.navigate('Remote', origin);
}

export function openDisplayRemote(display: DisplayDevice, origin?: Pick<Origin, 'isFromCollapsedButton'>) {
  if (!detectTVType(display.platform).isNewTVPlatform) return openPlayerRemote(display, origin);
  NavigationService.navigate('AppleTVRemote', {
    device: display,
    ...(origin ?? { from: translate('from').displays }),
  });
}

export function openGroupRemote(group: DisplayGroup) {
  if (store.getState().remote.current.id !== group.id) store.dispatch(setCurrent(group));
  // By its name alone it could open above another remote, which would take the group away again.
  NavigationService.navigate('Remote');
  NavigationService.navigateWithoutBackAction('RemoteGroup');
}
