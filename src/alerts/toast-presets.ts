import type { ArtworkPayload } from '@/models/artwork-payload';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import { getDeviceIcon } from '@/models/display-platforms';
import type { FollowedMember } from '@/models/member';
import { store } from '@/store/store';
import { showToast, type ToastEntry } from '@/store/toast';
import { translate } from '@/strings/translate';
import { fillIn, signed } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { formatArtwork } from '@/view-models/artwork';
import { formatChannel } from '@/view-models/channel';

import { TOAST_TYPES } from './toast-types';

const raise = (entry: ToastEntry) => void store.dispatch(showToast(entry));

export function showArtTourToast(artcast: Channel) {
  const presetKey = store.getState().layouts.selectedDiscoverLayoutPresetKey;
  const { name, channeltype, curator, image } = formatChannel(artcast, presetKey);
  raise({
    type: TOAST_TYPES.ART_TOUR,
    image,
    text: name,
    actionText: signed(channeltype, curator),
    artcast,
  });
}

export function showAddToFavoritesToast(disabledAction = false) {
  raise({
    type: TOAST_TYPES.ADD_TO_FAVORITES,
    icon: 'saved',
    text: translate('toastMessages').addedToFavorites,
    actionText: translate('toastMessages').goToFavorites,
    disabledAction,
  });
}

export function showRotationNotSupportToast() {
  raise({
    type: TOAST_TYPES.NOT_SUPPORT_ROTATION,
    icon: 'alert-circle',
    text: translate('toastMessages').notSupportRotation,
  });
}

export function showAddMemberToFavoritesToast(disabledAction = false, context?: string) {
  raise({
    type: TOAST_TYPES.ADD_MEMBER_TO_FAVORITES,
    icon: 'user-check',
    text: translate('toastMessages').successfullyFollowingMember,
    actionText: translate('buttons').goToFollowingMembers,
    disabledAction,
    context,
  });
}

export function showRemoveMemberFromFavoritesToast(member: FollowedMember) {
  raise({
    type: TOAST_TYPES.REMOVE_MEMBER_FROM_FAVORITES,
    icon: 'user-minus',
    iconBackground: BASE_COLORS.darkGrey,
    text: translate('toastMessages').stoppedFollowing,
    actionText: translate('buttons').undo,
    artistData: member,
  });
}

export function showAddToPlaylistToast(playlist: Channel) {
  const { addedTo, playlist: noun, viewPlaylist } = translate('toastMessages');
  raise({
    type: TOAST_TYPES.ADD_TO_PLAYLIST,
    icon: 'add-to-a-playlist',
    text: `${addedTo} "${playlist.name}" ${noun}`,
    actionText: viewPlaylist,
    playlist,
  });
}

export function showCreatePlaylistToast(name: string) {
  const { saving, playlist: noun, viewPlaylist } = translate('toastMessages');
  raise({
    type: TOAST_TYPES.CREATE_PLAYLIST,
    icon: 'add-to-a-playlist',
    text: `${saving} "${name}" ${noun}`,
    actionText: viewPlaylist,
    disabledAction: true,
  });
}

export function showTransferSentSuccessfullyToast() {
  raise({
    type: TOAST_TYPES.TRANSFER,
    icon: 'transfer',
    text: translate('toastMessages').yourTransferWasSuccessfullySent,
  });
}

export function showAddedToGen2TVAppToast(
  device: DisplayDevice,
  withAction = false,
  text?: string,
  isFromArtTour = false,
) {
  const platform = translate('deviceTypes')[device.platform];
  const entry: ToastEntry = {
    type: TOAST_TYPES.ADD_TO_GEN_2_TV,
    icon: getDeviceIcon(device.platform),
    text: text || fillIn(translate('toastMessages').addedToGen2TVApp, { platform }),
    isFromArtTour,
  };
  raise(
    withAction
      ? { ...entry, actionText: translate('buttons').goToMyDisplay, device }
      : { ...entry, isAppearFromTop: true },
  );
}

