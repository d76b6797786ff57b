import { generateTokenForTV } from '@/api/account';
import { getUniqueId } from '@/platform/device';
import { getItem, multiGet } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { exchangeOverTcp } from '@/platform/tcp';
import { inThisSession, rememberSession } from '@/store/session';
import { type UserData, withoutOwnFields } from '@/store/user-data';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

import { decodeName, readAppLink } from './app-link';

/** Marks the end of the message for the TV app. */
const END_OF_MESSAGE = 'endoffileEOF""';

const LOCAL_IPV4 = /^(10\.\d+|172\.(1[6-9]|2\d|3[01])|192\.168|169\.254)\.\d+\.\d+$/;
const LOCAL_IPV6 = /^(fe[89ab]|f[cd][\da-f])[\da-f]:[\da-f:]*$/i;

const isLocalAddress = (host: string) =>
  LOCAL_IPV6.test(host) || (LOCAL_IPV4.test(host) && host.split('.').every((part) => Number(part) < 256));

/** Only accepts local addresses: a link could name any host, which would then get the session. */
function readTvAddress(link: string) {
  const { host: written = '', port = '' } = Object.fromEntries(readAppLink(link)?.query ?? []);
  // The colons of an IPv6 address may be encoded.
  const host = decodeName(written, decodeURIComponent);
  const isPort = /^\d+$/.test(port) && Number(port) > 0 && Number(port) < 65536;
  return isPort && isLocalAddress(host) ? { host, port: Number(port) } : undefined;
}

async function getTvToken(): Promise<string | undefined> {
  const token = await inThisSession(generateTokenForTV());
  if (token === 404) return undefined;
  if (!token) {
    systemAlert(
      '',
      'Some issue happened with token generation logic. \n Tokens from mobile app will be used',
    );
  }
  return token;
}

const tellAnswer = (answer: string) => {
  if (answer === 'SUCCESS') {
    systemAlert('Successfully paired!', 'You are now logged in on your AppleTV and can begin streaming');
  } else if (answer === 'FAILURE') systemAlert('Oops', 'Some error happened on TV');
};

/** Asks the person first, since any web page or message can contain such a link. */
const isWanted = (host: string) =>
  new Promise<boolean>((resolve) => {
    const { signInOnTv, signInOnTvText } = translate('alerts');
    systemAlert(fillIn(signInOnTv, { host }), signInOnTvText, [
      { text: translate('buttons').cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: translate('buttons').signIn, onPress: () => resolve(true) },
    ]);
  });

/** Signs the person in on the TV that a link names. Asks first, unless they have just scanned the link. */
export async function tvDeeplinkHandler(link: string, isScanned: boolean): Promise<void> {
  const { oops, pleaseLoginBeforeTVPair } = translate('alerts');
  const address = readTvAddress(link);
  if (!address) return systemAlert(oops, 'This code doesn’t lead to a TV in your network.');
  if (!(await getItem('token'))) return systemAlert(oops, pleaseLoginBeforeTVPair);
  if (!isScanned && !(await isWanted(address.host))) return;

  // Read after the question: somebody else may have signed in meanwhile.
  const [userText, API, token] = await multiGet(['userData', 'API', 'token']);
  if (!token) return systemAlert(oops, pleaseLoginBeforeTVPair);

  const userData = userText ? withoutOwnFields(JSON.parse(userText) as UserData) : null;
  const tvToken = await getTvToken();
  const message = {
    userData: tvToken ? { ...userData, token: tvToken } : userData,
    API,
    publicToken: await getUniqueId(),
    token: tvToken ?? token,
  };
  const isSignedIn = rememberSession();
  exchangeOverTcp({
    ...address,
    text: JSON.stringify(message) + END_OF_MESSAGE,
    onText: (answer) => isSignedIn() && tellAnswer(answer),
    onError: (reason) =>
      isSignedIn() && systemAlert('Oops', `Some error happened: ${JSON.stringify(reason)}`),
  });
}
