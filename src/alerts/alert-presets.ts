import type { Channel } from '@/models/channel';
import { getItem } from '@/platform/storage';
import { openSupportMessenger } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import type { Inquiry } from '@/routes/route-params';
import { showAlert as showAlertAction, type AlertEntry } from '@/store/alert';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import type { AlertContext } from './alert-contexts';
import { openChat } from './open-chat';

const NEED_TO_LOGIN_DELAY = 100;

/** Shows an alert. The arguments are title, subtitle, buttons, options and context; trailing ones are optional. */
export function showAlert(...[title, subtitle, buttons, options, context]: AlertEntry) {
  store.dispatch(showAlertAction(title, subtitle, buttons, options, context));
}

const onDark = { iconColor: BASE_COLORS.whiteText, iconBackground: BASE_COLORS.black };

export async function showSomeErrorHappenedAlert(context?: AlertContext) {
  const token = await getItem('token').catch(() => null);
  const buttons = translate('buttons');
  const primary = token
    ? { text: buttons.contactSupport, onPress: () => void openChat(openSupportMessenger) }
    : { text: buttons.ok };
  showAlert(translate('alerts').sorry, translate('alerts').unexpectedError, [primary], undefined, context);
}

export function showContentHiddenAlert(inquireData: Inquiry) {
  const contentType = inquireData.chID ? 'channel' : 'artwork';
  const inquire = async () => {
    const here = rememberPlace();
    const token = await getItem('token').catch(() => null);
    if (!token) return showNeedToLoginAlert();
    const way = here();
    way?.navigate('Settings');
    way?.navigate('Support', {
      title: translate('titles').inquire,
      inquireData,
      predefinedText: translate('placeholders').accessThisContent,
    });
  };
  showAlert(
    translate('alerts').sorry,
    fillIn(translate('alerts').inquireContent, { contentType }),
    [{ text: translate('buttons').inquire, onPress: () => void inquire() }],
    { icon: 'eye-off', iconSize: 80 },
  );
}

export function showNotSupportedAlert() {
  showAlert(translate('alerts').oops, translate('alerts').notSupported);
}

export function showNeedToLoginAlert() {
  setTimeout(() => {
    showAlert(
      translate('alerts').pleaseNotice,
      translate('alerts').pleaseLogin,
      [{ text: translate('buttons').loginOrSignUp, onPress: () => NavigationService.navigate('SignUp') }],
      { icon: 'orvo-logo', iconSize: 32 },
    );
  }, NEED_TO_LOGIN_DELAY);
}

export function showUpdateInProgressAlert(
  title: string,
  subtitle: string,
  closeText: string,
  acceptText?: string,
  onAccept?: () => void,
) {
  showAlert(title, subtitle, [
    { text: closeText },
    acceptText ? { text: acceptText, onPress: onAccept } : null,
  ]);
}

const SHARED_CONTENT_NAMES = { AC: 'artcast', CT: 'catalog' } as const;

export function showContentCannotBeSharedAlert(channelType?: Channel['type']) {
  const contentType = translate('subtitles')[channelType ? SHARED_CONTENT_NAMES[channelType] : 'artwork'];
  showAlert(
    translate('alerts').sorry,
    fillIn(translate('alerts').contentCannotBeShared, { contentType }),
    [{ text: translate('buttons').close }],
    { icon: 'eye-off', iconSize: vs(60), ...onDark },
  );
}

export function showNeedToUpdateSamsungTVAlert() {
  showAlert(
    translate('alerts').upgradeSamsungTitle,
    translate('alerts').upgradeSamsungSubtitle,
    [{ text: translate('buttons').close }],
    { icon: 'info' },
  );
}

export function showUnpairDisplayAlert(text: string, buttonText: string, onPress: () => void) {
  showAlert(translate('alerts').pleaseNote, text, [
    { text: buttonText, onPress },
    { text: translate('buttons').close },
  ]);
}

export function showSchedulePresetIsOffAlert(onTurnOn: () => void) {
  showAlert(translate('alerts').scheduleSaved, translate('alerts').turnOnSchedule, [
    { text: translate('buttons').turnOn, onPress: onTurnOn },
    { text: translate('buttons').leaveOff },
  ]);
}