export function showDeviceOfflineToast(device: DisplayDevice) {
  raise({
    type: TOAST_TYPES.DEVICE_OFFLINE,
    icon: 'info-no-circle',
    iconBackground: BASE_COLORS.grey,
    text: `${device.name} ${translate('alerts').deviceOffline}`,
    disableAutoHide: true,
    unlimitedHeight: true,
  });
}

/** These commands have a fixed icon and text. All others only show a toast if the caller passes both. */
function commandToast(command?: string): { icon: IconName; text: string } | undefined {
  const texts = translate('appleTVRemote').toasts;
  switch (command) {
    case 'PlayerShuffleOn':
      return { icon: 'shuffle-enabled', text: texts.shuffleEnabled };
    case 'PlayerShuffleOff':
      return { icon: 'shuffle', text: texts.shuffleDisabled };
    case 'PlayerLoopOn':
      return { icon: 'repeat-enabled', text: texts.loopEnabled };
    case 'PlayerLoopOff':
      return { icon: 'repeat1', text: texts.loopDisabled };
  }
}

export function showCommandSentToGen2TVToast(command?: string, icon?: IconName, text?: string) {
  const toast = commandToast(command) ?? (icon && text ? { icon, text } : undefined);
  if (toast) raise({ type: TOAST_TYPES.COMMAND_SENT_TO_GEN_2_TV, ...toast, isAppearFromTop: true });
}

export function showAddedToTizenToast(isFromArtTour: boolean, device: DisplayDevice) {
  raise({
    type: TOAST_TYPES.ADD_TO_TIZEN,
    icon: 'samsung-tv',
    text: translate('toastMessages').addedToTizenApp,
    actionText: isFromArtTour ? translate('buttons').goToMyDisplay : undefined,
    isFromArtTour,
    device,
  });
}

export function showSettingChangedToast() {
  raise({
    type: TOAST_TYPES.SETTINGS_СHANGED_SUCCESSFULLY,
    icon: 'settings',
    text: translate('toastMessages').settingsСhangedSuccessfully,
    isAboveSaveBar: true,
  });
}

export function showTizenSettingsChangedToast() {
  raise({
    type: TOAST_TYPES.SETTINGS_СHANGED_SUCCESSFULLY,
    icon: 'settings',
    text: translate('toastMessages').tizenSettingsChanged,
    unlimitedHeight: true,
    isAboveSaveBar: true,
    appearanceTime: 10000,
  });
}

export function showDownloadToast(isDeleted: boolean, withAction = true) {
  const { uploadedAwsDeleted, downloadingArtwork } = translate('toastMessages');
  raise({
    type: TOAST_TYPES.DOWNLOAD_AATV_ARTWORK,
    icon: isDeleted ? 'download-delete' : 'download-cloud',
    text: isDeleted ? uploadedAwsDeleted : downloadingArtwork,
    actionText: withAction ? translate('buttons').manageDownloaded : undefined,
  });
}

/** `status` comes from the confirmation page: "1" verified, "2" already verified, anything else an error. */
export function showConfirmEmailToast(status?: string) {
  const texts = translate('toastMessages');
  raise({
    type: TOAST_TYPES.CONFIRM_EMAIL,
    icon: status === '1' ? 'check-circle' : 'alert-circle',
    text:
      status === '1'
        ? texts.emailVerificationSuccess
        : status === '2'
          ? texts.emailVerificationAlreadyVerified
          : texts.emailVerificationError,
  });
}

/** The outcome of an order whose screens the buyer has left. */
export function showOrderToast(
  { artwork, actionType }: ArtworkPayload,
  outcome: 'paid' | 'refused' | 'unknown',
) {
  const { paymentSuccess, paymentFailure } = translate('screens');
  const texts = {
    paid: actionType === 'rent' ? paymentSuccess.rentTitle : paymentSuccess.purchaseTitle,
    refused: paymentFailure.title,
    unknown: translate('credits').unconfirmedPayment,
  };
  raise({
    image: formatArtwork(artwork).image,
    text: texts[outcome],
    unlimitedHeight: true,
    // People must not miss that they may have to pay again. Others leave when a window opens.
    disableAutoHide: outcome !== 'paid',
    isAboutOrder: true,
  });
}
